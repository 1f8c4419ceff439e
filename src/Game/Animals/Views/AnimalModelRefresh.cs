/*
 * Borrows an animal from the spawner, hangs it under this object and returns it to the pool when
 * another is shown or this component is destroyed. RefreshAnimalModel clears the old model, places
 * and scales the new one, and starts DoTricks, which runs until the animator is gone, disabled or
 * hidden. The animals on show are kept in a list, so that ClearAnimalModel knows what to give
 * back.
 */
namespace Trovano;

/// <summary>Shows a living animal on a screen. It stands there, and shows its trick now and then.</summary>
public sealed class AnimalModelRefresh : Component
{
    const string UsualTrick = "isSpecial";

    readonly List<Animal> displayAnimalCache = [];
    readonly List<GameObject> marks = [];

    /// <summary>
    /// An empty id changes nothing: the model already on show stays.
    /// </summary>
    public void RefreshAnimalModel(string animalId, string trigger, float scale)
    {
        if (animalId != "") RefreshAnimalModel(AnimalManager.Instance.GetAnimalVariant(animalId), trigger, scale);
    }

    public void RefreshAnimalModel(AnimalVariantMetaBase? variant, string trigger, float scale)
    {
        if (variant is null) return;
        // Clearing comes before spawning, so if the spawner returns nothing the screen stays
        // empty.
        ClearAnimalModel();
        if (AnimalSpawner.Instance.SpawnAnimal(variant, Vector3.Zero, 0, skipSpecialEventSpawn: true) is not { } animal) return;
        // Switches off only the animal's own component; its object stays visible and its animator
        // can still play.
        animal.Enabled = false;
        animal.Object.SetParent(Object, keepWorld: false);
        (animal.LocalPosition, animal.Object.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        animal.Object.LocalScale *= scale;
        // This one looks best from the side.
        if (variant.id == "tigerZzx") animal.Object.LocalEuler = new(0, -120, 0);
        animal.EnableBlobShadow();
        // The camera of the screens only sees the layer of this object.
        PutOn(animal, Object.Layer);
        if (animal.Object.GetInChildren<Animator>() is { } moves)
        {
            moves.SetTrigger("isResetIdle");
            moves.SetBool("isIdle", true);
            Run(DoTricks(moves, trigger == "" ? UsualTrick : trigger));
        }
        ForgetMarks(variant);
        displayAnimalCache.Add(animal);
    }

    /// <summary>
    /// Waits 0.1 to 2 seconds before the first trick and 3 to 6 before each later one.
    /// </summary>
    static Steps DoTricks(Animator moves, string trick)
    {
        const float soonest = 0.1f, latest = 2, shortest = 3, longest = 6;
        for (float pause = World.Dice.Range(soonest, latest); ; pause = World.Dice.Range(shortest, longest))
        {
            for (; pause > 0; pause -= Time.Step)
            {
                if (moves is not { Alive: true, Enabled: true, Object.Shown: true }) yield break;
                yield return NextFrame;
            }
            // Drops a trigger that the animator has not used yet, so that tricks don't pile up.
            moves.ResetTrigger(trick);
            moves.SetTrigger(trick);
            yield return NextFrame;
        }
    }

    /// <summary>Removes the mark that new animals have in a run.</summary>
    void ForgetMarks(AnimalVariantMetaBase variant)
    {
        if (AnimalSpawner.Instance.newAnimalPrefab is not { } template) return;
        Pools.InUse(template, marks);
        foreach (var mark in marks)
            if (mark.Get<NewAnimalIndicator>() is { } pointer && pointer.targetAnimal?.animalVariantMeta?.id == variant.id) pointer.Reset();
        // The list is reused by each call, so it must not keep marks from this one.
        marks.Clear();
    }

    public void ClearAnimalModel()
    {
        foreach (var animal in displayAnimalCache)
        {
            if (!animal.Alive) continue;
            // The layer has to be restored before the return, or the pool would hand out an animal
            // still on the screen's layer.
            PutOn(animal, Layers.Default);
            Pools.Return(animal.Object);
        }
        displayAnimalCache.Clear();
    }

    static void PutOn(Animal animal, Layers layer)
    {
        // Hidden parts are included, so that they are on the right layer if they are shown later.
        foreach (var part in animal.Object.All<MeshRenderer>(hidden: true)) part.Object.Layer = layer;
    }

    /// <summary>
    /// Turns this object and not the animal, so the angle outlasts a change of model and adds to
    /// the animal's own turn.
    /// </summary>
    public void SetEulerY(float angle) => Object.Euler = Object.Euler with { Y = angle };

    public override void OnDestroy() => ClearAnimalModel();
}
