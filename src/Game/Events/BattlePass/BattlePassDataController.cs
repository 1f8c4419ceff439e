using Names = Trovano.ThinkingDataBattlePassConstants;

namespace Trovano;

/// <summary>The ladder of a pass: stars bring the player up, and each rung holds a gift.</summary>
public sealed class BattlePassDataController : SpecialEventExchangeGiftCtr
{
    public const string FirstPassProduct = "iap_BP_sv", MonthsPassProduct = "iap_BP_common";
    const string GiftSource = "BattlePass", SurplusReward = "rewardcoinx5";
    public const int StarsForTheSurplus = 30;
    const int CountedToday = 0, FilmsToday = 1;

    CloudDailyRecord daily = null!;
    CloudInt exchangeTimes = null!;
    CloudLong showTime = null!;

    public BattlePassProgress progress { get; private set; } = null!;

    /// <summary>Stars beyond the last rung.</summary>
    public CloudCurrencyInt currentExp_Exchange { get; private set; } = null!;

    OnlineSpecialEventData Record => specialEvent.onlineData;
    bool IsFirst => specialEvent is SpecialEventNewPlayerBP;

    public string Product => IsFirst ? FirstPassProduct : MonthsPassProduct;

    public bool IsPurchased => progress.IsPurchased;

    /// <summary>The player has seen what this pass brings.</summary>
    public bool IsIntroduced { get => showTime.Value > 0; set => showTime.Value = value ? EventTimer.Instance.GetCurrTime() : 0; }

    public override void Init(SpecialEventBase owner)
    {
        base.Init(owner);
        // All that a pass sells is its golden side.
        InjectSpecialEventGiftData([]);
        string key = $"BattlePassDataController_{owner.eventId}_";
        progress = new(owner.eventId);
        currentExp_Exchange = new(key + "currentExp_Exchange");
        exchangeTimes = new(key + "exchangeTimes", 0, PersistenceType.HighestAndLatest);
        showTime = new(key + "showTime", 0, PersistenceType.Latest);
        daily = new(key + "daily", [0, 0]);
        OldPasses.Remember(Product, owner.eventId);
        if (!IsPurchased && OldPasses.TakeGolden()) progress.IsPurchased = true;
    }

    // Stars

    public int DailyLimit => IsPurchased ? Record.advancedDailyToken : Record.normalDailyToken;
    public int StarsToday => Math.Min(daily[CountedToday], DailyLimit);

    /// <summary>No more stars count today, so none lie on the track either.</summary>
    public bool IsLimit() => daily[CountedToday] >= DailyLimit || IsFirst && progress.Reached == progress.Rungs;

    /// <summary>Nothing is saved here: stars lie on the track, and the end of the ride keeps them as it does its coins.</summary>
    /// <returns>So many of them counted.</returns>
    public int EarnTokenExp(int value, bool useLimit)
    {
        int counted = useLimit ? Math.Min(value, DailyLimit - daily[CountedToday]) : value;
        if (counted <= 0) return 0;
        if (useLimit) daily[CountedToday] += counted;
        int before = progress.Reached, beyond = progress.Climb(counted);
        if (!IsFirst) currentExp_Exchange.Value += beyond;
        Deeds.FoundStars(counted);
        if (progress.Reached == before) return counted;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.BATTLEPASS_LEVEL_UPDATE);
        if (IsFirst) Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_LEVEL, (SwrvePreloadValue.DEFAULT_LABEL, progress.Reached));
        else Report.Event(Names.EVENT_BATTLEPASS, (Names.PK_BATTLEPASS_LEVEL, progress.Reached));
        return counted;
    }

    public override int FilmsLeft => Math.Max(0, Record.adCount - daily[FilmsToday]);

    /// <summary>Outside the day's limit.</summary>
    public void WatchForStars(Action then)
    {
        if (FilmsLeft > 0) AdManager.Instance.GiveForVideo("battle_pass_video", () =>
        {
            daily[FilmsToday]++;
            EarnTokenExp(Record.adReward, useLimit: false);
            Cloud.Provider.Storage.Save();
            then();
        });
    }

    // Gifts

    /// <summary>Of a whole side, from the first rung on.</summary>
    public List<RewardInfo> AllGifts(bool golden) =>
        [.. Enumerable.Range(1, progress.Rungs).Select(rung => progress.RewardAt(rung, golden, golden ? Record.levelDataPayDic : Record.levelDataFreeDic)).OfType<RewardInfo>()];

    /// <summary>To show what the golden side is like: the first gift of each kind, and on which rung it waits.</summary>
    public List<(int Rung, RewardInfo Gift)> GoldenSteps(int most) =>
        [.. AllGifts(golden: true).Select(static (gift, place) => (place + 1, gift)).DistinctBy(static step => step.gift.Type).Take(most)];

    /// <summary>All reached ones of a side up to this rung, in one save.</summary>
    public void Take(bool golden, int rung) => Give(progress.Take(golden, rung, golden ? Record.levelDataPayDic : Record.levelDataFreeDic), golden);

    /// <summary>Of both sides, and shown together.</summary>
    public void TakeAll() =>
        Give([.. progress.Take(false, progress.Rungs, Record.levelDataFreeDic), .. progress.Take(true, progress.Rungs, Record.levelDataPayDic)], golden: IsPurchased);

    void Give(List<RewardInfo> gifts, bool golden)
    {
        if (gifts.Count == 0) return;
        RewardManager.Instance.HandleRewards(GiftSource, gifts, null);
        FinishTheFirst();
        if (IsFirst) Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_REWARD_GET, (ThinkingDataNewPlayerBPConstants.PK_TRACK, golden ? ThinkingDataNewPlayerBPConstants.PV_TRACK_PAID : ThinkingDataNewPlayerBPConstants.PV_TRACK_FREE));
        else Report.Event(Names.EVENT_BATTLEPASS, (Names.PK_BATTLEPASS_REWARD, progress.Taken(golden)));
    }

    /// <summary>With nothing left on it the first pass makes room for that of the month.</summary>
    void FinishTheFirst()
    {
        if (progress.IsEmpty) (Record as NewPlayerBPOnlineData)?.Finish();
    }

    public bool CanTakeSurplus => currentExp_Exchange.Value >= StarsForTheSurplus && (Record.exchangeCount < 0 || exchangeTimes.Value < Record.exchangeCount);

    public void TakeSurplus()
    {
        if (!CanTakeSurplus) return;
        currentExp_Exchange.Value -= StarsForTheSurplus;
        exchangeTimes.Value++;
        RewardManager.Instance.HandleRewards(GiftSource, RewardManager.Instance.GetRewards(SurplusReward), null);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.BATTLEPASS_EXCHANGE_EVENT_GETREWARD);
    }

    public override int ThingsToTake => Waiting(false) + Waiting(true) + (CanTakeSurplus ? 1 : 0);

    int Waiting(bool golden) => progress.CanTake(golden) ? progress.Reached - progress.Taken(golden) : 0;

    /// <summary>What the player has earned and not fetched, for the end of the pass.</summary>
    public IEnumerable<string> Unfetched()
    {
        foreach (string gift in progress.Unfetched(Record.levelDataFreeDic, Record.levelDataPayDic)) yield return gift;
        for (int stars = currentExp_Exchange.Value; stars >= StarsForTheSurplus; stars -= StarsForTheSurplus) yield return SurplusReward;
    }

    /// <summary>All of that was paid out.</summary>
    public void CountAsPaid()
    {
        progress.CountAsPaid();
        currentExp_Exchange.Value = 0;
    }

    // The golden side

    public override void OnPurchaseCallback(string productId, string sourceType)
    {
        if (productId != Product || IsPurchased) return;
        progress.IsPurchased = true;
        Cloud.Provider.Storage.Save();
        bool inShop = UIController.Instance.shopUI.Live is { Object.On: true };
        if (IsFirst) Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_BUY, (ThinkingDataNewPlayerBPConstants.PK_SOURCE, inShop ? ThinkingDataNewPlayerBPConstants.PV_SOURCE_SHOP_UI : ThinkingDataNewPlayerBPConstants.PV_SOURCE_BP_UI));
        else Report.Event(Names.EVENT_BATTLEPASS, (Names.PK_BATTLEPASS_BUY, progress.Reached));
        if (!inShop) return;
        // What he has bought lies on the pass.
        UIController.Instance.HideShop(UIController.eShopClosedReason.PURCHASE_PACK);
        specialEvent.ShowMenuUI("", 0);
    }

    public void ResetAllData()
    {
        progress.Reset();
        daily.Reset();
        (currentExp_Exchange.Value, exchangeTimes.Value, showTime.Value) = (0, 0, 0);
        Cloud.Provider.Storage.Save();
    }
}
