/*
 * Checks the missions of each area against the running game. The first theory lets animals perform
 * their feats: Does puts the rider on the right animal, tracks a clone of the mission with a
 * target of 1 and runs frames until it is no longer active. The other two lead a rider along a
 * stretch, collect the shown things through Look and Note as sets of name, strength and place, and
 * compare their counts with what missions demand. Strengths come from Of, which places an animal
 * for a moment and therefore needs a run in progress. Rider, scene and managers are shared, so the
 * order of steps matters.
 */
using static Trovano.MissionTask;

namespace Game.Tests.Missions;

/// <summary>Missions may only ask for things that exist in their world and that its animals can do.</summary>
public sealed class FeatTests : Run.RunGame
{
    [Theory]
    [InlineData(Area.Savannah), InlineData(Area.jungle), InlineData(Area.alpine), InlineData(Area.outback), InlineData(Area.arctic)]
    public void Strong_and_hungry_animals_do_what_missions_ask_of_them(Area area)
    {
        BeginRun(area);
        SendHerdAway();
        // Failures are collected instead of asserted one by one, so a single run names each
        // combination that failed, with its structure, doer and counterpart.
        var unable = new List<string>();
        // Secret missions join those of the area, but only with a first variant, because Doer and
        // Other read it. DistinctBy leaves one trial for each combination of task, doer and
        // counterpart, as missions that differ only in their target would repeat the same feat.
        foreach (var asked in MissionManager.Instance.GetActiveMissionController()!.GetMissionPool()!.All
            .Where(mission => mission.areaReq == area && mission.missionStructure is >= 23 and <= 27)
            .Concat(SecretAnimalMissions.Instance.CurrentMissions!
                .Where(static secret => secret.task is animalSmashed or obstacleSmashed && secret.modifiers[0].FirstVariant is not null))
            .DistinctBy(static mission => (mission.task, Doer(mission).id, Other(mission)?.id)))
            // Each animal gets a second try, because there may have been nothing in its reach.
            if (!Does(asked) && !Does(asked)) unable.Add($"{asked.missionStructure} {Doer(asked).id} {Other(asked)?.id}");
        Assert.True(unable.Count == 0, string.Join(", ", unable));
    }

    /// <summary>How many metres an ordinary steed runs while its rider is burning.</summary>
    const float BurningMetres = 250;

    /// <summary>
    /// No mission may ask for more than a player finds in four kilometres of its world without looking for it. Rides differ by a factor of two, so
    /// several are examined.
    /// </summary>
    [Theory]
    [InlineData(Area.Savannah), InlineData(Area.jungle), InlineData(Area.alpine), InlineData(Area.outback), InlineData(Area.arctic)]
    [InlineData(Area.jurassic), InlineData(Area.olympus), InlineData(Area.insect), InlineData(Area.greatwall)]
    public void A_ride_holds_what_missions_ask_of_it(Area area)
    {
        BeginRun(area);
        // Strength and patience are read from the first variant of each species. The ids must be
        // unique, since ToDictionary throws on a repeated key.
        var herd = AnimalManager.Instance.GetWorldAnimalMeta(area)!.animalsMeta.Select(static species => species.animalVariantsMeta[0].id)
            .ToDictionary(static id => id, static id => Of(id, static animal => (Strength: animal.smashStrength, Patience: animal.runLength)));
        int strongest = herd.Values.Max(static animal => animal.Strength);
        // The first ride uses the run that BeginRun has started and must come before the other
        // two, which restart the game.
        HashSet<(string What, int Strength, Vector3 Place)>[] rides = [Along(), Another(1), Another(2)];
        // A mission that never resets gathers progress over many rides, so it is only reported
        // when a ride gives nothing at all. The others must be done in one ride: with a target of
        // 30 and an estimate of 20, such a mission is reported, while one that never resets
        // passes.
        var tooMuch = MissionManager.Instance.GetMissionControllers().SelectMany(static missions => missions.GetMissionPool()!.All)
            .Where(mission => mission.areaReq == area && !mission.isBossMission && Given(mission) is var most
                && (mission.resetCondition == MissionResetCondition.never ? most == 0 : mission.taskTarget > most))
            .Select(mission => $"{mission.id} asks for {mission.taskTarget}, a ride gives {Given(mission):0.#}");
        Assert.Equal([], tooMuch);

        // Estimates: a player finds at most three animals of a species that keep calm for a whole ride, and most things lie beside his way.
        float Given(Mission mission) => mission.task switch
        {
            timePassed when mission.modifiers.FirstOrDefault() is { type: MissionModifierType.onAnimalType, FirstVariant: { } steed } =>
                herd[steed.id].Patience * 2.5f,
            obstacleSmashed => Usual(thing => IsAskedFor(mission, thing.What) && thing.Strength < strongest) / 3,
            trickJumpHit => Usual(static thing => Enum.IsDefined(typeof(ObstacleType), thing.What)) / 10,
            eggsCollected => Usual(static thing => thing.What == nameof(PickupEgg)) / 2,
            fireExtinguished => (float)rides.Average(static seen =>
                seen.Count(fire => fire.What == nameof(Fire)
                    && seen.Any(water => water.What == nameof(Water) && water.Place.Z - fire.Place.Z is > 0 and < BurningMetres))),
            _ => float.PositiveInfinity,
        };

        // Averages the count over the three rides: 30, 36 and 24 fitting obstacles give 30, of
        // which Given grants a third, 10. The filter sees one thing at a time, so fires can't use
        // it: each counts only if water lies less than 250 metres farther along Z, which needs the
        // whole ride.
        float Usual(Func<(string What, int Strength, Vector3 Place), bool> isCounted) => (float)rides.Average(seen => seen.Count(isCounted));

        // The draws move the shared dice on by as many steps as luck says, so that the ride is
        // laid out from other numbers. They belong between the restart and the start of the ride.
        HashSet<(string, int, Vector3)> Another(int luck)
        {
            Restart();
            EnterTheZoo();
            for (int i = 0; i < luck; i++) World.Dice.Range(0, 2);
            SetOut(area);
            return Along();
        }

        static HashSet<(string, int, Vector3)> Along()
        {
            // The same thing is seen at several looks. The set counts it once, as long as its
            // name, strength and position stay equal.
            var seen = new HashSet<(string, int, Vector3)>();
            LeadAlong(4000, () => Look(seen));
            return seen;
        }
    }

    /// <summary>
    /// Whoever is new to a world falls after a kilometre or two. What its easiest missions ask for must not begin behind that, least of all on the ship
    /// among the stars, where the next missions wait for the last of a set.
    /// </summary>
    [Theory]
    [InlineData(Area.Savannah), InlineData(Area.jungle), InlineData(Area.alpine), InlineData(Area.outback), InlineData(Area.arctic)]
    [InlineData(Area.jurassic), InlineData(Area.olympus), InlineData(Area.insect), InlineData(Area.greatwall)]
    public void A_newcomer_finds_what_the_first_missions_ask_for(Area area)
    {
        const int usualRide = 1500, tracks = 3;
        var rides = new List<(string What, int Strength, Vector3 Place)[]>();
        Mission[] offered = [];
        // Like the offered missions, this is overwritten on each track, so the values of the last
        // track are judged against all three rides.
        int strongest = 0;
        for (int track = 0; track < tracks; track++)
        {
            if (track > 0) Restart();
            EnterTheZoo();
            for (int i = 0; i < track; i++) World.Dice.Range(0, 2);
            // The area is set before the object enters the scene, because the steps that OnStart
            // launches read it.
            var newcomer = new GameObject("newcomer").And<Newcomer>(n => n.area = area);
            Scene.Add(newcomer);
            Hold();
            // Offered and species depend on what SetOut has prepared, so they are read only once
            // the newcomer rides.
            PlayUntil(() => newcomer.Get<Newcomer>()!.IsRiding, atMost: 10);
            offered = newcomer.Get<Newcomer>()!.Offered();
            strongest = newcomer.Get<Newcomer>()!.species.Max(static id => Of(id, static animal => animal.smashStrength));
            var seen = new HashSet<(string What, int Strength, Vector3 Place)>();
            LeadAlong(usualRide, () => Look(seen), step: 8);
            rides.Add([.. seen]);
        }
        Assert.NotEmpty(offered);
        // A mission must be possible on two of the three tracks: 3 / 2 is 1 in whole numbers, so a
        // count of 0 or 1 puts it on the list of failures.
        Assert.Equal([], offered.Where(mission => rides.Count(ride => IsPossible(mission, ride)) <= tracks / 2).Select(static mission => mission.localizedDesc));

        // Tasks other than these three don't depend on things found on the way and pass at once.
        // One fitting thing is enough if progress is never reset; otherwise the whole target must
        // lie on the ride.
        bool IsPossible(Mission mission, (string What, int Strength, Vector3 Place)[] ride) =>
            mission.task is not (obstacleSmashed or eggsCollected or fireExtinguished)
            || ride.Count(thing => Helps(mission, thing.What, thing.Strength)) >= (mission.resetCondition == MissionResetCondition.never ? 1 : mission.taskTarget);

        // An obstacle helps only if it is strictly weaker than the strongest species on offer. The
        // last arm means fire, since IsPossible lets no other task get here.
        bool Helps(Mission mission, string what, int strength) => mission.task switch
        {
            obstacleSmashed => strength < strongest && IsAskedFor(mission, what),
            eggsCollected => what == nameof(PickupEgg),
            _ => what == nameof(Fire),
        };
    }

    /// <summary>Rides in a world as it is when it has just opened.</summary>
    sealed class Newcomer : Component
    {
        public Area area;
        /// <summary>
        /// Empty until SetOut has filled it, so it must not be read before IsRiding is true.
        /// </summary>
        public string[] species = [];

        public bool IsRiding { get; private set; }

        /// <summary>
        /// The comparison relies on the order of the enum: areas declared after arctic belong to
        /// the space airship.
        /// </summary>
        ZooAirshipType Ship => area > Area.arctic ? ZooAirshipType.SPACE : ZooAirshipType.REGULAR;
        ZooAirshipUpgradeControllerBase Airship => ZooAirshipUpgradeManager.Instance.GetUpgradeController(Ship)!;

        /// <summary>
        /// Keeps the easiest missions without a boss that the rules allow at the present state of
        /// the airship. On the space airship their animals must also be owned, not merely be in
        /// reach.
        /// </summary>
        public Mission[] Offered() => [.. MissionManager.Instance.GetMissionController(Ship)!.GetMissionPool()!.All.Where(mission =>
            mission is { isBossMission: false, difficulty: 0 } && mission.areaReq == area && MissionRules.Allow(mission, Airship, out _)
            && MissionRules.AreAnimalsInReach(mission, Airship, mustBeOwned: Ship == ZooAirshipType.SPACE))];

        public override void OnStart() => Run(SetOut());

        Steps SetOut()
        {
            const int levels = 5;
            yield return Until(static () => StartScreenManager.Instance.status == StartStatus.COMPLETE);
            // An area with the enum value 3 gives (3 - 1) * 5 = 10. The cap one above arctic gives
            // the areas behind it all the same growth; for the space airship the next line then
            // opens the area itself.
            PracticeZoo.GrowTo((Math.Min((int)area, (int)Area.arctic + 1) - 1) * levels);
            if (Ship == ZooAirshipType.SPACE) Airship.UpdateAreaLevel(Airship.areaUnlockOrder.IndexOf(area), 0);
            WorldManager.Instance.SetSelectedWorld(Ship, WorldManager.Instance.GetWorldMetaByArea(area));
            // Genus name plus 0 is the id of a first variant, as in zebra0. These ids are added to
            // the zoo before the world is loaded.
            species = [.. Airship.GetUpgradeAtAreaLevel(area, 0)!.includedAnimals.Select(static genus => genus + "0")];
            foreach (string id in species) ZooManager.Instance.AddDatabaseAnimal(id);
            ZooAirshipManager.Instance.UnloadAirship();
            ZooAirshipManager.Instance.lastAirshipLoaded = Ship;
            // Each step builds on the one before: the world is loaded before the state changes,
            // the player is reset before the first animals appear, and the landing has ended
            // before IsRiding releases the waiting test.
            yield return All(LevelSpawner.Instance.LoadWorld(Ship, ActiveWorldState.Normal, retry: false));
            GM.Instance.SetGameState(GameState.Game);
            Rider.RestartPlayer(waitToStart: true);
            AnimalSpawner.Instance.InitialSpawnWave();
            yield return All(Rider.StartRunLanding());
            IsRiding = true;
        }
    }

    /// <summary>
    /// A name that is no ObstacleType is refused. A mission without an obstacle modifier accepts
    /// every type; with several such modifiers, all of them must agree.
    /// </summary>
    static bool IsAskedFor(Mission mission, string obstacle) => Enum.TryParse(obstacle, out ObstacleType type)
        && mission.modifiers.All(modifier => modifier.type != MissionModifierType.smashedObstacleIs
            || modifier.obstacleType is ObstacleType.AnyObstacle || modifier.obstacleType == type);

    /// <summary>
    /// Leaves out edges, scenery and hidden objects, because a player can't use them for a mission.
    /// </summary>
    static void Look(HashSet<(string, int, Vector3)> seen)
    {
        var obstacles = new List<Obstacle>();
        Scene.GetAll(obstacles);
        foreach (var obstacle in obstacles)
            if (obstacle is { isEdge: false, justScenery: false, Object.Shown: true })
                seen.Add(($"{obstacle.type}", obstacle.smashStrength, obstacle.Position));
        Note<PickupEgg>(seen);
        Note<Fire>(seen);
        Note<Water>(seen);
    }

    /// <summary>
    /// Records the type's name with strength 0, so that eggs, fire and water fit into the same set
    /// as obstacles.
    /// </summary>
    static void Note<T>(HashSet<(string, int, Vector3)> seen) where T : Component
    {
        var things = new List<T>();
        Scene.GetAll(things);
        foreach (var thing in things)
            if (thing.Object.Shown) seen.Add((typeof(T).Name, 0, thing.Position));
    }

    /// <summary>
    /// The animal is recycled before the result is returned, so tell should hand out plain values
    /// and not the animal itself.
    /// </summary>
    static T Of<T>(string id, Func<Animal, T> tell)
    {
        var animal = Place(id, ahead: 200);
        var told = tell(animal);
        animal.RecycleAnimal();
        return told;
    }

    /// <summary>
    /// The animal of the second availability performs the feat; if there is none, the variant of
    /// the first modifier does. Both helpers expect at least one modifier, because Other indexes
    /// the list directly.
    /// </summary>
    static AnimalVariantMetaBase Doer(Mission mission) => (mission.availabilities.ElementAtOrDefault(1)?.animalVariantMeta ?? Other(mission))!;
    static AnimalVariantMetaBase? Other(Mission mission) => mission.modifiers[0].FirstVariant;

    /// <summary>Puts one thing after another in the animal's way, from the moment when it is calm until it is wild.</summary>
    static bool Does(Mission asked)
    {
        const int seconds = 40;
        // A former attempt may have ended in a fall, so a new ride begins here and its herd is
        // sent away again.
        if (Rider.state != PlayerState.riding)
        {
            SetOut(asked.areaReq);
            SendHerdAway();
        }
        // The old steed is kept until the rider sits on the new one, and only then recycled.
        var (before, doer) = (Rider.steed!, Doer(asked));
        var steed = Place(doer.id, ahead: 0);
        // Birds and predators start far behind the rider.
        steed.Position = before.Position with { Y = 0 };
        before.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(steed, startingAnimal: false);
        before.RecycleAnimal();
        AnimalCaptureController.Instance.CancelCapturing();
        // Only the clone gets the target of 1; the pool's mission keeps its own and can be tried
        // again.
        var mission = asked.Clone();
        mission.taskTarget = 1;
        var slot = new MissionProgress(MissionManager.Instance.GetActiveMissionController()) { slotIdx = 0, missionInstance = mission };
        MissionManager.Instance.GetActiveMissionController()!.trackedMissions.Clear();
        MissionManager.Instance.GetActiveMissionController()!.trackedMissions.Add(slot);
        // If the mission names no animal besides the doer, the weakest of the area serves as prey.
        string prey = Other(asked) is { } other && other != doer ? other.id : Weakest(asked);
        for (int frame = 0; frame < seconds * 60 && mission.status == MissionStatus.active; frame++)
        {
            // Shortly after a landing the steed avoids everything that it can't smash.
            Rider.startImmunityTimer = mission.task == obstacleSmashed ? 0 : 100;
            // After a fall the mission is still active, so the method returns false and the caller
            // can try once more.
            if (Rider.state != PlayerState.riding) break;
            // Obstacles come with the road, so the steed is moved towards them. Prey is placed
            // right ahead every 15 frames, up to 160 times in the 2400 frames.
            if (mission.task == obstacleSmashed) LeadIntoObstacles(steed);
            else if (frame % 15 == 0) Place(prey, ahead: 6);
            Hold();
            Loop.Frame();
        }
        return mission.status != MissionStatus.active;
    }

    /// <summary>
    /// The surcharge of 100 puts inedible animals last: one of strength 2 counts as 102 and loses
    /// to an edible one of strength 50.
    /// </summary>
    static string Weakest(Mission asked) => AnimalManager.Instance.GetWorldAnimalMeta(asked.areaReq)!.animalsMeta
        .Select(static species => species.animalVariantsMeta[0].id)
        .MinBy(static id => Of(id, static animal => animal.smashStrength + (animal.edible ? 0 : 100)))!;

    /// <summary>
    /// Shifts the steed sideways into the line of the nearest obstacle that it can smash, between 2
    /// and 60 units ahead. Without such an obstacle it stays in its line.
    /// </summary>
    static void LeadIntoObstacles(Animal steed)
    {
        var obstacles = new List<Obstacle>();
        Scene.GetAll(obstacles);
        if (obstacles.Where(o => o is { isEdge: false, justScenery: false, smashed: false } && o.Object.Shown
            && o.smashStrength < steed.smashStrength && o.Position.Z > steed.Position.Z + 2 && o.Position.Z < steed.Position.Z + 60)
            .MinBy(static o => o.Position.Z) is { } next) steed.Position = steed.Position with { X = next.Position.X };
    }
}
