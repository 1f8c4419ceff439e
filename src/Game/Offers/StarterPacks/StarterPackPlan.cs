namespace Trovano;

/// <summary>What makes the starter packs different from each other. Their contents are in the table "OfferRewards".</summary>
/// <param name="Record">The publisher's parameter that opens the pack.</param>
/// <param name="Key">The beginning of the names of its saved values.</param>
/// <param name="Suffix">The end of those names, because two packs have the same beginning.</param>
/// <param name="Time">The names under which the two days are saved.</param>
public sealed record StarterPackPlan(string Name, string Product, string Record, string Icon,
    string Key, (string Start, string Length) Time, string Suffix = "") : IShared;
