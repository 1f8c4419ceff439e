namespace Trovano;

/// <summary>On its feet, on top of what it met, in the air.</summary>
public enum VaultState { none, preparing, jumping }
