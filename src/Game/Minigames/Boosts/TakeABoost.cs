namespace Trovano;

/// <summary>On a weekend of boosts the bot rides with one, and buys it if it has plenty of coins.</summary>
sealed class TakeABoost : Errand
{
    const int Rich = 8;

    static BoostEventManager? Boosts => BoostEventManager.Existing;

    public override int Urgency => 1;

    public override bool IsDue =>
        GM.Instance.gameState == GameState.Zoo && OnlineParameter.GetBoostEventSwitch() && Boosts is { currentSelectBuffData: null } boosts
        && (boosts.buffListData.Any(static buff => buff.Count > 0) || EconomyManager.Instance.CurrentMoney > Rich * BoostBuff.Price);

    public override Wish[] Way =>
    [
        new("BoostBuyBuffUI/Coins", 95),
        .. Boosts!.buffListData.OrderByDescending(static buff => buff.Count).Take(1).Select(static buff => new Wish("BoostMainUI/" + buff.Row.buffId, 90)),
        new("bar_bot/Play", 20),
    ];
}
