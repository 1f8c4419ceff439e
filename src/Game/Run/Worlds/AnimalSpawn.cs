namespace Trovano;

/// <summary>How often a species runs in a zone.</summary>
public sealed class AnimalSpawn
{
    public GenusName genusName;
    public float spawnChanceMultiplier = 1;

    /// <summary>The skins that may come, by their place among the species' variants; none: any.</summary>
    public int[] specifySkin = [];

    /// <summary>Festivals change it while they last.</summary>
    public float chanceModify = 1;

    public float GetSpawnChance => spawnChanceMultiplier * chanceModify;
}
