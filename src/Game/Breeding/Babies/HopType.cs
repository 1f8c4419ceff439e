namespace Trovano;

/// <summary>How a baby moves, on a run and in the zoo. <see cref="HopManager.hop"/> is in this order.</summary>
public enum HopType { GameDefault, ZooDefault, GameBig, ZooBig, GameFlying, ZooFlying, GameFloating, ZooFloating }
