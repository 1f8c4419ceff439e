namespace Trovano;

/// <summary>The amount that replaces the one of the same requirement at this level of the world.</summary>
public sealed record ShipUpgradeTermReplaceModel(Area area, int updateLevel, UpgradeRequirement upgradeRequirement);
