namespace Trovano;

/// <summary>What the large button under a pen's panel offers.</summary>
public enum ActionButtonType { Play, Ride, Companion, NoEnergy, Exchange, Replace, Equiped, OceanPlay, OceanCooldown, OceanCooldownSkip, OceanCooldownGoldfish }
