namespace Trovano;

/// <summary>How often a species runs in a zone.</summary>
public sealed class AnimalSpawn
{
    public GenusName genusName;
    public float spawnChanceMultiplier = 1;

    /// <summary>Which of the species' variants may come. Empty means all.</summary>
    public int[] specifySkin = [];

    /// <summary>Festivals change this factor while they last.</summary>
    public float chanceModify = 1;

    public float GetSpawnChance => spawnChanceMultiplier * chanceModify;
}
