namespace Trovano;

/// <summary>What is counted today until a window is due.</summary>
public enum TimingType { PerDayOpenGameCount, PlayGameCount, TimeSpending, None }
