namespace Game.Tests.Missions;

public sealed class AfterRunTests : MissionGame
{
    static MissionOfferBars Offers => MissionOfferBars.Instance;

    [Theory]
    [InlineData(2, "8 8"), InlineData(1, "8 8 3"), InlineData(0, "8 8 3 2")]
    public void The_free_places_go_to_what_matters_most(int taken, string shown)
    {
        Tracker.missionCount.Value = 9;
        foreach (int priority in (int[])[1, 8, 3, 8, 2]) Offers.ProposeOfferBar(new() { priority = priority, type = OfferBarType.hint });
        Assert.Equal(shown, string.Join(' ', Offers.GetOfferProposals(taken, 4).Select(static offer => offer.priority)));
    }

    [Fact]
    public void What_a_ride_has_completed_is_paid_before_the_player_goes_on()
    {
        var screen = UIController.Instance.missionRewardScreen!;
        screen.Object.On = true;
        UIController.Instance.Run(screen.ShowMissions());
        Frames(2);
        Assert.False(screen.Object.On);

        var slot = Track("7,7,100,0,1");
        slot.OnComplete();
        int purse = EconomyManager.Instance.CurrentMoney, pay = slot.missionInstance!.missionValue;
        screen.Object.On = true;
        UIController.Instance.Run(screen.ShowMissions());
        PlayUntil(() => screen.continueButton.Shown, atMost: 5);
        Assert.Equal(purse + pay, EconomyManager.Instance.CurrentMoney);
        screen.Continue();
        PlayUntil(() => !screen.Object.On, atMost: 2);
        NothingWentWrong();
    }

    /// <summary>By the player's own clock.</summary>
    [Theory]
    [InlineData(23, 2, 8), InlineData(12, 2, 2), InlineData(3, 0, 4)]
    public void Nobody_is_reminded_at_night(int hour, int hoursLater, int comesIn)
    {
        Pass(TimeSpan.FromHours((hour - Time.Calendar.Hour + 24) % 24) - TimeSpan.FromMinutes(Time.Calendar.Minute) - TimeSpan.FromSeconds(Time.Calendar.Second));
        Assert.Equal(comesIn * 3600, PushMessageManager.Instance.FixTime(hoursLater * 3600), 5f);
    }
}
