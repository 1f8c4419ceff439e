namespace Trovano;

/// <summary>How hats are earned and shown: content/Hats/Ranks.json.</summary>
sealed record HatRanks
{
    /// <summary>The experience of each rank step.</summary>
    public required int[] Steps;

    /// <summary>By rarity, the most common first.</summary>
    public required Colour[] RarityColours;

    /// <summary>How the wardrobe orders the kinds of hats.</summary>
    public required HatCategory[] CategoryOrder;
}
