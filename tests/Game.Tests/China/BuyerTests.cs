namespace Game.Tests.China;

/// <summary>A bot that has just finished the first lesson.</summary>
public class BuyerTests : ChinaGame
{
    const int Minute = 3600;

    [Fact]
    public void On_a_day_without_films_the_bot_buys_what_they_would_bring()
    {
        Enter(start: "zoo");
        Publisher.Rules.PlayMoneyAMonth = 200;
        // Offers don't begin before the first missions, which guide the player.
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        missions.missionCount.Value = 50;
        Bot.Start(2);
        string[] wanted = ["iap_revive", "iap_double_coin", "iap_replace_mission"];
        for (int minute = 0; minute < 60 && wanted.Except(Publisher.Store.Orders.Select(static order => order.ProductId)).Any(); minute++)
        {
            // The player can buy another mission after he has had the same three for some rides. The bot seldom needs so long for them.
            while (MissionManager.Instance.AdSuccessNewMission(isAdTrigger: false)) { }
            missions.runsSinceLastNewMission.Value = 9;
            Frames(Minute);
        }
        Assert.Empty(wanted.Except(Publisher.Store.Orders.Select(static order => order.ProductId)));
        Assert.All(Publisher.Store.Orders, static order => Assert.NotNull(order.Delivered));
        NothingWentWrong();
    }

    [Fact]
    public void With_films_nobody_sees_a_price_in_their_place()
    {
        Enter(start: "zoo");
        Publisher.Rules.FilmsADay = 1000;
        OfferVideos();
        Bot.Start(1);
        for (int frame = 0; frame < 8 * Minute; frame++)
        {
            Loop.Frame();
            Assert.False(Scene.First<ChinaChannelPanelRevive>() is { Object.Shown: true }
                || Scene.First<DoubleCoinPanel>() is { Object.Shown: true } || Scene.First<ReplaceMissionInfoView>() is { Object.Shown: true });
        }
    }
}
