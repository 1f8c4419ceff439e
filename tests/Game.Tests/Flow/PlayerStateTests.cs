/*
 * Checks state that GM keeps about the player: play time, the kind of world, and coins that have
 * to outlive a sudden end. The constructor enters the zoo, so that the managers exist before a
 * test begins.
 */
namespace Game.Tests.Flow;

public class PlayerStateTests : FreshGame
{
    public PlayerStateTests() => EnterTheZoo();

    static GM Game => GM.Instance;

    [Fact]
    public void Play_time_is_counted_in_steps_of_twenty_seconds()
    {
        int before = Game.StartGameTime;
        Frames(45 * 60);
        // Forty-five seconds hold two full steps of twenty, and the last five are not counted yet.
        Assert.Equal(before + 40, Game.StartGameTime);
    }

    [Theory]
    [InlineData(ZooAirshipType.REGULAR, ActiveWorldState.Special_Boss)]
    [InlineData(ZooAirshipType.OCEAN, ActiveWorldState.Normal)]
    public void A_boss_waits_on_the_regular_ship(ZooAirshipType ship, ActiveWorldState seen)
    {
        Game.activeWorldState = ActiveWorldState.Special_Boss;
        ZooAirshipManager.Instance.lastAirshipLoaded = ship;
        // What is read depends on the ship: the boss that was stored reads as Normal on the ocean
        // ship.
        Assert.Equal(seen, Game.activeWorldState);
    }

    /// <summary>These coins are not saved yet, and the program may end at once.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_just_earned_is_kept_when_the_player_looks_away_or_closes_the_window(bool closes)
    {
        EconomyManager.Instance.EarnMoney(250, "run", "", save: false);
        if (closes) Loop.Quit();
        else Loop.Pause();
        byte[] kept = Files.Read("preferences.json")!;
        // The reset forgets what was in memory, so the coins can come only from the bytes written
        // back.
        Loop.Reset(FirstDay);
        Files.Write("preferences.json", kept);
        Assert.Equal(250, new CloudCurrencyInt("money").Value);
    }
}
