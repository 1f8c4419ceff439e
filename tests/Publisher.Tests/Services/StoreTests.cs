/*
 * Drives the store through a simulated computer, from opening a purchase window to the answers the
 * game hears. A purchase ends by a button in its window, and a paid order stays outstanding over
 * restarts until the game has it delivered. The other tests move the clock to check that
 * recommendations take turns and that the monthly play money runs out and returns.
 */
namespace Publisher.Tests.Services;

public class StoreTests
{
    const string Coins = "iap_pile_coins";

    [Theory]
    [InlineData("pay", 1, true), InlineData("cancel", 2, false), InlineData("fail", 0, false)]
    public void A_purchase_ends_as_the_player_says(string button, int code, bool paid)
    {
        using var computer = new Computer();
        computer.Publisher.Store.Purchase(Coins, "", computer.Game);
        // The button is pressed inside Answer, so the result returned is the one which that press
        // caused.
        var answer = computer.Answer(_ => Press(computer.Window<PurchaseWindow>(), button));

        Assert.Equal((2001, code, Coins), ((int)answer["resulType"]!, (int)answer["code"]!, (string)answer["uniformProductId"]!));
        // An order id is present in all three endings, but it is empty unless the player paid.
        Assert.Equal(paid, answer["orderId"]!.ToString().Length > 0);
        Assert.Null(computer.Publisher.Windows.Top);
    }

    [Fact]
    public void What_was_paid_comes_again_at_every_start_until_it_is_delivered()
    {
        using var computer = new Computer();
        computer.Publisher.Store.Purchase(Coins, "", computer.Game);
        computer.Window<PurchaseWindow>().Pay();

        for (int start = 0; start < 2; start++)
        {
            computer.Restart();
            computer.Publisher.Store.RequestProducts(computer.Game);
            computer.Pass(1);
            // The product list (2003) comes first, then the unpaid-out order as a purchase (2001).
            // The second round shows that announcing an order does not settle it.
            Assert.Equal(["2003", "2001"], computer.Heard.Select(answer => answer["resulType"]!.ToString()));
        }
        computer.Publisher.Store.Deliver([computer.Heard[1]["orderId"]!.ToString()], computer.Game);

        computer.Restart();
        Assert.Equal(2003, (int)computer.Answer(publisher => publisher.Store.RequestProducts(computer.Game))["resulType"]!);
    }

    /// <summary>Products take turns. Those that are hidden, because the player owns them, are left out, and a restart changes nothing.</summary>
    [Fact]
    public void The_store_recommends_a_product_every_thirty_days()
    {
        using var computer = new Computer(static rules => (rules.Promotions, rules.PromotionsFromDay) = ([Coins, "iap_cash_cow", "iap_goldfish"], 20));
        string[] told = new string[4];
        for (int i = 0; i < told.Length; i++)
        {
            computer.Heard.Clear();
            // Two asks fifteen days apart make one round of thirty days. The second must add
            // nothing, or the joined text would hold two ids.
            for (int time = 0; time < 2; time++)
            {
                computer.Publisher.Store.Promotions.Ask(computer.Game);
                computer.Pass(1);
                computer.Publisher.Store.Promotions.Close();
                computer.Wait(computer.Publisher.Now.AddDays(15));
            }
            told[i] = string.Join(' ', computer.Heard.Select(static answer => answer["productId"]));
            computer.Publisher.Store.Promotions.Show("iap_cash_cow", visible: false);
            computer.Restart();
        }
        // Round one asks on days 0 and 15, before day 20, so it stays empty. Days 30, 60 and 90
        // each bring one product, and the hidden cash cow loses its turn to the goldfish before
        // the list starts over.
        Assert.Equal(["", Coins, "iap_goldfish", Coins], told);
    }

    [Fact]
    public void The_play_money_of_a_month_is_soon_spent_and_comes_again()
    {
        using var computer = new Computer();
        var store = computer.Publisher.Store;
        double before = store.MoneyLeft;
        // Both windows were opened while there was money for either of them.
        for (int i = 0; i < 2; i++) store.Purchase("iap_mountain_coins", "", computer.Game);
        // The money is checked again on paying, not just on opening, so the second payment makes
        // no order.
        for (int i = 0; i < 2; i++) computer.Window<PurchaseWindow>().Pay();
        Assert.Single(store.Orders);
        Assert.Equal(before - store.Orders[0].Price, store.MoneyLeft, precision: 2);

        store.Purchase("iap_mountain_coins", "", computer.Game);
        var counter = computer.Window<PurchaseWindow>();
        counter.Pay();
        // A payment that the money does not cover leaves the window open, and it has to be
        // cancelled.
        Assert.Equal((false, true, 1), (counter.CanPay, counter.IsOpen, store.Orders.Count));
        counter.Cancel();

        // No month is longer than 31 days, so the next one has surely begun.
        computer.Pass(TimeSpan.FromDays(31).TotalSeconds);
        Assert.Equal(before, store.MoneyLeft);
    }

    static void Press(PurchaseWindow window, string button)
    {
        if (button == "pay") window.Pay();
        else if (button == "cancel") window.Cancel();
        else window.Fail();
    }
}
