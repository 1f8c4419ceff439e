namespace Trovano;

/// <summary>
/// The bot rides where the mission is to be done that it has had for longest. New ones come from the newest world, so one of an
/// older world would else be carried along for ever.
/// </summary>
sealed class RideForMissions : Errand
{
    const int Patience = 2;

    public override int Urgency => 10;

    public override bool IsDue => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR
        && Oldest is { } mission && mission.areaReq != WorldManager.Instance.GetSelectedWorld(ZooAirshipType.REGULAR)?.area;

    public override Wish[] Way => [new($"Mission{Oldest?.id}/Go", 90), new("missionsTab", 70), new("Missions", 40), new("Button_Zoo", 30)];

    static Mission? Oldest => MissionManager.Instance.GetActiveMissionController()?.trackedMissions.Select(static slot => slot.missionInstance).OfType<Mission>()
        .Where(static mission => mission is { status: MissionStatus.active, isBossMission: false, numberOfAttempts: >= Patience }).MaxBy(static mission => mission.numberOfAttempts);
}
