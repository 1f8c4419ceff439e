/*
 * Starts the game with fixed seeds, lets the bot play it frame by frame until enough pens are
 * built or the time is up, and then checks that nothing went wrong.
 */
namespace Game.Tests.Playing;

/// <summary>The whole game, played by the bot with touches only.</summary>
public sealed class BotTests : FreshGame
{
    /// <summary>
    /// Counts 0 while there is no animal manager yet, so the loops can ask from the first frame on.
    /// </summary>
    static int Pens => AnimalManager.Existing?.GetAnimalsMeta().Count(static s => s.enclosureBuilt.Value) ?? 0;

    [Fact]
    public void The_China_edition_leads_from_the_title_through_the_lesson_to_the_first_pen()
    {
        Trovano.Game.Start(new GameOptions { Seed = 2, Calendar = FirstDay, Lesson = true, Channel = "AppStore" });
        Bot.Start(2);
        PlayUntil(static () => Pens > 0, atMost: 600);
        NothingWentWrong();
    }

    [Fact]
    public void From_an_empty_save_the_bot_learns_rides_far_and_builds_eight_pens_within_two_hours()
    {
        const int twoHours = 7200;
        Trovano.Game.Start(new GameOptions { Seed = 1, Calendar = FirstDay, Lesson = true });
        var witness = Witness.Call();
        Bot.Start(1);
        // Ends as soon as both goals are reached. If time runs out instead, the assertions below
        // tell which goal was missed.
        for (int second = 0; second < twoHours && (Pens < 8 || witness.LongestRun < 3000); second++) Frames(60);

        Assert.True(TutorialController.Instance.IsComplete);
        Assert.InRange(Pens, 8, int.MaxValue);
        Assert.InRange(witness.LongestRun, 3000, double.MaxValue);
        NothingWentWrong();
    }
}
