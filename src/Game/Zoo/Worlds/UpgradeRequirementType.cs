/*
 * Selects how a requirement is counted; its names form text keys.
 */
namespace Trovano;

public enum UpgradeRequirementType { TotalAnimalCount, TotalUpgradeCount, AnimalHabitatLevel, MissionsCompleted, PVPPlayCount }
