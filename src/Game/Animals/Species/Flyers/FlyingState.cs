namespace Trovano;

/// <summary>entering: coming from behind. waiting: beside the rider. leaving: climbing away. idle: standing somewhere. running: ridden.</summary>
public enum FlyingState { entering, waiting, leaving, idle, running }
