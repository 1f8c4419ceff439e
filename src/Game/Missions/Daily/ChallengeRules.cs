using static Trovano.DailyMissionType;

namespace Trovano;

/// <summary>Which challenges make no sense for the player today: their feature is closed or out of season, or there is nothing left to do.</summary>
static class ChallengeRules
{
    public static bool IsPointless(DailyMissionType type) => type switch
    {
        EnclosureUpgrade => Species().All(static species => ZooManager.Instance.IsGenusMaxLevel(species)),
        ChangeHat => !HatManager.Instance.HasWonOne,
        LuckDraw => !LuckyDrawManager.Instance.IsLuckDrawEnable(),
        TouristCoinCollect => ZooManager.Instance.cruiseCount.Value == 0,
        BreedingMatch => !BreedingManager.Instance.IsBreedingPenUnlocked() || BreedingManager.Instance.GetBabyCollectionCount() >= BreedingManager.Instance.GetTotalPossibleBabyCount(),
        RunPVPGame or PVPWiner => !PVPOnlineData.HasRaces || !PVPManager.Instance.IsEnable(),
        CaptureAnimal => Species().All(static species => ZooManager.Instance.Tamed(species) >= species.GetVariantCountWithoutDoNotCountUnlessCapturedAnimal(false)),
        MapUpgrade => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() + 1 >= ZooAirshipUpgradeManager.Instance.GetRegularAirshipMaxLevel(),
        StartRunWithProp => !OnlineParameter.GetBoostEventSwitch(),
        _ => false,
    };

    static IEnumerable<AnimalMeta> Species() => AnimalManager.Instance.GetAnimalsMeta().Where(static species => species.isRegularAnimal);
}
