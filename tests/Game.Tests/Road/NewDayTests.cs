/*
 * Checks that coming home after a change of day builds the zoo anew, while a return on the same
 * day keeps it. An ActivityCollectionManager taken before the way home serves as the witness: it
 * is no longer Alive once its scene has gone. Animals, light and sounds are compared across the
 * change.
 */
namespace Game.Tests.Road;

public class NewDayTests : RoadGame
{
    [Fact]
    public void Who_plays_past_midnight_finds_what_the_new_day_brings_at_home()
    {
        OpenTheZoo();
        var light = Engine.Environment.Current;
        Ride();
        FallAndSeeTheResults();
        var yesterday = ActivityCollectionManager.Instance;
        int animals = ZooManager.Instance.AnimalCountTotal_AlreadyGet();
        // The day passes while the results are open, so the way home is the first chance to notice
        // it.
        Pass(TimeSpan.FromDays(1));
        Touch("Results/bar_bot/Button_Zoo");
        PlayUntil(() => !yesterday.Alive, atMost: 15);
        // There may be no controller or animation for a while as the scene is replaced, so a
        // missing one counts as not there yet.
        PlayUntil(static () => UIController.Existing?.uiAnim?.State().Name == "UI_zooOpen" && GM.Instance.gameState == GameState.Zoo, atMost: 20);
        Frames(60);
        Assert.Equal(animals, ZooManager.Instance.AnimalCountTotal_AlreadyGet());
        Assert.Equal(light, Engine.Environment.Current);
        // Pieces that should be silent are listed too, so one left over from the old scene would
        // show up in the result.
        string[] heard = ["MusicTitle", "MusicZoo", "MusicSavannah", "MusicChristmas", "MusicResults", "AmbSavannah", "AmbWind"];
        Assert.Equal(["MusicZoo", "AmbWind"], heard.Where(static sound => Sounds.IsPlaying(sound)));
        NothingWentWrong();

        // On the same day the scene of the zoo is kept.
        AnswerGreetings();
        Ride();
        FallAndSeeTheResults();
        var today = ActivityCollectionManager.Instance;
        Touch("Results/bar_bot/Button_Zoo");
        Travel(static () => HudState() == "UI_zooOpen" && IsUncovered);
        Assert.True(today.Alive);
    }
}
