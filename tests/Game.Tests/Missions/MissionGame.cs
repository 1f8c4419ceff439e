namespace Game.Tests.Missions;

/// <summary>A zoo in the savannah, with a player who already has missions.</summary>
public abstract class MissionGame : Zoo.ZooGame
{
    protected MissionGame()
    {
        Regular.UnlockWorld();
        Own("buffalo0", "zebra0");
        Tracker.trackedMissions.Clear();
    }

    protected static MissionManager Missions => MissionManager.Instance;
    protected static MissionControllerRegular Tracker => (MissionControllerRegular)Missions.GetMissionController(ZooAirshipType.REGULAR)!;

    protected static Mission? Build(string row) =>
        MissionBuilder.Instance.BuildMissionPool("header\n" + row)?.GetFilteredList(static _ => true).FirstOrDefault();

    /// <summary>Replaces the first mission by this one.</summary>
    protected static MissionProgress Track(string row)
    {
        var slot = Tracker.GetMissionProgress(0);
        if (slot is null) Tracker.trackedMissions.Add(slot = new(Tracker));
        slot.Initialise(0, Build(row));
        return slot;
    }

    /// <summary>Puts the rider onto an animal of this variant.</summary>
    protected static void Sit(string animal)
    {
        Player.Instance.steed = AnimalSpawner.Instance.InstantiateAnimal(Skin(animal), true, AnimalAnimationType.game);
        Player.Instance.state = PlayerState.riding;
    }

    protected static void Land(string animal)
    {
        Sit(animal);
        Tracker.AddMissionProgress(MissionTask.jumpLanded, 1);
    }
}
