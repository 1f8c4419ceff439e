namespace Trovano;

/// <summary>With a full purse of play money the bot buys a handful of coins, and takes the film that the shop offers on the way out.</summary>
sealed class VisitTheShop : Errand
{
    /// <summary>Of the month's play money: one purchase, and it is below.</summary>
    const double FullPurse = 0.9;

    /// <summary>A player looks round his own zoo first.</summary>
    const int CruisesBefore = 3;

    public override int Urgency => 45;

    public override bool IsDue => ZooManager.Instance.cruiseCount.Value >= CruisesBefore && GM.Instance.gameState == GameState.Zoo
        && (PublisherLink.Publisher.Store.MoneyLeft > FullPurse * PublisherLink.Publisher.Rules.PlayMoneyAMonth || ShopManager.Instance.IsGiftOpen);

    public override Wish[] Way =>
    [
        new("FreeGift/Watch", 70), new("Pay", 70), new("iap_few_coins/Buy", 50), new("shopCoins", 40), new("bar_bot/Shop", 20),
    ];
}
