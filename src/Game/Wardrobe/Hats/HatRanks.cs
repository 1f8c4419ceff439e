namespace Trovano;

/// <summary>How hats are earned and shown, from content/Hats/Ranks.json.</summary>
sealed record HatRanks
{
    /// <summary>How much experience each rank takes.</summary>
    [Filled, Large(1)] public required int[] Steps;

    /// <summary>A colour for each rarity, beginning with the most common.</summary>
    [Filled] public required Colour[] RarityColours;

    /// <summary>The order of the kinds of hats in the wardrobe.</summary>
    [Filled] public required HatCategory[] CategoryOrder;

    [ContentCheck("Hats/Ranks.json")]
    static void Check(string path) => Content.Read<HatRanks>(path);
}
