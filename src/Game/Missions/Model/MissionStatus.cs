namespace Trovano;

/// <summary>Active missions count, complete ones wait to be paid, and the place of a rewarded one is free. The numbers are saved.</summary>
public enum MissionStatus { active, complete, rewarded }
