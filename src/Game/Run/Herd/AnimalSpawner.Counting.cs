namespace Trovano;

public sealed partial class AnimalSpawner
{
    /// <summary>Herd animals that are on the track now, and below how many there are of each species.</summary>
    public int currentHurlstormSize;
    readonly Dictionary<GenusName, int> currentGenusSize = [];

    public int CurrentGenusSize(AnimalVariantMetaBase variant) => currentGenusSize.GetValueOrDefault(variant.genusName);
    public void CurrentGenusSizeIncrease(AnimalVariantMetaBase variant) => currentGenusSize[variant.genusName] = CurrentGenusSize(variant) + 1;

    public void CurrentGenusSizeDecrease(AnimalVariantMetaBase variant)
    {
        if (CurrentGenusSize(variant) is > 0 and var count) currentGenusSize[variant.genusName] = count - 1;
    }

    public void CurrentGenusSizeReset() => currentGenusSize.Clear();

    /// <summary>The animal no longer counts from now on, but stays in sight for so many seconds.</summary>
    public void RecycleAfterTime(Animal animal, float time)
    {
        if (animal.animalVariantMeta is { } variant) CurrentGenusSizeDecrease(variant);
        currentHurlstormSize = Math.Max(currentHurlstormSize - 1, 0);
        leaving.Add((animal, Time.Now + time));
    }

    // A list instead of routines: animals leave all the time, and a frame of the run must not allocate memory.
    readonly List<(Animal Animal, double At)> leaving = [];

    void SendLeaversToTheirPools()
    {
        for (int i = leaving.Count - 1; i >= 0; i--)
        {
            var (animal, at) = leaving[i];
            if (Time.Now < at) continue;
            leaving.RemoveAt(i);
            if (!animal.Alive || !animal.Object.Shown || animal.state != AnimalState.waitingForRecycle) continue;
            SpecialEventManager.Instance.OnRecycleAnimal(animal);
            Pools.Return(animal.Object);
        }
    }
}
