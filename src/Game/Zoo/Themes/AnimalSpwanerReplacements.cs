namespace Trovano;

/// <summary>Animals that wait in a festival's own land, beside those of its herds.</summary>
public sealed class AnimalSpwanerReplacements
{
    public sealed class ObjectReplacement : ObjectReplacement<LevelPrefabSpawner>
    {
        /// <summary>The species that they stand in for.</summary>
        public GenusName origin = GenusName.none;
    }

    public readonly List<ObjectReplacement> spwaners = [];

    public IEnumerable<LevelPrefabSpawner> All => spwaners.SelectMany(static set => set.objects);
}
