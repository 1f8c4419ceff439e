using Publisher;

namespace Game.Tests.PublisherSdk;

public class PurchaseTests : SdkGame
{
    [Fact]
    public void The_player_pays_on_the_screen_that_says_it_is_a_test()
    {
        StartSdk();
        OstrixPackage.Purchase("iap_few_coins");
        Frames(2);
        var screen = PublisherScreens.Instance.Object.Find("Canvas/Purchase/Panel")!;
        Assert.Equal("Test purchase, no money moves", screen.Find("Notice/Text")!.Get<Text>()!.Value);

        screen.Find("Pay")!.Get<Button>()!.Click.Invoke();
        Frames(10);
        Assert.Null(Publisher.Windows.Top);
        Assert.Equal("iap_few_coins", Assert.Single(Publisher.Store.Orders).ProductId);
    }
}
