namespace Trovano;

/// <summary>Brings the first airship to a level without payment, for scenes and tests.</summary>
public static class PracticeZoo
{
    /// <summary>Stops at the highest level.</summary>
    public static void GrowTo(int airshipLevel)
    {
        var airship = ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR)!;
        for (int more = airshipLevel - airship.GetAirshipUpgradeLevel(); more > 0; more--) airship.GrowByOne();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta()) species.HasZooSlotVerified(false);
        ZooAirshipManager.Instance.SkipNotices();
    }
}
