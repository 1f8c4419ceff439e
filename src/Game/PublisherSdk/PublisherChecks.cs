using Publisher;

namespace Trovano;

/// <summary>The publisher forgives mistakes in its files, as the real one would have to; we do not.</summary>
static class PublisherChecks
{
    [ContentCheck("Publisher/Rules.json")]
    static void Rules(string path) => Content.Read<PublisherRules>(path);

    [ContentCheck("Publisher/RedeemCodes.json")]
    static void Codes(string path) => Content.Read<Dictionary<string, RedeemCode>>(path);

    /// <summary>What a parameter may be is up to the feature that asks for it.</summary>
    [ContentCheck("Publisher/OnlineParameters.json")]
    static void Parameters(string path) => Content.Read<Dictionary<string, object>>(path);
}
