using static Trovano.MissionTask;

namespace Game.Tests.Missions;

/// <summary>A mission may only ask for what its world holds, and for what its animals can do.</summary>
public sealed class FeatTests : Run.RunGame
{
    [Theory]
    [InlineData(Area.Savannah), InlineData(Area.jungle), InlineData(Area.alpine), InlineData(Area.outback), InlineData(Area.arctic)]
    public void Strong_and_hungry_animals_do_what_missions_ask_of_them(Area area)
    {
        BeginRun(area);
        SendHerdAway();
        var unable = new List<string>();
        foreach (var asked in MissionManager.Instance.GetActiveMissionController()!.GetMissionPool()!.All
            .Where(mission => mission.areaReq == area && mission.missionStructure is >= 23 and <= 27)
            .Concat(SecretAnimalMissions.Instance.CurrentMissions!.Where(static secret => secret.task is animalSmashed or obstacleSmashed && secret.modifiers[0].FirstVariant is not null))
            .DistinctBy(static mission => (mission.task, Doer(mission).id, Other(mission)?.id)))
            if (!Does(asked)) unable.Add($"{asked.missionStructure} {Doer(asked).id} {Other(asked)?.id}");
        Assert.True(unable.Count == 0, string.Join(", ", unable));
    }

    /// <summary>Along four kilometres there is at least one of everything.</summary>
    [Theory]
    [InlineData(Area.Savannah), InlineData(Area.jungle), InlineData(Area.alpine), InlineData(Area.outback), InlineData(Area.arctic)]
    [InlineData(Area.jurassic), InlineData(Area.olympus), InlineData(Area.insect), InlineData(Area.greatwall)]
    public void What_missions_look_for_lies_in_their_world(Area area)
    {
        BeginRun(area);
        int strongest = AnimalManager.Instance.GetWorldAnimalMeta(area)!.animalsMeta.Max(static species => StrengthOf(species.animalVariantsMeta[0].id));
        var seen = new HashSet<string>();
        LeadAlong(4000, () => Look(seen, strongest));
        var missing = MissionManager.Instance.GetMissionControllers().SelectMany(static missions => missions.GetMissionPool()!.All)
            .Where(mission => mission.areaReq == area && !mission.isBossMission).Select(Needed).OfType<string>().Distinct().Except(seen);
        Assert.Equal([], missing);
    }

    static string? Needed(Mission mission) => mission.task switch
    {
        obstacleSmashed => $"{mission.modifiers.FirstOrDefault(static m => m.type == MissionModifierType.smashedObstacleIs)?.obstacleType ?? ObstacleType.AnyObstacle}",
        trickJumpHit => "hurdle",
        eggsCollected => "egg",
        fireExtinguished => "fire and water",
        _ => null,
    };

    static void Look(HashSet<string> seen, int strongest)
    {
        var obstacles = new List<Obstacle>();
        Scene.GetAll(obstacles);
        foreach (var obstacle in obstacles)
        {
            if (obstacle is not { isEdge: false, justScenery: false, Object.Shown: true }) continue;
            seen.Add("hurdle");
            if (obstacle.smashStrength < strongest) seen.UnionWith([$"{obstacle.type}", "AnyObstacle"]);
        }
        if (Scene.First<PickupEgg>() is { Object.Shown: true }) seen.Add("egg");
        if (Scene.First<Fire>() is not null) seen.Add("fire");
        if (seen.Contains("fire") && Scene.First<Water>() is not null) seen.Add("fire and water");
    }

    static int StrengthOf(string id)
    {
        var animal = Place(id, ahead: 200);
        int strength = animal.smashStrength;
        animal.RecycleAnimal();
        return strength;
    }

    static AnimalVariantMetaBase Doer(Mission mission) => (mission.availabilities.ElementAtOrDefault(1)?.animalVariantMeta ?? Other(mission))!;
    static AnimalVariantMetaBase? Other(Mission mission) => mission.modifiers[0].FirstVariant;

    /// <summary>Through its whole ride, from calm to wild, one thing after another lies in its way.</summary>
    static bool Does(Mission asked)
    {
        const int seconds = 20;
        if (Rider.state != PlayerState.riding)
        {
            SetOut(asked.areaReq);
            SendHerdAway();
        }
        var (before, doer) = (Rider.steed!, Doer(asked));
        var steed = Place(doer.id, ahead: 0);
        // Birds and hunters come from far behind.
        steed.Position = before.Position with { Y = 0 };
        before.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(steed, startingAnimal: false);
        before.RecycleAnimal();
        AnimalCaptureController.Instance.CancelCapturing();
        var mission = asked.Clone();
        mission.taskTarget = 1;
        var slot = new MissionProgress(MissionManager.Instance.GetActiveMissionController()) { slotIdx = 0, missionInstance = mission };
        MissionManager.Instance.GetActiveMissionController()!.trackedMissions.Clear();
        MissionManager.Instance.GetActiveMissionController()!.trackedMissions.Add(slot);
        string prey = Other(asked) is { } other && other != doer ? other.id : Weakest(asked);
        for (int frame = 0; frame < seconds * 60 && mission.status == MissionStatus.active; frame++)
        {
            Rider.startImmunityTimer = 100;
            if (Rider.state != PlayerState.riding) break;
            if (mission.task == obstacleSmashed) LeadIntoObstacles(steed);
            else if (frame % 15 == 0) Place(prey, ahead: 6);
            Hold();
            Loop.Frame();
        }
        return mission.status != MissionStatus.active;
    }

    static string Weakest(Mission asked) => AnimalManager.Instance.GetWorldAnimalMeta(asked.areaReq)!.animalsMeta
        .Select(static species => species.animalVariantsMeta[0].id)
        .MinBy(static id =>
        {
            var animal = Place(id, ahead: 200);
            int strength = animal.smashStrength + (animal.edible ? 0 : 100);
            animal.RecycleAnimal();
            return strength;
        })!;

    static void LeadIntoObstacles(Animal steed)
    {
        var obstacles = new List<Obstacle>();
        Scene.GetAll(obstacles);
        if (obstacles.Where(o => o is { isEdge: false, justScenery: false, smashed: false } && o.Object.Shown && o.smashStrength < steed.smashStrength && o.Position.Z > steed.Position.Z + 2 && o.Position.Z < steed.Position.Z + 60)
            .MinBy(static o => o.Position.Z) is { } next) steed.Position = steed.Position with { X = next.Position.X };
    }
}
