namespace Trovano;

/// <summary>Prices of some days of the progression chain.</summary>
public sealed record DayRangeCostScale(int startDay, int endDay, float costScale);
