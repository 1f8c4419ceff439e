/*
 * Starts the game at six in the evening of a local Monday in three time zones and expects the
 * daily boss record to be on.
 */
namespace Game.Tests.Online;

/// <summary>The publisher's dates follow the player's local time, wherever he lives.</summary>
public class FarFromGreenwichTests : FreshGame
{
    [Theory, InlineData(-8), InlineData(0), InlineData(9)]
    public void Monday_lasts_until_the_players_midnight(int hoursAhead)
    {
        // With -8 hours this is 02:00 UTC on Tuesday, while the player still has Monday.
        var evening = new DateTime(2027, 1, 4, 18, 0, 0, DateTimeKind.Utc).AddHours(-hoursAhead);
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = evening, LocalOffset = TimeSpan.FromHours(hoursAhead), Start = "late" });
        GoOnBoard();
        Assert.True(OnlineParameter.Record<DailyBossData>(OnlineParameConstants.Daily_BOSS_DATA).IsEnable());
    }
}
