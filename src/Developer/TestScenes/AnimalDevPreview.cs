namespace Trovano;

/// <summary>Shows all skins of a species side by side, as they look in the herd.</summary>
public sealed class AnimalDevPreview : Component
{
    readonly List<Animal> animalVariants = [];

    public GenusName genusToPreview;
    public float animalSpacing = 5;
    public bool flipAnimalDirection;

    public IReadOnlyList<Animal> Shown => animalVariants;

    public override void OnStart() => Run(Bring());

    Steps Bring()
    {
        if (AnimalManager.Instance.GetAnimalMeta(genusToPreview) is not { } species)
        {
            Log.Error($"{genusToPreview} meta has not been added to the animal manager");
            yield break;
        }
        // Some worlds have to be downloaded first.
        if (species.assetBundleMeta is { } world)
        {
            AssetBundleManager.Instance.DownloadBundle(world, AssetBundleDownloadType.MissingContent);
            while (world.status != AssetBundleStatus.Loaded) yield return NextFrame;
        }
        foreach (var variant in species.animalVariantsMeta)
        {
            if (AnimalSpawner.Instance.SpawnAnimal(variant, Vector3.Zero, 0, skipSpecialEventSpawn: false) is not { } animal) continue;
            animal.Object.SetParent(Object);
            animal.state = AnimalState.waitingForRecycle;
            animalVariants.Add(animal);
        }
        AnimalSpawner.Instance.HideNewIndicators();
        Place();
    }

    public override void OnAfterUpdate() => Place();

    /// <summary>Places the animals. This is done in every frame, so that they move with the sliders.</summary>
    void Place()
    {
        var facing = Angles.FromEuler(new(0, flipAnimalDirection ? 180 : 0, 0));
        foreach (var (place, animal) in animalVariants.Index())
            (animal.Object.LocalPosition, animal.Object.Rotation) = (new(animalSpacing * place, 0, 0), facing);
    }
}
