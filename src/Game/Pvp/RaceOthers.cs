namespace Trovano;

/// <summary>
/// Every third ride of the bot is a race, and it takes the prizes for its points. While its clan needs points, it
/// races until it has no tickets left.
/// </summary>
sealed class RaceOthers : Errand
{
    const int RidesForARace = 3;

    internal static readonly Wish[] ToARace =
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

    /// <summary>
    /// Whether the bot can get to the races. The guide need not be finished: it leaves whoever closed the game during his first race alone with the
    /// button.
    /// </summary>
    static bool IsThere => Races is not null && GM.Instance.gameState == GameState.Zoo && HasButton;

    /// <summary>Without a ticket it watches a film for one.</summary>
    internal static bool CanRace => IsThere && (Races!.data.MayRace || AdManager.Instance.IsVideoAdReady());

    public override bool IsDue => IsThere && Races is { data.IsTutorialComplete: true } && (Races.PrizesToTake > 0 || Races.data.MayRace && ClansDay.AsksForRaces
        || Races.PlayCount() * RidesForARace < ZooManager.Instance.cruiseCount.Value && CanRace);

    public override Wish[] Way => Races is { PrizesToTake: > 0 } ? toAPrize : ToARace;
}
