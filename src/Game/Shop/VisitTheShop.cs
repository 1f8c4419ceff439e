namespace Trovano;

/// <summary>The bot buys a handful of coins while its purse of play money is full, and takes the film that the shop offers on the way out.</summary>
sealed class VisitTheShop : Errand
{
    /// <summary>The part of the month's play money that must be left. A single purchase brings the purse below it.</summary>
    const double FullPurse = 0.9;

    /// <summary>The bot first runs some cruises in its own zoo, as a player would.</summary>
    const int CruisesBefore = 3;

    public override int Urgency => 45;

    public override bool IsDue => ZooManager.Instance.cruiseCount.Value >= CruisesBefore && GM.Instance.gameState == GameState.Zoo
        && (PublisherLink.Publisher.Store.MoneyLeft > FullPurse * PublisherLink.Publisher.Rules.PlayMoneyAMonth || ShopManager.Instance.IsGiftOpen);

    public override Wish[] Way =>
    [
        new("FreeGift/Watch", 70), new("Pay", 70), new("iap_few_coins/Buy", 50), new("shopCoins", 40), new("bar_bot/Shop", 20),
    ];
}
