namespace Trovano;

/// <summary>
/// The bot rides in the world of the mission that it has had for longest. New missions come from the newest world, so one from an older
/// world would otherwise never be done. After a few rides in vain, the bot tries the next mission.
/// </summary>
sealed class RideForMissions : Errand
{
    const int Patience = 2, RidesInVain = 5;

    public override int Urgency => 10;

    public override bool IsDue => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR
        && InTurn is { } mission && mission.areaReq != WorldManager.Instance.GetSelectedWorld(ZooAirshipType.REGULAR)?.area;

    public override Wish[] Way => [new($"Mission{InTurn?.id}/Go", 90), new("missionsTab", 70), new("Missions", 40), new("Button_Zoo", 30)];

    static Mission? InTurn
    {
        get
        {
            Mission[] waiting =
                [.. (MissionManager.Instance.GetActiveMissionController()?.trackedMissions ?? []).Select(static slot => slot.missionInstance).OfType<Mission>()
                    .Where(static mission => mission is { status: MissionStatus.active, isBossMission: false, numberOfAttempts: >= Patience })
                    .OrderByDescending(static mission => mission.numberOfAttempts)];
            return waiting is [var oldest, ..] ? waiting[oldest.numberOfAttempts / RidesInVain % waiting.Length] : null;
        }
    }
}
