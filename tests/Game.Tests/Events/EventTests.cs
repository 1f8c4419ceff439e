namespace Game.Tests.Events;

public class EventTests : FestivalGame
{
    [Fact]
    public void Tokens_are_spent_to_the_last_and_never_beyond()
    {
        EnterTheZoo();
        Load(Record("Halloween2026", EventType.Halloween));
        Festival.EarnTokens(10);
        Assert.False(Festival.SpendTokens(11));
        Assert.Equal(10, Festival.tokensCollected.Value);
        Assert.Equal(Texts.Get("halloween2NotEnoughTokensPopup"), Scene.First<UIToast>()!.toast.Value);
        PlayUntil(static () => Scene.First<UIToast>() is null or { Object.Shown: false }, atMost: 1.6f);
        Assert.True(Festival.SpendTokens(10));
        Assert.Equal(0, Festival.tokensCollected.Value);
    }

    [Theory]
    [InlineData(0, 0), InlineData(99, 99), InlineData(100, 100), InlineData(101, 101), InlineData(110, 101), InlineData(111, 102), InlineData(499, 140), InlineData(10_000, 500)]
    public void Many_tokens_are_reported_in_tens(int tokens, int reported) => Assert.Equal(reported, new SpecialEventBase().GetAnalyticValue(tokens));

    [Fact]
    public void Without_a_name_everybody_means_the_festival_or_the_event_on_whose_map_he_rides()
    {
        EnterTheZoo();
        Load(Pass("CommonBP202601"), Pass("CommonBP202602"), Record("Halloween2026", EventType.Halloween), Record("CNY2026", EventType.CNY));
        Events.eventConfigs.Clear();
        Assert.Equal("Halloween2026", Events.GetActiveEvent("", true)!.eventId);
        Events.PushCurrentId("CNY2026");
        Assert.Equal("CNY2026", Events.GetActiveEvent("", true)!.eventId);
        Events.PopCurrentId();
        Assert.Equal(("Halloween2026", null), (Events.GetActiveEvent("Hallo", false)?.eventId, Events.GetActiveEvent("Hallo", true)));
    }

    [Fact]
    public void Only_the_first_pass_of_a_month_is_made_even_if_it_is_closed()
    {
        EnterTheZoo();
        CheatOptions.Current.ForceCommonBP = true;
        Load(Pass("CommonBP202601", open: "off"), Pass("CommonBP202602"));
        Assert.Empty(Events.events);
        Load(Pass("CommonBP202602"), Pass("CommonBP202601", open: "off"));
        Assert.Equal("CommonBP202602", Assert.Single(Events.events).eventId);
        CheatOptions.Current.ForceCommonBP = false;
        Load(Pass("CommonBP202602"));
        Assert.Equal(NewPlayerBPOnlineData.Id, Assert.Single(Events.events).eventId);
    }
}
