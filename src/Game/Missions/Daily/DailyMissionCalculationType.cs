namespace Trovano;

/// <summary>Whether a challenge wants it all in one ride.</summary>
public enum DailyMissionCalculationType { PerGame, Cumulative }
