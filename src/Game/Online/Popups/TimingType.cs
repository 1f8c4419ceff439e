namespace Trovano;

/// <summary>What is counted on a day until a window opens.</summary>
public enum TimingType { PerDayOpenGameCount, PlayGameCount, TimeSpending, None }
