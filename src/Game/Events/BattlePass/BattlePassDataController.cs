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

    /// <summary>Stars beyond the last rung, which can be exchanged for coins.</summary>
    public CloudCurrencyInt currentExp_Exchange { get; private set; } = null!;

    OnlineSpecialEventData Record => specialEvent.onlineData;
    bool IsFirst => specialEvent is SpecialEventNewPlayerBP;

    public string Product => IsFirst ? FirstPassProduct : MonthsPassProduct;

    public bool IsPurchased => progress.IsPurchased;

    /// <summary>Whether the player has seen what this pass brings.</summary>
    public bool IsIntroduced { get => showTime.Value > 0; set => showTime.Value = value ? EventTimer.Instance.GetCurrTime() : 0; }

    public override void Init(SpecialEventBase owner)
    {
        base.Init(owner);
        // A pass sells nothing but its golden side.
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

    /// <summary>True when no more stars count today. Then no stars lie on the track either.</summary>
    public bool IsLimit() => daily[CountedToday] >= DailyLimit || IsFirst && progress.Reached == progress.Rungs;

    /// <summary>Does not save, because this happens during a ride: its end saves the stars together with the coins.</summary>
    /// <returns>How many of the stars counted.</returns>
    public int EarnTokenExp(int value, bool useLimit)
    {
        int counted = useLimit ? Math.Min(value, DailyLimit - daily[CountedToday]) : value;
        if (counted <= 0) return 0;
        if (useLimit) daily[CountedToday] += counted;
        int before = progress.Reached, beyond = progress.Climb(counted);
        if (!IsFirst) currentExp_Exchange.Value += beyond;
        // In the zoo, stars come from films and gifts: nobody has collected them.
        if (GM.Instance.gameState == GameState.Game) Deeds.FoundStars(counted);
        if (progress.Reached == before) return counted;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.BATTLEPASS_LEVEL_UPDATE);
        if (IsFirst) Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_LEVEL, (SwrvePreloadValue.DEFAULT_LABEL, progress.Reached));
        else Report.Event(Names.EVENT_BATTLEPASS, (Names.PK_BATTLEPASS_LEVEL, progress.Reached));
        return counted;
    }

    public override int FilmsLeft => Math.Max(0, Record.adCount - daily[FilmsToday]);

    /// <summary>These stars don't count towards the limit of the day.</summary>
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

    /// <summary>All gifts of one side, from the first rung on.</summary>
    public List<RewardInfo> AllGifts(bool golden) =>
        [
            .. Enumerable.Range(1, progress.Rungs)
                .Select(rung => progress.RewardAt(rung, golden, golden ? Record.levelDataPayDic : Record.levelDataFreeDic)).OfType<RewardInfo>()
        ];

    /// <summary>The first gift of each kind on the golden side, with the rung on which it waits. This shows what the golden side is like.</summary>
    public List<(int Rung, RewardInfo Gift)> GoldenSteps(int most) =>
        [.. AllGifts(golden: true).Select(static (gift, place) => (place + 1, gift)).DistinctBy(static step => step.gift.Type).Take(most)];

    /// <summary>Gives all gifts of one side that the player has reached, up to this rung, in one save.</summary>
    public void Take(bool golden, int rung) => Give(progress.Take(golden, rung, golden ? Record.levelDataPayDic : Record.levelDataFreeDic), golden);

    /// <summary>Gives all gifts that the player has reached, on both sides, and shows them together.</summary>
    public void TakeAll() =>
        Give(
            [.. progress.Take(false, progress.Rungs, Record.levelDataFreeDic), .. progress.Take(true, progress.Rungs, Record.levelDataPayDic)],
            golden: IsPurchased);

    void Give(List<RewardInfo> gifts, bool golden)
    {
        if (gifts.Count == 0) return;
        RewardManager.Instance.HandleRewards(GiftSource, gifts, null);
        FinishTheFirst();
        if (IsFirst)
            Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_REWARD_GET, (ThinkingDataNewPlayerBPConstants.PK_TRACK, golden
                ? ThinkingDataNewPlayerBPConstants.PV_TRACK_PAID : ThinkingDataNewPlayerBPConstants.PV_TRACK_FREE));
        else Report.Event(Names.EVENT_BATTLEPASS, (Names.PK_BATTLEPASS_REWARD, progress.Taken(golden)));
    }

    /// <summary>When nothing is left on the first pass, it ends and makes room for the pass of the month.</summary>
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

    /// <summary>The ids of all rewards that the player has earned and not taken. He gets them when the pass ends.</summary>
    public IEnumerable<string> Unfetched()
    {
        foreach (string gift in progress.Unfetched(Record.levelDataFreeDic, Record.levelDataPayDic)) yield return gift;
        for (int stars = currentExp_Exchange.Value; stars >= StarsForTheSurplus; stars -= StarsForTheSurplus) yield return SurplusReward;
    }

    /// <summary>Called when all these rewards have been paid out.</summary>
    public void CountAsPaid()
    {
        progress.CountAsPaid();
        currentExp_Exchange.Value = 0;
    }

    // The golden side

    public override void OnPurchaseCallback(string productId, string sourceType)
    {
        if (productId != Product || IsPurchased) return;
        // Whoever has paid for it needs no introduction, which would tell him that it is golden because of an earlier one.
        progress.IsPurchased = IsIntroduced = true;
        Cloud.Provider.Storage.Save();
        bool inShop = UIController.Instance.shopUI.Live is { Object.On: true };
        if (IsFirst)
            Report.Event(ThinkingDataNewPlayerBPConstants.EVENT_BUY, (ThinkingDataNewPlayerBPConstants.PK_SOURCE, inShop
                ? ThinkingDataNewPlayerBPConstants.PV_SOURCE_SHOP_UI
                : ThinkingDataNewPlayerBPConstants.PV_SOURCE_BP_UI));
        else Report.Event(Names.EVENT_BATTLEPASS, (Names.PK_BATTLEPASS_BUY, progress.Reached));
        if (!inShop) return;
        // What the player has bought waits on the pass, so the pass opens.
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
