/*
 * Checks whether touches and keys reach the buttons or the rider. The first test follows a single
 * ride from the zoo to its end and calls Hears after each step, so every step needs the state that
 * the one before it left. The second test holds the space bar and lets it go, with jumping by
 * flicks switched on.
 */
namespace Game.Tests.Road;

public class ReinsTests : RoadGame
{
    /// <summary>In the saddle touches steer. At every other moment of a ride they press buttons.</summary>
    [Fact]
    public void Only_a_rider_in_the_saddle_takes_the_touches()
    {
        OpenTheZoo("zoo");
        EconomyManager.Instance.EarnMoney(100_000, "", "");
        Hears(true, "the zoo");
        Touch("Zoo/bar_bot/PlayPlace/Play");
        PlayUntil(static () => Rider.landingStarted, atMost: 15);
        Hears(false, "the fall from the sky");
        ArriveOnTheTrack();
        Hears(false, "the ride");

        var page = Hud.uiAnim!.Object.Add(Kit.Box("page"));
        page.Add<UIBack>();
        Hears(true, "a page over it");
        page.On = false;
        Hears(false, "the ride after the page");

        State.Pause();
        Hears(true, "the pause");
        // Resuming does not give the reins back at once: the game state returns to Game only after
        // a wait, and the buttons must already be deaf during it.
        State.Resume(isTransition: false);
        Hears(false, "the seconds before the ride goes on");
        PlayUntil(static () => State.gameState == GameState.Game, atMost: 4);

        Fall(1_200);
        Hears(false, "the moment of the fall");
        PlayUntil(static () => Hud.IsAskingForRevive, atMost: 2);
        Hears(true, "the question whether to ride on");
        Frames(40);
        Touch("ReviveOfferBar/Offer/Options/yesMoney");
        PlayUntil(static () => Hud.reviveOfferBarRestartObject!.Shown, atMost: 5);
        Hears(true, "\"touch to ride\"");
        Frames(30);
        Touch("ReviveOfferBar/Restart");
        Hears(false, "the way back into the saddle");
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 2);
        Hears(false, "the second chance");

        Fall(1_300);
        PlayUntil(static () => State.Ride.IsOver, atMost: 10);
        Hears(true, "the end");
    }

    /// <summary>
    /// One frame is played first, so that UIEvents.On can follow the change just made. The words in
    /// "where" become the message if the check fails.
    /// </summary>
    static void Hears(bool hears, string where)
    {
        Frames(1);
        Assert.True(UIEvents.On == hears, where);
    }

    /// <summary>Keys cannot flick, so a player who had chosen to jump by flicks used to be unable to jump by keys.</summary>
    [Fact]
    public void Letting_go_of_space_jumps_also_for_whom_a_finger_jumps_by_flicks()
    {
        OpenTheZoo();
        Ride();
        Rider.SetControlFlick(true);
        Input.Feed(Key.Space, true);
        // A second with the key held must leave the rider in the saddle, which proves that the
        // release causes the jump and not the press.
        Frames(60);
        Assert.Equal(PlayerState.riding, Rider.state);
        Input.Feed(Key.Space, false);
        Frames(4);
        Assert.Equal(PlayerState.flying, Rider.state);
    }
}
