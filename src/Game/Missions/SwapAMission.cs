namespace Trovano;

/// <summary>The bot replaces a mission that it cannot do, as a player would: with a film, or what is offered instead, after a ride.</summary>
sealed class SwapAMission : Errand
{
    const int Patience = 6;

    public override int Urgency => 65;

    public override bool IsDue => GM.Instance.gameState != GameState.Zoo && Hopeless is not null
        && UIMissionViewNextPage.StateFor(UIMissionView.MissionViewLocations.gameEndView) == UIMissionViewNextPage.ViewState.REPLACE;

    public override Wish[] Way => [new($"Mission{Hopeless?.slotIdx}/Select", 90), new("Next/Film", 70), new("Next/Use", 70)];

    static MissionProgress? Hopeless => MissionManager.Instance.GetActiveMissionController()?.trackedMissions
        .Where(static slot => slot.missionInstance is { status: MissionStatus.active, isBossMission: false, numberOfAttempts: >= Patience })
        .MaxBy(static slot => slot.missionInstance!.numberOfAttempts);
}
