namespace Trovano;

/// <summary>
/// Hands out what events sell in the store. The store may only answer when the event is over, and the player
/// still gets what he has paid for.
/// </summary>
static class EventPurchases
{
    static SpecialEventManager Events => SpecialEventManager.Instance;

    /// <summary>What is in the pack. A festival may have filled it in its own way.</summary>
    public static IReadOnlyList<RewardInfo> GoodsOf(string productId)
    {
        SpecialEventGiftData? pack = null;
        Events.FindEvent(special => (pack = (special.GiftCtr as SpecialEventExchangeGiftCtr)?.FindGift(productId)) is not null, "", ignoreLock: true);
        return (pack ?? UsualPack(productId))?.Rewards ?? [];
    }

    static SpecialEventGiftData? UsualPack(string productId) => SpecialEventExchangeGiftCtr.GiftsOf("").Find(gift => gift.purchase == productId);

    /// <summary>Gives what is in the pack. If there is no festival for its tokens any more, they come as coins.</summary>
    public static bool GivePack(string productId, string source)
    {
        if (Events.FindEvent(special => special.GiftCtr is SpecialEventExchangeGiftCtr shop && shop.FindGift(productId) is not null, "", ignoreLock: true))
        {
            Events.OnPurchaseCallback(productId, source);
            return true;
        }
        if (UsualPack(productId) is not { } pack) return false;
        RewardManager.Instance.HandleRewards(source, pack.Rewards, null);
        return true;
    }

    /// <summary>If the pass is over, the player gets what he had reached on its golden side. If that is nothing, his next pass is golden.</summary>
    public static bool GivePass(string productId, string source)
    {
        if (Events.FindEvent(special => special is SpecialEventBattlePass { IsSpent: false } pass && pass.data.Product == productId && !pass.data.IsPurchased,
            "", ignoreLock: true))
        {
            Events.OnPurchaseCallback(productId, source);
            return true;
        }
        var last = OldPasses.LastOf(productId);
        if (last is null or { IsPurchased: true } or { Reached: 0 })
        {
            OldPasses.OweGolden();
            return true;
        }
        last.IsPurchased = true;
        RewardManager.Instance.HandleRewards(source, last.Take(true, last.Rungs, new Dictionary<int, string>()), null);
        return true;
    }
}
