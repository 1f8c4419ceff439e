#pragma warning disable RS0030 // All other code has to report here instead of calling these managers itself.
namespace Trovano;

/// <summary>
/// The game reports here, once, what the player does. This class tells all features that count it, so the
/// reporting code need not know them.
/// </summary>
static class Deeds
{
    // Called in the middle of a ride, which must not allocate memory.
    static readonly Func<Area, string> areaName = Memo.Of(static (Area area) => area.ToString());

    /// <summary>The name under which the chessboard counts a landing on this species.</summary>
    public static readonly Func<GenusName, string> ChessboardName = Memo.Of(static (GenusName genus) => $"chessboard_{genus}");

    static MissionManager Missions => MissionManager.Instance;
    static DailyMissionManager Challenges => DailyMissionManager.Instance;
    static EventMissionManager Festivals => EventMissionManager.Instance;
    static MediumEventsManager Weeks => MediumEventsManager.Instance;
    static StatsManager Stats => StatsManager.Instance;
    static Area Here => LevelSpawner.Instance.LoadedArea;

    public static void WonPointsInARace(string land, int points)
    {
        Festivals.UpdateMissionData(EventMissionType.PVPScore, land, points, true);
        Festivals.UpdateTournamentProgress();
    }

    // A ride, from its beginning to its end

    /// <summary>Called when a ride begins, from the zoo or from the results: features that count rides count both.</summary>
    public static void SetOut(AnimalVariantMetaBase on)
    {
        Festivals.UpdateMissionData(EventMissionType.Lasso, false);
        Festivals.UpdateMissionData(EventMissionType.RunTimes, $"{on.id}{Here}{HatManager.Instance.WornHatName}", 1, true);
    }

    public static void TookABoost() => Challenges.AddProgress(DailyMissionType.StartRunWithProp, 1, false);

    /// <summary>The rider has dropped from the sky at the start. He has not jumped, but missions measure from here.</summary>
    public static void CameDown() => Missions.AddMissionProgress(MissionTask.jumpLanded, 1);

    public static void Landed(Animal on)
    {
        Missions.AddMissionProgress(MissionTask.jumpLanded, 1);
        HatManager.Instance.LandOnAnimal(on);
        Weeks.UpdateEventProgress(MediumEventsType.Ride, 1, false);
        Festivals.UpdateMissionData(EventMissionType.Transfer, areaName(Here), 1, false);
        if (on.animalVariantMeta is { } skin) Festivals.UpdateMissionData(EventMissionType.Transfer, ChessboardName(skin.genusName), 1, false);
        Challenges.ReachInOneRide(DailyMissionType.Transfer, Player.Instance.jumpCount);
    }

    /// <summary>Powder or a boost has shot the rider ahead. These metres count as ridden, but they are no feat that brings a secret animal.</summary>
    public static void WasShotAhead(float metres) => Missions.GetActiveMissionController()?.AddMissionProgress(MissionTask.distanceTravelled, metres);

    public static void WentOn(float metres) => Missions.AddMissionProgress(MissionTask.distanceTravelled, metres);
    public static void HeldOn(float seconds) => Missions.AddMissionProgress(MissionTask.timePassed, seconds);

    public static void JumpedOverAnObstacle()
    {
        Missions.AddMissionProgress(MissionTask.trickJumpHit, 1);
        Stats.obstaclesJumped.Value++;
    }

    public static void SmashedAnObstacle()
    {
        Missions.AddMissionProgress(MissionTask.obstacleSmashed, 1);
        Festivals.UpdateMissionData(EventMissionType.SmashObstacle, "", 1, false);
        Stats.obstaclesSmashed.Value++;
    }

    public static void SmashedAnAnimal()
    {
        Missions.AddMissionProgress(MissionTask.animalSmashed, 1);
        Stats.animalsSmashed.Value++;
    }

    public static void AteAnAnimal()
    {
        Missions.AddMissionProgress(MissionTask.animalEaten, 1);
        Stats.animalsEaten.Value++;
    }

    public static void SmashedACrate(Pickup crate)
    {
        Stats.cratesSmashed.Value++;
        SpecialEventManager.Instance.OnPickupCollected(crate);
        Challenges.OnPickupCollected(crate);
    }

    public static void FoundAnEgg() => Missions.AddMissionProgress(MissionTask.eggsCollected, 1);

    public static void FoundTokens(int kind, int count)
    {
        Festivals.UpdateMissionData(EventMissionType.CollectProps, kind.ToString(), count, false);
        ChessboardManager.Instance.UpdateGameSavePropsCount(kind, count);
    }

    public static void FoundStars(int count) => Missions.AddMissionProgress(MissionTask.eggsCollectBasic_event, count);
    public static void PutOutTheFire() => Missions.AddMissionProgress(MissionTask.fireExtinguished, 1);
    public static void BumpedAnAnt() => Missions.AddMissionProgress(MissionTask.customSecret, 1);
    public static void CameBackAfterAFall() => Festivals.UpdateMissionData(EventMissionType.Revive, false);

    /// <summary>Called after a fall, and if the player goes home from the pause or from a photo: what the pause showed as done must count.</summary>
    public static void RodeToTheEnd(int metres)
    {
        Festivals.UpdateMissionData(EventMissionType.RunDistance, areaName(Here), metres, true);
        Challenges.ReachInOneRide(DailyMissionType.RunDistance, metres);
        Weeks.UpdateEventProgress(MediumEventsType.Run, metres, true);
        // The clan gets all of the ride together.
        Festivals.ClearMissionCache();
        Festivals.UpdateTournamentProgress();
    }

    // Animals

    public static void Caught(Animal animal)
    {
        // A boss or a partner for breeding does not go to the zoo. Its manager changes the state of the catch to say so.
        SpecialBossManager.Instance.OnCapture(animal);
        SpecialEventManager.Instance.OnCapture(animal);
        BreedingManager.Instance.OnCapture(animal);
        AOTDManager.Instance.OnCapture(animal);
        Challenges.AddProgress(DailyMissionType.CaptureAnimal, 1, suppressNotification: false);
    }

    public static void TookHome(AnimalVariantMetaBase animal)
    {
        Weeks.UpdateEventProgress(MediumEventsType.Tame, 1, needSave: false);
        RateManager.Instance.AddCaptures(animal.id);
    }

    /// <summary>Also called for gifts and purchases.</summary>
    public static void GotANewAnimal() => Missions.AddMissionProgress(MissionTask.animalTamed, 1);

    public static void BroughtAPairTogether() => Challenges.AddProgress(DailyMissionType.BreedingMatch, 1, false);

    public static void Bred(AnimalVariantMetaBase baby)
    {
        AOTDManager.Instance.OnEndBreeding(baby);
        Weeks.UpdateEventProgress(MediumEventsType.Breed, 1, needSave: false);
    }

    // The zoo and the player's coins

    public static void UpgradedAPen()
    {
        Festivals.UpdateMissionData(EventMissionType.EnclosureUpgrade, true);
        Challenges.AddProgress(DailyMissionType.EnclosureUpgrade, 1, false);
    }

    public static void OpenedTheGates() => Festivals.UpdateMissionData(EventMissionType.OpenBusiness, true);
    public static void WasPaidByVisitors() => Challenges.AddProgress(DailyMissionType.TouristCoinCollect, 1, false);
    public static void EnlargedTheShip() => Challenges.AddProgress(DailyMissionType.MapUpgrade, 1, false);
    public static void ChangedHats() => Challenges.AddProgress(DailyMissionType.ChangeHat, 1, false);

    /// <summary>The chessboard does not count the coins of its own prizes, so it needs to know the source.</summary>
    public static void Earned(int coins, string source, bool save) =>
        Festivals.UpdateMissionData(EventMissionType.CoinCollect, source == ChessboardCtr.Source ? source : "", coins, save);

    public static void Spent(int coins)
    {
        Weeks.UpdateEventProgress(MediumEventsType.Coin, coins, false);
        Festivals.UpdateMissionData(EventMissionType.Spend, "coin", coins, true);
    }

    public static void SpentBadges(int count) => Festivals.UpdateMissionData(EventMissionType.Spend, "badge", count, true);

    public static void TurnedTheWheel()
    {
        Challenges.AddProgress(DailyMissionType.LuckDraw, 1, false);
        Festivals.UpdateMissionData(EventMissionType.LuckDraw, true);
    }

    public static void WatchedAFilm(bool countsForFestivals)
    {
        if (countsForFestivals) Festivals.UpdateMissionData(EventMissionType.WatchAD, "", 1, true);
        Weeks.UpdateEventProgress(MediumEventsType.Video, 1, false);
    }
}
