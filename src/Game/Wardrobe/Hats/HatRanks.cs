namespace Trovano;

/// <summary>How hats are earned and shown: content/Hats/Ranks.json.</summary>
sealed record HatRanks
{
    /// <summary>The experience of each rank step.</summary>
    [Filled, Large(1)] public required int[] Steps;

    /// <summary>By rarity, the most common first.</summary>
    [Filled] public required Colour[] RarityColours;

    /// <summary>How the wardrobe orders the kinds of hats.</summary>
    [Filled] public required HatCategory[] CategoryOrder;

    [ContentCheck("Hats/Ranks.json")]
    static void Check(string path) => Content.Read<HatRanks>(path);
}
