/*
 * Buys with play money through real input: a touch on the pay button must place one order, and the
 * back key must close the window without one.
 */
using Publisher;

namespace Game.Tests.PublisherSdk;

public class PurchaseTests : SdkGame
{
    [Fact]
    public void The_player_pays_on_a_screen_that_says_it_is_a_test()
    {
        StartSdk();
        UIEvents.HearWhile(static () => false);
        OstrixPackage.Purchase("iap_few_coins");
        Frames(40);
        var screen = PublisherScreens.Instance.Object.Find("Canvas/Purchase/Panel")!;
        Assert.Equal("Paid with play money", screen.Find("Notice/Text")!.Get<Text>()!.Value);

        // A position on the screen, tied to the layout of the panel: if the button moves, the
        // touch misses it.
        Vector2 payButton = new(360, 456);
        foreach (bool down in (bool[])[true, false])
        {
            Input.Feed(0, payButton, down);
            Frames(2);
        }
        Frames(10);
        Assert.Null(Publisher.Windows.Top);
        Assert.Equal("iap_few_coins", Assert.Single(Publisher.Store.Orders).ProductId);
        Assert.False(UIEvents.Urgent);
    }

    [Fact]
    public void The_back_key_belongs_to_the_window_in_front()
    {
        StartSdk();
        OstrixPackage.Purchase("iap_few_coins");
        Frames(2);
        Input.Feed(Key.Escape, down: true);
        Frames(1);
        // The window uses the key up, so the game behind it does not see it as pressed.
        Assert.False(Input.BackPressed);
        Assert.Null(Publisher.Windows.Top);
        Assert.Empty(Publisher.Store.Orders);
    }
}
