namespace Trovano;

public sealed partial class AnimalSpawner
{
    /// <summary>Herd animals that run at the moment, and how many there are of each species.</summary>
    public int currentHurlstormSize;
    readonly Dictionary<GenusName, int> currentGenusSize = [];

    public int CurrentGenusSize(AnimalVariantMetaBase variant) => currentGenusSize.GetValueOrDefault(variant.genusName);
    public void CurrentGenusSizeIncrease(AnimalVariantMetaBase variant) => currentGenusSize[variant.genusName] = CurrentGenusSize(variant) + 1;

    public void CurrentGenusSizeDecrease(AnimalVariantMetaBase variant)
    {
        if (CurrentGenusSize(variant) is > 0 and var count) currentGenusSize[variant.genusName] = count - 1;
    }

    public void CurrentGenusSizeReset() => currentGenusSize.Clear();

    /// <summary>It no longer counts from now on, but stays in sight for a moment.</summary>
    public void RecycleAfterTime(Animal animal, float time)
    {
        if (animal.animalVariantMeta is { } variant) CurrentGenusSizeDecrease(variant);
        currentHurlstormSize = Math.Max(currentHurlstormSize - 1, 0);
        Run(RecycleSequence(animal, time));
    }

    static Steps RecycleSequence(Animal animal, float time)
    {
        yield return Seconds(time);
        if (!animal.Alive || !animal.Object.Shown || animal.state != AnimalState.waitingForRecycle) yield break;
        SpecialEventManager.Instance.OnRecycleAnimal(animal);
        Pools.Return(animal.Object);
    }
}
