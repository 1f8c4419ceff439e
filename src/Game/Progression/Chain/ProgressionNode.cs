namespace Trovano;

/// <summary>One step of the progression chain: a new world with its first species (0), one more species (1), or rare skins (2).</summary>
public sealed record ProgressionNode(Area area, int nodeType, GenusName[] genusNames)
{
    public const int World = 0, Species = 1, Skins = 2;

    /// <summary>What opening the node takes: a price in coins, and the missions and pen levels to be done since the previous node.</summary>
    public int Price { get; init; }
    public int Missions { get; init; }
    public int PenLevels { get; init; }

    public bool BringsPens => nodeType is World or Species;
}
