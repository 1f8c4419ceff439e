using Publisher;

namespace Trovano;

/// <summary>On a day without films the bot buys what they would bring, until half of its play money is spent.</summary>
sealed class PayForLackOfFilms : Errand
{
    static Store Store => PublisherLink.Publisher.Store;

    /// <summary>How many times the bot has bought each product.</summary>
    [Reported]
    static Tally Bought
    {
        get
        {
            var bought = new Tally();
            foreach (var order in Store.Orders) bought.Add(order.ProductId);
            return bought;
        }
    }

    static readonly (string Product, string Button, Func<bool> IsOffered)[] wares =
    [
        ("iap_revive", "PaidRevive", IsSeen<ChinaChannelPanelRevive>),
        ("iap_double_coin", "DoubleCoins/Buy", static () => IsSeen<DoubleCoinPanel>() && !AdToIAP_DoubleCoins.Instance.IsDoubleTime),
        ("iap_replace_mission", "Paid/Buy", static () => IsSeen<ReplaceMissionInfoView>() && AdToIAP_ReplaceMission.Instance.ReplaceCount == 0),
    ];

    public override int Urgency => 70;

    public override bool IsDue =>
        GM.Instance.gameState != GameState.Zoo && Store.MoneyLeft * 2 > PublisherLink.Publisher.Rules.PlayMoneyAMonth && Wanted != default;

    /// <summary>The next product to buy. The bot buys all of them equally often.</summary>
    static (string Product, string Button, Func<bool>) Wanted =>
        Array.Find(wares, static ware => ware.IsOffered() && Store.Orders.Count(order => order.ProductId == ware.Product) * wares.Length <= Store.Orders.Count);

    static bool IsSeen<T>() where T : Component => Scene.First<T>() is { Object.Shown: true };

    public override Wish[] Way => [new("Pay", 90), new(Wanted.Button, 70)];
}
