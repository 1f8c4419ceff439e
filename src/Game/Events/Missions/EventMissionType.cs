namespace Trovano;

/// <summary>Happenings that festivals, clans and the chessboard count.</summary>
public enum EventMissionType
{
    Login, Transfer, LuckDraw, CoinCollect, RunDistance, SmashObstacle, Revive, OpenBusiness, WatchAD, RunTimes, Spend,
    EnclosureUpgrade, PVPScore, Lasso, CollectProps,
}
