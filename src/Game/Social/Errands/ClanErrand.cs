namespace Trovano;

/// <summary>Something that the bot does for its clan. It opens the clans' screen from the bar, as a player does.</summary>
abstract class ClanErrand : Errand
{
    protected static PVPManager Pvp => PVPManager.Instance;
    protected static ClanPanelUI? Panel => Pvp.ui.clanPanelUI;
    protected static bool HasClan => Pvp.userData.ClanId > 0;

    protected abstract bool IsWanted { get; }
    protected abstract Wish[] There { get; }

    public override bool IsDue => GM.Instance.gameState == GameState.Zoo
        && PVPManager.Existing is { } pvp && pvp.IsClanAvailable() && pvp.userData is { gameUserId: not "", playerName: not "" }
        && IsWanted;
    public override Wish[] Way =>
        ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR ? [.. There, new("bar_bot/Clan", 40)] : [new("GoRegular", 60), new("Ships", 40)];
}
