namespace Trovano;

/// <summary>The bot rides where it has most to do: a mission of another world would else be carried along for ever.</summary>
sealed class RideForMissions : Errand
{
    public override int Urgency => 10;

    public override bool IsDue => MissionManager.Existing?.GetActiveMissionController() is { airshipOwnerType: ZooAirshipType.REGULAR } missions
        && WorldManager.Instance.GetSelectedWorld(ZooAirshipType.REGULAR) is { } world
        && ToDo(missions).Any() && !ToDo(missions).Any(mission => mission.areaReq == world.area || mission.areaReq == Area.None);

    public override Wish[] Way => [new("Go", 90), new("missionsTab", 70), new("Missions", 40), new("Button_Zoo", 30)];

    static IEnumerable<Mission> ToDo(MissionControllerBase missions) =>
        missions.trackedMissions.Select(static slot => slot.missionInstance).OfType<Mission>().Where(static mission => mission is { isBossMission: false, status: MissionStatus.active });
}
