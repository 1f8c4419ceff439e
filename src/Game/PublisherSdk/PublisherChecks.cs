using Publisher;

namespace Trovano;

/// <summary>The publisher forgives mistakes in its files, as the real one would have to; we do not.</summary>
static class PublisherChecks
{
    [ContentCheck("Publisher/Rules.json")]
    static void Rules(string path) => Content.Read<PublisherRules>(path);

    /// <summary>The store reads its table by itself, and would leave a wrong row off its shelves.</summary>
    [ContentCheck("Ostrix/Config/IapConfig.csv")]
    static void Products(string path) => Content.Table<ProductRow>(path);

    sealed record ProductRow(
        string Id, string Name, string Description, string PriceShown, [Between(0)] double Price, ProductKind Kind, string MarketId, [Between(0)] int Coins = 0);

    [ContentCheck("Publisher/RedeemCodes.json")]
    static void Codes(string path) => Content.Read<Dictionary<string, RedeemCode>>(path);

    /// <summary>What a parameter may be is up to the feature that asks for it.</summary>
    [ContentCheck("Publisher/OnlineParameters.json")]
    static void Parameters(string path) => Content.Read<Dictionary<string, object>>(path);
}
