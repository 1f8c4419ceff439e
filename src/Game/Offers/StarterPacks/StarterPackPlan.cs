namespace Trovano;

/// <summary>What makes one of these packs. Its goods stand in the table "OfferRewards".</summary>
/// <param name="Record">The publisher's parameter that opens it.</param>
/// <param name="Key">What its saved values begin with.</param>
/// <param name="Suffix">What they end in: two packs share their names.</param>
/// <param name="Time">Under these its own two days are saved.</param>
public sealed record StarterPackPlan(string Name, string Product, string Record, string Icon, string Key, (string Start, string Length) Time, string Suffix = "") : IShared;
