namespace Trovano;

/// <summary>Brings the first airship to a level without payment, for scenes and tests.</summary>
public static class PracticeZoo
{
    public static void GrowTo(int airshipLevel)
    {
        var airship = ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR)!;
        while (airship.GetAirshipUpgradeLevel() < airshipLevel) airship.GrowByOne();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta()) species.HasZooSlotVerified(false);
        ZooAirshipManager.Instance.SkipNotices();
    }
}
