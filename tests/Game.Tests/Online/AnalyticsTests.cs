/*
 * Compares the reports that reach the publisher with what the game posted, counted or rewarded.
 * Events get there over the bus, where CustomAnalytic must already listen, by a direct CustomEvent
 * call, or through CustomAnalyticUtils, which first turns amounts into steps. Each test acts first
 * and then reads Reported(), whose lines are the event name followed by its properties as JSON.
 */
using Game.Tests.PublisherSdk;

namespace Game.Tests.Online;

public class AnalyticsTests : SdkGame
{
    /// <summary>
    /// For the guide the second text becomes the label, for hats and trader animals the value. A
    /// missing text and an empty one differ: a hat with null reports "1", with "" an empty value.
    /// </summary>
    [Theory]
    [InlineData(nameof(OstrixEventKey.CUSTOM_GUIDE_ANALYTIC), null, "default", "1")]
    [InlineData(nameof(OstrixEventKey.CUSTOM_GUIDE_ANALYTIC), "Main", "Main", "1")]
    [InlineData(nameof(OstrixEventKey.CUSTOM_HAT_ANALYTIC), null, "default", "1")]
    [InlineData(nameof(OstrixEventKey.CUSTOM_HAT_ANALYTIC), "", "default", "")]
    [InlineData(nameof(OstrixEventKey.CUSTOM_TRADER_ANIMAL_ANALYTIC), "zebra1", "default", "zebra1")]
    [InlineData(nameof(OstrixEventKey.CUSTOM_TRADER_ANIMAL_ANALYTIC), null, "default", "Data Error !")]
    public void What_is_posted_on_the_bus_is_reported(string key, string? second, string label, string value)
    {
        Scene.Add<CustomAnalytic>("analytics");
        OstrixEventManager.Instance.PostNotify(key, new OstrixAny<string>("Event", second is null ? null : new OstrixAny<string>(second)));
        Assert.Equal([$$"""Event {"{{label}}":"{{value}}"}"""], Reported());
    }

    [Fact]
    public void An_event_without_properties_gets_one()
    {
        // An empty dictionary is filled with "1":"1", while an empty name or null properties
        // report nothing, so one line is left of three calls.
        CustomAnalytic.CustomEvent("x", new Dictionary<string, string>());
        CustomAnalytic.CustomEvent("", "label", "value");
        CustomAnalytic.CustomEvent("y", null);
        Assert.Equal(["""x {"1":"1"}"""], Reported());
    }

    [Theory]
    [InlineData(LuckyGiftController.Source, "gacha"), InlineData(DailyGiftManager.Film, "video_reward"),
        InlineData("Shop", "other"), InlineData("currency_get_type_level_up", "level_up")]
    public void Reports_tell_by_which_way_badges_came(string source, string way)
    {
        EnterTheZoo("late");
        RewardManager.Instance.HandleRewards(source, RewardManager.Instance.GetRewards("badgex7"), null);
        Assert.Contains($$"""currency_get {"currency_get_type_{{way}}":"7"}""", Reported());
    }

    [Fact]
    public void Coins_are_reported_in_steps()
    {
        var utils = new CustomAnalyticUtils();
        // A step is named by its upper end, which belongs to the next one: 499 gives "500" and 500
        // gives "520". Missions differ at the bottom, where 50 still gives "50".
        Assert.Equal(["0", "5", "500", "520", "8000", "over 8000"], new[] { -1, 0, 499, 500, 7999, 8000 }.Select(utils.getRunIncomeGameCoinsValue));
        Assert.Equal(["4000", "4100", "30000", "over 30000"], new[] { 3999, 4000, 29999, 30000 }.Select(utils.getOpenBusinessIncomAnalyticValue));
        Assert.Equal(["0", "50", "50", "2500", "over 2500"], new[] { 0, 1, 50, 2499, 2500 }.Select(utils.getMissionIncomeGameCoinsValue));
    }

    [Fact]
    public void Cruises_are_reported_until_the_sixtieth()
    {
        Scene.Add<CustomAnalytic>("analytics");
        var utils = new CustomAnalyticUtils();
        for (int cruise = 0; cruise < 62; cruise++)
        {
            utils.addIncomeBetweenOpenBusiness(120);
            utils.submitCoinsBetweenOpenBusiness();
        }
        string[] reports = Reported();
        Assert.Equal(60, reports.Length);
        // The slice holds the twentieth and the twenty-first report. The event name changes
        // between them, the property counts cruises from zero, and the same 120 coins fall into
        // "150" in one group and "100" in the other.
        Assert.Equal(["""Income_All_20 {"19":"150"}""", """Income_All_40 {"20":"100"}"""], reports[19..21]);
    }

    [Fact]
    public void Who_comes_back_the_next_day_is_reported_once()
    {
        Come();
        Restart(daysLater: 1);
        Come();
        Restart(daysLater: 1);
        Come();
        // The third start is again a day later, so the note that the return was reported has to
        // outlive a restart.
        Assert.Equal(["""day_remain_next {"default":"1"}"""], Reported("acquisition"));

        static void Come()
        {
            Scene.Add<EventTimer>("clock");
            Scene.Add<ZooManager>("zoo");
            Scene.Add<CustomAnalyticUtils>("utils");
            Frames(2);
        }
    }
}
