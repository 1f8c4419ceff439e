using static Trovano.DailyMissionType;

namespace Trovano;

/// <summary>
/// Which challenges make no sense for the player today: their feature is closed, there is less left to do than it asks for,
/// or too little of the day is left.
/// </summary>
static class ChallengeRules
{
    public static bool IsPointless(DailyMissionData challenge) => challenge.missionType switch
    {
        EnclosureUpgrade => PenLevelsToBuy < challenge.missionTarget,
        ChangeHat => !HatManager.Instance.HasWonOne,
        LuckDraw => !LuckyDrawManager.Instance.IsLuckDrawEnable(),
        TouristCoinCollect => ZooManager.Instance.cruiseCount.Value == 0
            || SecondsUntilTheGatesOpen((int)challenge.missionTarget) > DailyMissionManager.Instance.GetSecondsTillNextDay(),
        BreedingMatch => BabiesToBreed < challenge.missionTarget,
        RunPVPGame or PVPWiner => !PVPOnlineData.HasRaces || !PVPManager.Instance.IsEnable(),
        CaptureAnimal => AnimalsToTame < challenge.missionTarget,
        MapUpgrade => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() + 1 >= ZooAirshipUpgradeManager.Instance.GetRegularAirshipMaxLevel(),
        StartRunWithProp => !OnlineParameter.GetBoostEventSwitch(),
        _ => false,
    };

    /// <summary>
    /// In seconds: until the player can open the gates for the last of this many times. It includes an hour,
    /// because nobody comes back to the minute.
    /// </summary>
    static int SecondsUntilTheGatesOpen(int times) =>
        Math.Max(0, ZooManager.Instance.TimeLeftOnCruise) + (times - 1) * ZooManager.Instance.GetCruiseLength() + SecondsIn.Hour;

    /// <summary>How many animals the player still lacks, of the species that he can meet by now.</summary>
    public static int AnimalsToTame =>
        Species().Where(static species => Array.Exists(Enum.GetValues<ZooAirshipType>(),
            ship => ZooAirshipManager.Instance.IsAirshipUnlocked(ship) && Progress.HasBrought(species.genusName, ship)))
        .Sum(static species => Math.Max(0, species.GetVariantCountWithoutDoNotCountUnlessCapturedAnimal(false) - ZooManager.Instance.Tamed(species)));

    /// <summary>How many levels the pens of the player's species still lack.</summary>
    public static int PenLevelsToBuy => Species().Where(static species => ZooManager.Instance.Tamed(species) > 0)
        .Sum(static species => Math.Max(0, species.upgradeModifiers.Count - ZooManager.Instance.GetGenusUpgradeLevel(species.genusName)));

    /// <summary>0 while the player has no pen for breeding.</summary>
    public static int BabiesToBreed => BreedingManager.Instance.IsBreedingPenUnlocked()
        ? BreedingManager.Instance.GetTotalPossibleBabyCount() - BreedingManager.Instance.GetBabyCollectionCount()
        : 0;

    static IEnumerable<AnimalMeta> Species() => AnimalManager.Instance.GetAnimalsMeta().Where(static species => species.isRegularAnimal);
}
