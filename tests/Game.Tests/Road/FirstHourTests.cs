/*
 * Plays short stretches between the zoo, a ride, the results and the next ride, and checks what
 * surrounds the riding: the music, a pause during the flight, a dialog left open, the Enter key
 * and the offer of a second chance. The tests act through touches, fed keys and direct calls, then
 * run the loop with PlayUntil or Travel until the state they need is reached. If it does not come
 * within the limit, the test has failed.
 */
namespace Game.Tests.Road;

/// <summary>What players stumbled over in their first hour.</summary>
public class FirstHourTests : RoadGame
{
    [Fact]
    public void Each_place_has_its_own_music_and_no_other()
    {
        string[] pieces = ["MusicTitle", "MusicZoo", "MusicSavannah", "MusicResults"];
        // Joins the names of all pieces that are playing, so two at once give
        // "MusicZoo+MusicSavannah", which equals no single name. A wait for one name therefore
        // also waits until the piece before it has gone silent.
        string Heard() => string.Join('+', pieces.Where(static piece => Sounds.IsPlaying(piece)));

        OpenTheZoo();
        Assert.Equal("MusicZoo", Heard());
        Ride();
        PlayUntil(() => Heard() == "MusicSavannah", atMost: 3);
        FallAndSeeTheResults();
        PlayUntil(() => Heard() == "MusicResults", atMost: 5);
        Touch("Results/bar_bot/Next/Retry");
        Travel(static () => Rider.state == PlayerState.riding);
        PlayUntil(() => Heard() == "MusicSavannah", atMost: 3);
        NothingWentWrong();
    }

    [Fact]
    public void Whoever_looks_away_during_the_flight_arrives_all_the_same()
    {
        OpenTheZoo();
        Touch("Zoo/bar_bot/PlayPlace/Play");
        PlayUntil(static () => State.gameState == GameState.Transitioning, atMost: 1);
        // The loop is paused while the game is still Transitioning, so the way to the ride has to
        // be finished after the pause.
        Loop.Pause();
        Loop.Resume();
        Loop.Frame(60);
        Travel(static () => Rider.state == PlayerState.riding);
        Assert.Equal(GameState.Game, State.gameState);
    }

    [Fact]
    public void A_question_that_outlives_its_ride_leaves_the_results_in_order()
    {
        OpenTheZoo();
        Ride();
        OstrixDialogUI.ShowDialog("Really?");
        FallAndSeeTheResults();
        // The question was asked during the ride and is answered only now, with the results open.
        // The retry button must still lead to a ride afterwards.
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        Frames(30);
        Touch("Results/bar_bot/Next/Retry");
        Travel(static () => Rider.state == PlayerState.riding);
    }

    [Fact]
    public void The_main_button_also_answers_to_Enter()
    {
        OpenTheZoo();
        Frames(30);
        Input.Feed(Key.Enter, down: true);
        Frames(2);
        Input.Feed(Key.Enter, down: false);
        PlayUntil(static () => State.gameState == GameState.Transitioning, atMost: 1);
    }

    [Theory, InlineData(61, false), InlineData(130, true)]
    public void A_second_chance_comes_after_each_fall_but_not_after_a_stumble_at_the_start(float metres, bool isOffered)
    {
        OpenTheZoo();
        EconomyManager.Instance.EarnMoney(10_000, "", "");
        Ride();
        Fall(metres);
        // Ends at whichever comes first, the offer or the results, so the case without an offer
        // does not have to run into the time limit. A fall at 61 metres gets no offer, one at 130
        // does.
        PlayUntil(static () => Hud.reviveOfferBar!.Shown || HudState() == "UI_gameOver", atMost: 15);
        Assert.Equal(isOffered, Hud.reviveOfferBar!.Shown);
    }
}
