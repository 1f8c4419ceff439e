namespace Trovano;

/// <summary>Coming from behind, beside the rider, climbing away; standing as scenery; ridden.</summary>
public enum FlyingState { entering, waiting, leaving, idle, running }
