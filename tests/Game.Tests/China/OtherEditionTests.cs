/*
 * Guards the border between the edition for China and the other one. One test starts a Chinese
 * channel and expects no membership notice, and the other enters the usual zoo and expects none of
 * the Chinese buttons, pages or prompts. Both read the shared managers after the game has started.
 */
namespace Game.Tests.China;

public class OtherEditionTests : FreshGame
{
    /// <summary>The edition for China has no memberships.</summary>
    [Fact]
    public void In_China_no_notice_speaks_of_a_membership()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Channel = "XIAOMI", Start = "late", Calendar = FirstDay });
        PlayUntil(static () => Scene.First<ChinaStartMenuConroller>() is not null, atMost: 20);
        Pass(TimeSpan.FromSeconds(200));
        var notices = SubscribeManager.Instance.notificationController;
        // Two long rides and an end-of-game notice are fed in first, so that the null below is an
        // answer given after play and not just an empty start.
        for (int ride = 0; ride < 2; ride++) notices.UpdateEndGameCount(300);
        notices.Notification(SubscribeNotificationType.EndGame);
        Assert.Null(notices.UpdateBarCount(1));
    }

    [Fact]
    public void Outside_China_there_is_not_one_button_more_and_prices_are_in_dollars()
    {
        EnterTheZoo("late");
        Assert.Empty(HomeButtons.All.Select(static button => button.Name).Intersect(["GiftPacks", "WeekGift", "NextStop"]));
        Assert.Null(UIController.Instance.paidRevive);
        Assert.Null(UIController.Instance.shopUI!.ContentOf(ShopUI.PageTarget.Gifts));
        // If the product is missing, the pattern yields the default pair, and the comparison fails
        // with readable values instead of a null reference.
        Assert.Equal((0.99f, "$0.99"), PaymentManager.Instance.GetProductData("iap_offer_daily") is { } deal ? (deal.price, deal.displayPrice) : default);
        Assert.All((AdToIAP_Type[])[AdToIAP_Revive.Instance.AdToIAP_GetType(),
            AdToIAP_DoubleCoins.Instance.AdToIAP_GetType(), AdToIAP_ReplaceMission.Instance.AdToIAP_GetType()],
            static form => Assert.Equal(AdToIAP_Type.Ad, form));
        Assert.False(UnlockMapManager.Instance.CheckShowPrompt());
    }
}
