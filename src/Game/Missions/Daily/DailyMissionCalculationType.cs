namespace Trovano;

/// <summary>Whether a challenge has to be done in one ride, or adds up over several.</summary>
public enum DailyMissionCalculationType { PerGame, Cumulative }
