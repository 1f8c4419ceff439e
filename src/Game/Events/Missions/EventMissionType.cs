namespace Trovano;

/// <summary>What missions of festivals, clans and the chessboard can count.</summary>
public enum EventMissionType
{
    Login, Transfer, LuckDraw, CoinCollect, RunDistance, SmashObstacle, Revive, OpenBusiness, WatchAD, RunTimes, Spend,
    EnclosureUpgrade, PVPScore, Lasso, CollectProps,
}
