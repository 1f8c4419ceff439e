namespace Trovano;

/// <summary>An active mission is being counted, and a complete one waits to be paid. The place of a rewarded one is free. The numbers are saved.</summary>
public enum MissionStatus { active, complete, rewarded }
