namespace Trovano;

/// <summary>A row of a festival's shop.</summary>
public sealed record SpecialEventExchangeData(string rewardId, int cost);
