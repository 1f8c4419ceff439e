namespace Trovano;

/// <summary>How long one piece of a buff lasts when it is a reward.</summary>
public enum BuffUnit { Day, Hour, Minute, Second }
