/*
 * Decides whether the next level can be bought, by comparing its requirements with the player's
 * progress. IsCurrentUpgradeReady takes the next upgrade, lets CheckUpgradeRequirements go through
 * its list, and looks at the price only if asked. CheckUpgradeRequirement picks the comparison by
 * type. Missing data is logged and counts as not met, so it blocks the purchase.
 */
using static Trovano.UpgradeRequirementType;

namespace Trovano;

// The requirements for the next level.
public abstract partial class ZooAirshipUpgradeControllerBase
{
    /// <summary>True if the player can buy the next level now. The map's button flashes then.</summary>
    public virtual bool IsCurrentUpgradeReady(bool hasMoneyAsWell)
    {
        if (GetNextUpgrade() is not { } next || !CheckUpgradeRequirements(next)) return false;
        return !hasMoneyAsWell || EconomyManager.Instance.CheckIfCanMakePayment(CostOf(next));
    }

    /// <summary>The price follows the newest world.</summary>
    public int CostOf(ShipLevelUpgrade? level) => LevelSpawner.Instance.GetNextUnlockCost(level, areaUnlockOrder[LastUnlockedAreaIdx]);

    public bool CheckUpgradeRequirements(ShipLevelUpgrade upgrade)
    {
        // An empty list counts as met.
        foreach (var requirement in upgrade.requirements)
            if (!CheckUpgradeRequirement(requirement)) return false;
        return true;
    }

    /// <summary>Amounts are scaled by the newest world, even if the requirement names another one.</summary>
    public bool CheckUpgradeRequirement(UpgradeRequirement? requirement)
    {
        if (requirement is null)
        {
            Log.Error("Upgrade requirement missing");
            return false;
        }
        if (CurrentWorld is not { } world)
        {
            Log.Error("World meta missing");
            return false;
        }
        float target = requirement.availableFloat;
        var zoo = ZooManager.Instance;
        // The multiplier can lower the number of animals but not raise it: 50 with 0.85 becomes
        // 42, with 1.2 it stays 50. Types without a branch are not met, nor are races while they
        // are switched off.
        return requirement.type switch
        {
            TotalAnimalCount => MathF.Min(target, MathF.Floor(target * world.progressCostMultiplier)) <= zoo.AnimalCountTotal_AlreadyGet(),
            TotalUpgradeCount => target <= zoo.GetTotalUpgradeCount(requirement.zone),
            AnimalHabitatLevel => IsPenGrown(requirement),
            MissionsCompleted => GlobalDebugOptions.DisableMissions || AreMissionsDone(requirement, world),
            PVPPlayCount => PVPManager.Existing is { } races && races.IsEnable() && target <= races.PlayCount(),
            _ => false,
        };
    }

    static bool IsPenGrown(UpgradeRequirement requirement)
    {
        // The variant serves only to find its genus; the level compared is that of the genus.
        if (AnimalManager.Instance.GetAnimalVariant(requirement.animalVariantId) is { } variant)
            return requirement.availableFloat <= ZooManager.Instance.GetGenusUpgradeLevel(variant.genusName);
        Log.Error($"Animal variant '{requirement.animalVariantId}' couldn't be found");
        return false;
    }

    static bool AreMissionsDone(UpgradeRequirement requirement, WorldMeta world)
    {
        if (MissionManager.Instance.GetActiveMissionController() is not { airshipOwnerType: ZooAirshipType.REGULAR } missions) return false;
        // While npsManager is active, the total of missions is compared with its target and the
        // requirement's own amount is ignored. Otherwise only missions since the world was
        // unlocked count.
        return npsManager.Instance.IsActive
            ? LevelSpawner.Instance.TotalMissionCount >= npsManager.Instance.CloudUnlockRequirementMissionTarget.Value
            : missions.MissionsSinceWorldUnlock >= requirement.MissionsNeeded(world.progressCostMultiplier, missions);
    }
}
