namespace Trovano;

/// <summary>Places on a festival's own map where animals wait, in addition to its herds.</summary>
public sealed class AnimalSpwanerReplacements
{
    public sealed class ObjectReplacement : ObjectReplacement<LevelPrefabSpawner>
    {
        /// <summary>The species that they replace.</summary>
        public GenusName origin = GenusName.none;
    }

    public readonly List<ObjectReplacement> spwaners = [];

    public IEnumerable<LevelPrefabSpawner> All => spwaners.SelectMany(static set => set.objects);
}
