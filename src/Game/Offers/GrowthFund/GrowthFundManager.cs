namespace Trovano;

/// <summary>The growth fund is bought once, and then pays at many levels of the ship. This includes levels that were reached before.</summary>
public sealed class GrowthFundManager : Singleton<GrowthFundManager>
{
    /// <summary>The fund is offered from this level on. Before it, the player cannot judge what a level is worth.</summary>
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
            Activity = ActivityType.GrowthFund, Shown = () => IsEnabled() && Ships.GetRegularAirshipLevel() >= FirstLevel,
            ToTake = () => ToTake, Version = static () => "1", Click = ShowMainUI,
        });
    }

    /// <summary>Still open after the purchase that removes all offers, if the player has paid for the fund.</summary>
    public bool IsEnabled() => !IsGetAllReward() && (IsPurchased || !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds));

    /// <summary>The level's name on the ship's map: "Outback 3".</summary>
    public static string StopOf(GrowthFundItemData rung) => Ships.GetUpgradeController(ZooAirshipType.REGULAR)?.NameOf(rung.level - 1) ?? "";

    public bool IsReached(GrowthFundItemData rung) => Reached >= rung.level;
    public bool IsClaimable(GrowthFundItemData rung) => IsPurchased && IsReached(rung) && !rung.IsGet && !rung.Waits;
    public bool HasReward() => ToTake > 0;

    /// <summary>Whether there is a reward to take for which the player has nothing to choose.</summary>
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

    /// <summary>True when the fund has nothing more to give.</summary>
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

    /// <summary>Gives all rewards for which the player has nothing to choose, as one gift.</summary>
    public void TakeAll()
    {
        var rungs = Array.FindAll(levelDatas, rung => IsClaimable(rung) && !rung.IsMapTrial);
        RewardManager.Instance.HandleRewards(Source, [.. rungs.Select(static rung => rung.Take())], null);
    }

    public void Take(GrowthFundItemData rung)
    {
        if (IsClaimable(rung)) RewardManager.Instance.HandleRewards(Source, [rung.Take()], null);
    }

    /// <summary>Called when the player has chosen a world to try for three days.</summary>
    public void SelectTryMap(GrowthFundItemData rung, Area area)
    {
        if (!IsClaimable(rung) || RewardManager.Instance.GetReward($"try_3_{area}") is not { } reward) return;
        rung.Get($"_{area}");
        HideMainUI();
        RewardManager.Instance.HandleRewards(Source, [reward], null);
    }
}
