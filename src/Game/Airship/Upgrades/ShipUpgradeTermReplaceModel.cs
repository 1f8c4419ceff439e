namespace Trovano;

/// <summary>Another amount for the requirement of this kind at one level of a world.</summary>
public sealed record ShipUpgradeTermReplaceModel(Area area, int updateLevel, UpgradeRequirement upgradeRequirement);
