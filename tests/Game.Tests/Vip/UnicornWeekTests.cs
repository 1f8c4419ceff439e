namespace Game.Tests.Vip;

/// <summary>A new player plays a week, day after day, by the bot's finger alone.</summary>
public sealed class UnicornWeekTests : FreshGame
{
    const string Unicorn = "unicorn";
    const int Minute = 60;

    readonly string save = NewFolder();

    static string? Steed => ZooManager.Existing?.StartingID.Value;
    static GameState? Now => GM.Existing?.gameState;
    static bool IsAboard => ZooAirshipManager.Existing?.GetAirship<ZooAirshipRegular>()?.epicEnclosure?.HasAnimal(Unicorn) == true;

    /// <summary>Starts the game on that day, and closes it once all the events have happened.</summary>
    void Play(int day, params Func<bool>[] events)
    {
        Trovano.Game.Start(new GameOptions { Seed = 1, Calendar = FirstDay.AddDays(day - 1), Lesson = true, Save = save });
        // The bot makes mistakes and has little money, as people do.
        Trovano.Bot.Start(1, overlooks: 0.1f);
        PublisherLink.Publisher.Rules.PlayMoneyAMonth = 10;
        foreach (var happened in events) PlayUntil(happened, atMost: 30 * Minute);
        NothingWentWrong();
        Loop.Quit();
    }

    [Fact]
    public void From_the_very_first_start_a_finger_finds_the_unicorn_rides_her_for_a_week_and_is_left_with_the_buffalo()
    {
        Play(day: 1, static () => TutorialController.Existing?.IsComplete == true && ZooManager.Instance.cruiseCount.Value > 0);
        Play(day: 6,
            static () => IsAboard,
            static () => Now == GameState.Game && Player.Instance.steed.Live?.animalVariantMeta?.id == Unicorn,
            static () => Now == GameState.Zoo && Steed == Unicorn);
        Play(day: 14, static () => Now == GameState.Zoo && ZooAirshipManager.Instance.IsAtRest && !IsAboard && Steed == "buffalo0");
    }
}
