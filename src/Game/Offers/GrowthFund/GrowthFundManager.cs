namespace Trovano;

/// <summary>Bought once, it pays on many levels of the ship, also on those that were reached before.</summary>
public sealed class GrowthFundManager : Singleton<GrowthFundManager>
{
    /// <summary>Before that, a player has no idea of what a level is worth.</summary>
    const int FirstLevel = 9;
    const string Source = "growthfund";

    readonly CloudBool isPurchased = new("GrowthFund_isPurchased", false, PersistenceType.HighestAndLatest);
    readonly GameWindow window = new("GrowthFundUI");

    public GrowthFundItemData[] levelDatas { get; private set; } = [];
    public bool IsPurchased => isPurchased.Value;

    static ZooAirshipUpgradeManager Ships => ZooAirshipUpgradeManager.Instance;
    static int Reached => Ships.GetRegularAirshipLevel() + 1;

    public override void OnCreate()
    {
        levelDatas = GrowthFundItemData.LoadConfig();
        HomeButtons.Add(new("GrowthFund", HomePlace.HubYou, 3, "sprout")
        {
            Activity = ActivityType.GrowthFund, Shown = () => IsEnabled() && Ships.GetRegularAirshipLevel() >= FirstLevel, ToTake = () => ToTake, Version = static () => "1", Click = ShowMainUI,
        });
    }

    /// <summary>Whoever is offered nothing else keeps what he has paid for.</summary>
    public bool IsEnabled() => !IsGetAllReward() && (IsPurchased || !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds));

    /// <summary>As the ship's map calls it: "Outback 3".</summary>
    public static string StopOf(GrowthFundItemData rung) => Ships.GetUpgradeController(ZooAirshipType.REGULAR)?.NameOf(rung.level - 1) ?? "";

    public bool IsReached(GrowthFundItemData rung) => Reached >= rung.level;
    public bool IsClaimable(GrowthFundItemData rung) => IsPurchased && IsReached(rung) && !rung.IsGet;
    public bool HasReward() => ToTake > 0;

    /// <summary>Some of what is ready needs no choice.</summary>
    public bool HasGifts => Array.Exists(levelDatas, rung => IsClaimable(rung) && !rung.IsMapTrial);

    int ToTake
    {
        get
        {
            int count = 0;
            foreach (var rung in levelDatas)
                if (IsClaimable(rung)) count++;
            return count;
        }
    }

    /// <summary>Only then has the fund nothing more to bring.</summary>
    public bool IsGetAllReward()
    {
        if (!IsPurchased || Ships.GetUpgradeController(ZooAirshipType.REGULAR)?.IsAtMaxUpgrade() != true) return false;
        foreach (var rung in levelDatas)
            if (!rung.IsGet) return false;
        return true;
    }

    public bool Purchased()
    {
        isPurchased.Value = true;
        Cloud.Provider.Storage.Save();
        ShowMainUI();
        return true;
    }

    public void ShowMainUI() => window.Open<GrowthFundRootUI>()?.RefreshView();
    public void HideMainUI() => window.Close();

    /// <summary>All that need no choice, as one gift.</summary>
    public void TakeAll()
    {
        var rungs = Array.FindAll(levelDatas, rung => IsClaimable(rung) && !rung.IsMapTrial);
        foreach (var rung in rungs) rung.Get(rung.rewardid.Contains("try", StringComparison.Ordinal) ? "_b" : "");
        RewardManager.Instance.HandleRewards(Source, PackGoods.Named(rungs.Select(static rung => rung.rewardid)), null);
    }

    public void Take(GrowthFundItemData rung)
    {
        if (!IsClaimable(rung)) return;
        rung.Get(rung.rewardid.Contains("try", StringComparison.Ordinal) ? "_b" : "");
        RewardManager.Instance.HandleRewards(Source, PackGoods.Named([rung.rewardid]), null);
    }

    /// <summary>The player has chosen a world to try for three days.</summary>
    public void SelectTryMap(GrowthFundItemData rung, Area area)
    {
        if (!IsClaimable(rung) || RewardManager.Instance.GetReward($"try_3_{area}") is not { } reward) return;
        rung.Get($"_{area}");
        HideMainUI();
        RewardManager.Instance.HandleRewards(Source, [reward], null);
    }
}
