/*
 * Moves the game's clock to chosen dates and checks that cruise length, coins, the home button and
 * the boost choice change when an event begins and, in all but the coin test, return when it is
 * over. The event data has to be loaded before the clock reaches the start. Two tests do this
 * through ComeBackOn, one loads an event of its own, and the boost test only moves the clock.
 */
namespace Game.Tests.Events;

/// <summary>The weekly events of the publisher's calendar, in a game that runs over a Friday evening.</summary>
public class WeekTests : Run.RunGame
{
    static HomeButton Button => HomeButtons.All.Single(static button => button.Name == "Buff");

    /// <param name="hour">The game begins a minute before this hour.</param>
    static void ComeBackOn(DateTime day, int hour)
    {
        EnterTheZoo();
        ComeBack((day - Time.Calendar.Date).Days);
        Scene.First<OstrixGameTouchStart>()?.OnGameTouchStart();
        // For the publisher this is the player's first day, so it sends the times but keeps the events off. They are switched on here.
        WeeklyEventManager.Instance.Load(
            Json.Fill<WeeklyOnlineData>(OstrixPackage.StringParams(OnlineParameConstants.WEEKLY_DATA, "").Replace("\"off\"", "\"on\"")));
        // ComeBack moved by whole days, and this covers the rest. With hour 24 the game stands at
        // 23:59 of the given day, so passing two minutes lands at 00:01 of the next.
        Pass(day.AddHours(hour).AddMinutes(-1) - Time.Calendar);
        Frames(5);
    }

    [Fact]
    public void On_a_months_first_friday_cruises_grow_short_at_six_and_long_again_on_monday()
    {
        ComeBackOn(new(2026, 2, 6), hour: 18);
        // Read at 17:59, before the event begins, because half of it and the full value are both
        // expected later.
        int usual = ZooManager.Instance.GetCruiseLength();
        Assert.False(Button.Shown());
        Pass(TimeSpan.FromMinutes(2));
        Assert.True(Button.Shown());
        Assert.Equal(usual / 2, ZooManager.Instance.GetCruiseLength());
        Button.Click();
        Frames(5);
        Assert.NotNull(Scene.First<WeeklyEventMenuUI>());
        // From Friday 18:01 to Monday 18:01, when the event is over. The window opened above must
        // then have closed by itself or be closing.
        Pass(TimeSpan.FromDays(3));
        Frames(5);
        Assert.Equal((false, usual), (Button.Shown(), ZooManager.Instance.GetCruiseLength()));
        Assert.True(Scene.First<WeeklyEventMenuUI>() is null or { IsClosing: true });
        NothingWentWrong();
    }

    [Fact]
    public void On_a_months_fifth_tuesday_the_way_begins_to_bring_half_as_many_coins_again()
    {
        ComeBackOn(new(2026, 3, 30), hour: 24);
        // The first round runs on Monday at 23:59 and brings 200. The two minutes passed at its
        // end lead into Tuesday 31 March, so the same spawn brings 200 + 100 = 300.
        foreach (int coins in (int[])[200, 300])
        {
            // Without this reset the second round would add its coins to those of the first.
            AdManager.Instance.EachRunMoney = 0;
            CoinEffectsManager.Instance.SpawnCurrency(100, default, "crate", isFromAnimal: false);
            Frames(60);
            Assert.Equal(coins, AdManager.Instance.EachRunMoney);
            Pass(TimeSpan.FromMinutes(2));
        }
    }

    [Fact]
    public void A_quarter_off_a_cruise_of_4000_seconds_leaves_3000()
    {
        EnterTheZoo();
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.CruiseDurationArray, "4000,4000,4000,4000,4000,4000");
        BeginAnew();
        Assert.Equal(4000, ZooManager.Instance.GetCruiseLength());
        // 25 percent of 4000 is 1000, which leaves 3000. The end time is written without minutes,
        // so it lies between one and two hours ahead, and passing three hours is surely beyond it.
        WeeklyEventManager.Instance.Load(Json.Fill<WeeklyOnlineData>(
            $$"""{ "open": "on", "buff_id": 10003, "percentage": 25, "start_time": "20251231", "end_time": "{{Time.Calendar.AddHours(2):yyyyMMddHH}}" }"""));
        Assert.Equal(3000, ZooManager.Instance.GetCruiseLength());
        Pass(TimeSpan.FromHours(3));
        Assert.Equal(4000, ZooManager.Instance.GetCruiseLength());
    }

    [Fact]
    public void On_a_months_second_friday_play_leads_to_the_choice_of_a_boost_from_six_on()
    {
        EnterTheZoo("late");
        AnswerGreetings();
        Pass(new DateTime(2026, 1, 9, 17, 59, 0) - Time.Calendar);
        Assert.False(OnlineParameter.GetBoostEventSwitch());
        Pass(TimeSpan.FromMinutes(2));
        Frames(5);
        UIController.Instance.zoo!.StartGame();
        Frames(5);
        Assert.NotNull(Scene.First<BoostMainUI>());
        Pass(TimeSpan.FromDays(3));
        Assert.False(OnlineParameter.GetBoostEventSwitch());
        NothingWentWrong();
    }
}
