namespace Trovano;

/// <summary>none: on the ground. preparing: on top of an obstacle. jumping: in the air.</summary>
public enum VaultState { none, preparing, jumping }
