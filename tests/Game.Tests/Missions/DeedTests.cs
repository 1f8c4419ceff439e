/*
 * Checks that what happens in a ride, in the zoo or at a film reaches the right missions and no
 * others. Ask puts a single mission built from a row into the tracker, so its progress shows just
 * what the tested deed adds. OfFestival looks up a festival's mission by its kind, which needs a
 * festival to be loaded first. Several tests do a deed that must not count, check for zero, and
 * then do one that counts, to show that the mission was listening.
 */
namespace Game.Tests.Missions;

/// <summary>The same words ask for the same deeds on every list, and only the player's own deeds count.</summary>
public sealed class DeedTests : Events.FestivalGame
{
    static Mission Ask(string row)
    {
        var tracker = MissionManager.Instance.GetActiveMissionController()!;
        // Leaves the new mission as the only one, so nothing else can complete or take its place.
        tracker.trackedMissions.Clear();
        var slot = new MissionProgress(tracker);
        // The builder expects a heading and an id before the row, so "header" and 1 are put in
        // front and the only mission is taken out again.
        slot.Initialise(0, MissionBuilder.Instance.BuildMissionPool("header\n1," + row)!.All[0]);
        tracker.trackedMissions.Add(slot);
        return slot.missionInstance!;
    }

    static EventMissionStatusData OfFestival(string kind) =>
        Festival.MissionCtr!.Missions.Single(mission => mission.missionData!.typeData!.missionTypeID == kind);

    /// <summary>In one go, in all, and within twenty seconds. The first metres of a ride count twice.</summary>
    [Theory]
    [InlineData("7,9000,0,1", 650), InlineData("30,9000,0,1", 650), InlineData("16,9000,0,1,20,ostrich0", 650), InlineData("16,9000,0,1,20,ostrich0", 0)]
    public void Missions_count_the_metres_that_the_screen_shows(string row, int headStart)
    {
        // The metres at the start may be counted twice, so progress can run ahead of the screen by
        // up to 17.
        const int firstMetres = 17, longAgo = 99;
        EnterTheZoo();
        var mission = Ask(row);
        // Stands for the time of an earlier ride. At 99 it lies beyond the twenty seconds of the
        // timed row, so metres count there only if setting out starts the timer afresh.
        Rider.runTimer = longAgo;
        SetOut(headStart: headStart);
        Play(1);
        // The upper end would be broken if the head start of 650 were counted twice, the lower end
        // if it were left out.
        Assert.InRange(mission.progress, GM.Instance.RunMetres - 1, GM.Instance.RunMetres + firstMetres);
        // "500 metres without a jump" brings a rare ostrich, and must not do so whenever somebody has bought powder.
        Assert.InRange(SecretAnimalMissions.Instance.CurrentMissions!.Single(static secret => secret.task == MissionTask.distanceTravelled).progress, 1, 99);
    }

    [Fact]
    public void What_a_wild_animal_smashes_does_not_count()
    {
        BeginRun(Area.arctic);
        LeadAlong(200);
        var mission = Ask("33,9,0,5");
        var obstacles = new List<Obstacle>();
        Scene.GetAll(obstacles);
        // Edges, scenery and hidden things are dropped, so that both obstacles used below are ones
        // that can be hit.
        obstacles.RemoveAll(static thing => thing.isEdge || thing.justScenery || !thing.Object.Shown);
        Place("walrus0", ahead: 40).SmashObstacle(obstacles[0]);
        Assert.Equal(0, mission.progress);
        // Another obstacle than the walrus took, and this time by the animal under the rider. Both
        // calls are the same method, so only who smashes makes the difference.
        Rider.steed!.SmashObstacle(obstacles[1]);
        Assert.Equal(1, mission.progress);
    }

    [Fact]
    public void To_come_back_after_a_fall_is_no_long_jump()
    {
        BeginRun();
        SendHerdAway();
        var mission = Ask("12,3,0,1,30,ostrich0");
        PlayUntil(static () => Rider.state == PlayerState.crashed || Rider.Position.Z > 90, atMost: 10);
        // The ride may pass 90 metres without a fall. One is then forced, so that the way back is
        // tested in either case.
        if (Rider.state != PlayerState.crashed) Rider.MountedCrash(false, "HIT_ANIMAL", false);
        Rider.safeRevivePoint = Rider.FindSafeSpawnPlace(0);
        Rider.SetupRevivePoint();
        Rider.RevivePlayer();
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 3);
        Assert.Equal(0, mission.progress);
    }

    [Fact]
    public void Stars_from_a_film_were_not_collected_in_a_ride()
    {
        EnterTheZoo();
        KnowBadges();
        CheatOptions.Current.ForceCommonBP = true;
        // Writes an adCount into the record before its closing brace. This relies on the text
        // having a space before the brace.
        Load(Pass("CommonBP202601").Replace(" }", ", \"adCount\": 2 }"));
        OfferVideos();
        var pass = Events.GetEvent<SpecialEventBattlePass>()!;
        var mission = Ask("38,9,0,1");
        bool isWatched = false;
        pass.data.WatchForStars(() => isWatched = true);
        PlayUntil(() => isWatched, atMost: 30);
        Assert.Equal(0, mission.progress);
        SetOut();
        pass.EarnTokens(1);
        // A star earned during the ride does count, which shows that the zero above was no deaf
        // mission.
        Assert.Equal(1, mission.progress);
    }

    /// <summary>Players who have paid to see no films have no other turn.</summary>
    [Fact]
    public void The_free_turn_of_the_wheel_counts_for_a_festival()
    {
        EnterTheZoo("late");
        PlayUntil(static () => ZooAirshipManager.Instance.IsAtRest, atMost: 10);
        Load(Record("Easter2026", EventType.Easter));
        LuckyDrawManager.Instance.SetLuckdrawResult(IsFree: true, LuckyDrawAdType.FreeObtain);
        Assert.True(OfFestival("Wheel").IsDone);
    }

    /// <summary>Whoever has watched it before is still paid for it.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Nobody_is_asked_for_a_film_where_there_are_none(bool hasWatched)
    {
        EnterTheZoo("late");
        Load(Record("Buffalo2026", EventType.GenericSilverCoinBuffalo));
        if (hasWatched) Deeds.WatchedAFilm(countsForFestivals: true);
        Assert.Equal(hasWatched, OfFestival("Films").CanBeTaken);
        EconomyManager.Instance.TryPurchaseProduct(EconomyProductId.RemoveAllAds);
        Frames(2);
        // The festival is loaded again so that its list is built anew, now without films. The film
        // mission stays only if it was already fulfilled.
        Load(Record("Buffalo2026", EventType.GenericSilverCoinBuffalo));
        Assert.Equal(hasWatched ? 1 : 0, Festival.MissionCtr!.Missions.Count(static mission => mission.missionData!.type == EventMissionType.WatchAD));
    }

    /// <summary>Two rides of 400 metres are no ride of 600, and the better one stays on the card.</summary>
    [Fact]
    public void A_festival_remembers_the_farthest_ride()
    {
        BeginRun();
        Load(Record("Cny2026", EventType.CNY));
        foreach (int metres in (int[])[300, 400, 200])
        {
            // Begins each ride afresh. The best one stands in the middle, so neither the last
            // (200) nor the sum (900) could give 400.
            Festival.OnGameRetry();
            Deeds.RodeToTheEnd(metres);
        }
        Assert.Equal(400, OfFestival("FarRide").count);
    }
}
