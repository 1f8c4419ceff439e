namespace Trovano;

/// <summary>Hands out what events sell in the store. Its answer may come when the event is over: what was paid for is given all the same.</summary>
static class EventPurchases
{
    static SpecialEventManager Events => SpecialEventManager.Instance;

    /// <summary>A festival may fill the packs in its own way.</summary>
    public static IReadOnlyList<RewardInfo> GoodsOf(string productId)
    {
        SpecialEventGiftData? pack = null;
        Events.FindEvent(special => (pack = (special.GiftCtr as SpecialEventExchangeGiftCtr)?.FindGift(productId)) is not null, "", ignoreLock: true);
        return (pack ?? UsualPack(productId))?.Rewards ?? [];
    }

    static SpecialEventGiftData? UsualPack(string productId) => SpecialEventExchangeGiftCtr.GiftsOf("").Find(gift => gift.purchase == productId);

    /// <summary>Tokens that no festival takes any more come as coins.</summary>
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

    /// <summary>Of a pass that is over, what the player had reached on its golden side; if that is nothing, the next pass is golden.</summary>
    public static bool GivePass(string productId, string source)
    {
        if (Events.FindEvent(special => special is SpecialEventBattlePass { IsSpent: false } pass && pass.data.Product == productId && !pass.data.IsPurchased, "", ignoreLock: true))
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
