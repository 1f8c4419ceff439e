namespace Trovano;

/// <summary>
/// Every third ride of the bot is a race, and it takes the prizes for its points. While its clan needs points, it
/// races until it has no tickets left.
/// </summary>
sealed class RaceOthers : Errand
{
    const int RidesForARace = 3;

    static readonly Wish[] toARace =
    [
        new("PVPMatchingUI/Close", 0), new("PVPChangeUsernameUI/Name", 50), new("PVPChangeUsernameUI/Confirm", 50),
        new("PVPChangeRunInfoUI/ConfirmButton", 50), new("PVPChangeRunInfoUI/Refresh", 1), new("PVPChangeRunInfoUI/Mine", 44), new("PVPTicketUI/Film", 70),
        new("PVPMainUI/BtnAnimal", 45), new("PVPMainUI/BtnHat", 45), new("PVPMainUI/StartButton", 60), new("RightPanel/Race", 40),
    ];

    static readonly Wish[] toAPrize = [new("PVPPlayerInfoUI/Rewards", 70), new("PVPMainUI/PlayerInfo", 70), new("RightPanel/Race", 40)];

    static PVPManager? Races => PVPManager.Existing;

    public override int Urgency => 25;

    /// <summary>Not every ship has animals to race with.</summary>
    static bool HasButton => HomeButtons.All.Any(static button => button.Name == "Race" && button.Shown());

    public override bool IsDue => Races is { data.IsTutorialComplete: true } races && GM.Instance.gameState == GameState.Zoo && HasButton
        && (races.PrizesToTake > 0 || races.data.MayRace && ClansDay.AsksForRaces
            || races.PlayCount() * RidesForARace < ZooManager.Instance.cruiseCount.Value && (races.data.MayRace || AdManager.Instance.IsVideoAdReady()));

    public override Wish[] Way => Races is { PrizesToTake: > 0 } ? toAPrize : toARace;
}
