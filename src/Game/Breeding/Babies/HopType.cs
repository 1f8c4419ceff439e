namespace Trovano;

/// <summary>By these <see cref="HopManager.hop"/> is ordered: how a baby gets along in a run and at home.</summary>
public enum HopType { GameDefault, ZooDefault, GameBig, ZooBig, GameFlying, ZooFlying, GameFloating, ZooFloating }
