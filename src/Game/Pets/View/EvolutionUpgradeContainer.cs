namespace Trovano;

/// <summary>The pet on the main page: it reacts to touches, hatches, and grows.</summary>
public sealed class EvolutionUpgradeContainer : Component
{
    /// <summary>The light round a closed egg, the particles of a breaking one, and the light in which a pet grows.</summary>
    public GameObject? vfxEggIdle, vfxEggImpact, vfxAnimalUp;

    string pet = "";
    EvolutionEgg? eggObj;
    GameObject? animalObj;
    bool playing;

    static int LevelOf(string pet) => EvolutionManager.Instance.data.GetAnimalEvolutionData(pet)?.Level ?? 0;

    public static EvolutionUpgradeContainer Of(AnimalVariantMeta variant)
    {
        var container = new GameObject("pet").Add<EvolutionUpgradeContainer>();
        container.Init(variant);
        return container;
    }

    /// <summary>Shows this pet. Other animals are ignored.</summary>
    public void Init(AnimalVariantMeta variant)
    {
        if (variant.genusName != GenusName.evolution) return;
        (pet, playing) = (variant.id, false);
        eggObj.Live?.Object.DestroyNow();
        animalObj.Live?.DestroyNow();
        LoadObject();
    }

    void LoadObject()
    {
        int level = LevelOf(pet);
        var model = Object.Add(PetAge.Build(pet, level));
        model.LocalScale /= PetAge.RoomFor(pet, level);
        foreach (var moves in model.All<Animator>(hidden: true)) moves.RealTime = true;
        if (level < 1) eggObj = model.Get<EvolutionEgg>();
        else
        {
            animalObj.Live?.DestroyNow();
            animalObj = model;
        }
    }

    /// <summary>Lets the pet react to a touch, a meal or a new star.</summary>
    public void DoSomething()
    {
        if (playing) return;
        if (animalObj.Alive) animalObj.Get<Animator>()!.SetTrigger("isHappy");
        else eggObj.Live?.Shake();
    }

    public void Evolve()
    {
        foreach (var light in (ReadOnlySpan<GameObject?>)[vfxEggIdle, vfxEggImpact, vfxAnimalUp]) light?.On = false;
        Run(animalObj.Alive ? GrowUp() : Hatch());
    }

    Steps GrowUp()
    {
        playing = true;
        vfxAnimalUp?.On = true;
        yield return RealSeconds(1);
        LoadObject();
        animalObj!.Get<Animator>()!.SetTrigger("isHappy");
        yield return RealSeconds(2);
        vfxAnimalUp?.On = false;
        playing = false;
    }

    Steps Hatch()
    {
        playing = true;
        vfxEggIdle?.On = true;
        bool isReady = false;
        eggObj!.Break(() => isReady = true);
        while (!isReady) yield return NextFrame;
        LoadObject();
        vfxEggImpact?.On = true;
        animalObj!.Get<Animator>()!.SetTrigger("isHappy");
        yield return RealSeconds(0.5f);
        eggObj.Live?.Object.DestroyNow();
        yield return RealSeconds(1);
        vfxEggIdle?.On = false;
        vfxEggImpact?.On = false;
        playing = false;
    }
}
