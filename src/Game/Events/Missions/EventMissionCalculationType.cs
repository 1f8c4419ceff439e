namespace Trovano;

/// <summary>Over which time a mission of an event counts.</summary>
public enum EventMissionCalculationType { None, PerGame, Today, Cumulative }
