namespace Trovano;

/// <summary>By how much prices in the progression chain are multiplied on some days.</summary>
public sealed record DayRangeCostScale(int startDay, int endDay, float costScale);
