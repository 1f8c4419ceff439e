/*
 * Forwards scores to OstrixPackage, with the area's name as the leaderboard id.
 */
namespace Trovano;

public sealed class LeaderboardManager : Singleton<LeaderboardManager>
{
    public void UpdateScore(int area, long score) => OstrixPackage.UpdateScore(((Area)area).ToString(), score);
    public void LeaderboardsOpen() => OstrixPackage.LeaderboardsOpen();
}
