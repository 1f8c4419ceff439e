/*
 * Fills the pen while it is selected and thins it out afterwards. OnSelected and OnDeselected set
 * isSelected and start FillUp or ThinOut, whose loops test that flag, so a change of selection
 * ends the other routine. An animal leaves either gradually, counted as gone once its state is
 * Despawning, or at once, when it is taken off animalList and destroyed. OnCulled uses the second
 * way for a whole group.
 */
namespace Trovano;

// A selected pen shows every animal of its species. Afterwards the surplus goes home again.
public partial class ZooEnclosureSection
{
    /// <summary>
    /// Outlasts the routines: OnEnable reads it to start FillUp again when the pen is switched back
    /// on.
    /// </summary>
    protected bool isSelected;
    readonly List<Animal> _OnCulled_animalsToDespawn = [];

    public virtual void OnSelected()
    {
        isSelected = true;
        if (Enabled && Object.Shown) Run(FillUp());
    }

    public virtual void OnDeselected()
    {
        isSelected = false;
        if (Object.Shown) Run(ThinOut());
    }

    Steps FillUp()
    {
        float timer = 0.5f;
        var unlocked = ZooManager.Instance.GetGenusUnlockedVariantsMeta(genus) ?? [];
        bool waitsForDespawn = false;
        while (isSelected && !(waitsForDespawn && animalList.Count == unlocked.Length))
        {
            waitsForDespawn = false;
            if (timer > 0)
            {
                timer -= Time.Step;
                yield return NextFrame;
                continue;
            }
            timer = World.Dice.Range(1.5f, 2.5f);
            // SpawnStaggered adds each delay to this timer, so without the reset the waits would
            // grow from pass to pass. A pass queues one absent animal at most.
            spawnDelayTimer = 0;
            bool missing = false;
            for (int i = 0; i < unlocked.Length && !missing; i++)
            {
                if (unlocked[i] is not { } variant || IsBreeding(variant)) continue;
                if (Find(variant.id)?.zooAnimal is { } present)
                {
                    waitsForDespawn |= present.currentState == ZooState.Despawning;
                    yield return NextFrame;
                }
                else
                {
                    missing = true;
                    yield return All(SpawnStaggered(variant, i, checkForDuplicates: true));
                }
            }
        }
    }

    Steps ThinOut()
    {
        int keep = GetMaxInitialAnimalCount();
        // This wait does not look at isSelected; if the pen is selected again meanwhile, the loop
        // below simply never starts.
        for (float wait = World.Dice.Range(3.5f, 4.5f); wait > 0; wait -= Time.Step) yield return NextFrame;
        // Animals on their way out no longer count, so with 6 staying and a limit of 4 the loop
        // goes on until two more are leaving.
        while (!isSelected && Staying() > keep)
        {
            Animal? leaving = null;
            while (!leaving.Alive) leaving = World.Dice.Pick(animalList);
            DespawnAnimal(leaving, despawnInstantly: false);
            yield return NextFrame;
            yield return Seconds(World.Dice.Range(1f, 2f));
        }
    }

    int Staying()
    {
        int count = 0;
        foreach (var animal in animalList)
            if (animal.zooAnimal is { currentState: not ZooState.Despawning }) count++;
        return count;
    }

    public void DespawnAnimal(Animal? animal, bool despawnInstantly)
    {
        if (!animal.Alive) return;
        // Read before the animal is destroyed, because the baby of the same variant is looked up
        // with it and leaves in the same manner.
        var variant = animal.animalVariantMeta;
        if (animal.zooAnimal is { } zoo)
        {
            if (despawnInstantly)
            {
                animalList.Remove(animal);
                animal.Object.Destroy();
            }
            else zoo.Despawn();
        }
        if (GetBabyAnimalFromList(variant) is not { } baby) return;
        if (despawnInstantly) RemoveAnimal(baby);
        else baby.Despawn();
    }

    /// <summary>Called when the pen is out of sight: animals on their way out are removed at once, and so is the surplus.</summary>
    public void OnCulled()
    {
        // Animals are gathered here first, since DespawnAnimal takes them off animalList, which
        // must not change while it is being looped over.
        var going = _OnCulled_animalsToDespawn;
        going.Clear();
        foreach (var animal in animalList)
            if (animal.zooAnimal is { currentState: ZooState.Despawning }) going.Add(animal);
        // With 8 animals, 3 of them leaving, and a limit of 4, the surplus is 1, so 4 go in all.
        for (int surplus = animalList.Count - going.Count - GetMaxInitialAnimalCount(); surplus > 0; surplus--)
        {
            Animal animal;
            do animal = World.Dice.Pick(animalList);
            while (going.Contains(animal));
            going.Add(animal);
        }
        foreach (var animal in going) DespawnAnimal(animal, despawnInstantly: true);
    }

    /// <summary>Shrinks an animal that goes home. True once it is too small to be seen.</summary>
    internal static bool HasLeft(ZooEnclosureSection? pen, GameObject animal, Vector3 size, ref float left, float shrinkingPerSecond)
    {
        // False here does not mean that the animal is still shrinking: it has just been destroyed.
        if (!pen.Alive)
        {
            Log.Error("No Parent Enclosure");
            animal.Destroy();
            return false;
        }
        animal.LocalScale = size * ZooManager.Instance.animalDespawnScaleCurve.At(left);
        // The caller keeps left between frames: from 1, at 2 per second, it runs out after about
        // half a second.
        left -= shrinkingPerSecond * Time.Step;
        return left <= 0;
    }

    public void RemoveAnimal(ZooAnimal? zooAnimal)
    {
        if (zooAnimal?.Get<Animal>() is not { } animal) return;
        animalList.Remove(animal);
        animal.Object.Destroy();
    }

    public void RemoveAnimal(BabyAnimal? baby)
    {
        if (baby is null) return;
        babyAnimalList.Remove(baby);
        baby.Object.Destroy();
    }

    public virtual void RemoveAnimal(string animalId)
    {
        // Only the last adult with this id goes; its baby stays, unlike in DespawnAnimal.
        if (animalList.FindLast(a => a.animalVariantMeta?.id == animalId) is not { } animal) return;
        animalList.Remove(animal);
        animal.Object.Destroy();
    }
}
