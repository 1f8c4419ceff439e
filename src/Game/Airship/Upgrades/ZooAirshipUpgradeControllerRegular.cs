namespace Trovano;

/// <summary>The levels of the first airship are bought: each raises the newest world, and a complete world opens the next.</summary>
public sealed partial class ZooAirshipUpgradeControllerRegular : ZooAirshipUpgradeControllerBase
{
    // While a world downloads the player may press the button again; two payments would skip a world.
    bool buying;

    protected override string GetCloudKeyUpgradeLevels() => "shipUpgrade";
    protected override string GetCloudKeyUnlockedWorld() => "worldsUnlocked";

    public override void OnStart() => ReportUnlockedArea();

    /// <summary>Buys the next level, with coins or a point that opens worlds.</summary>
    public void UpgradeShip(bool usePoint)
    {
        if (!UnlockAreaManager.Instance.HasUnlockPoint() && UnlockMapManager.Existing?.CheckShowPrompt() == true) return;
        if (OstrixDataManager.Instance.IsGuideZooUpdate())
        {
            OstrixDataManager.Instance.FinishGuideZooUpdate();
            Report.Event(GuideAnalyticConstants.ZOO_UPDATE);
        }
        if (!Object.Shown || buying || Target() is not { } area) return;
        bool opensWorld = ConvertAreaToIndex(area) > LastUnlockedAreaIdx;
        int level = opensWorld ? 0 : GetAreaUpgradeLevel(area) + 1;
        Run(Purchase(area, usePoint));
        BadgeManager.Instance.RewardByMapUnlock(area, level);
        if (opensWorld) ReportOpenedWorld(area);
    }

    /// <summary>The newest world, or the next one when that is complete; none at the very end.</summary>
    Area? Target()
    {
        int last = LastUnlockedAreaIdx;
        var area = areaUnlockOrder[last];
        if (GetAreaUpgradeLevel(area) < GetAreaMaxUpgradeLevel(area)) return area;
        return last + 1 < AreaCount ? areaUnlockOrder[last + 1] : null;
    }

    Steps Purchase(Area area, bool usePoint)
    {
        var newest = areaUnlockOrder[LastUnlockedAreaIdx];
        int price = CostOf(GetNextUpgrade());
        if (!usePoint && !EconomyManager.Instance.CheckIfCanMakePayment(price) && !UnlockAreaManager.Instance.HasUnlockPoint())
        {
            UIController.Instance.ShowShopPrompt();
            yield break;
        }
        int level = GetAirshipUpgradeLevel();
        contentDownloadStatus = ContentDownloadStatus.incomplete;
        if (IsWorldDownloadRequired(area)) yield return Waits.All(WaitForContent(area));
        // If the airship has grown meanwhile, this price is that of a level which it has already.
        if (contentDownloadStatus == ContentDownloadStatus.error || GetAirshipUpgradeLevel() != level) yield break;
        if (level + 2 == FeatureDifferencesManager.Instance.freeCheckMissionLevel && FeatureDifferencesManager.Instance.IsFreeMissionCheck())
            EventTimer.Instance.StartEventTimer("newMission", 0, true);
        if (Pay(area, price, usePoint)) Grow(area, newest);
    }

    Steps WaitForContent(Area area)
    {
        buying = true;
        try
        {
            yield return Waits.All(DownloadWorldContent(area));
        }
        finally
        {
            buying = false;
        }
    }

    bool Pay(Area area, int price, bool usePoint)
    {
        string id = $"shipUpgrade{area}{GetAreaUpgradeLevel(area)}";
        if (usePoint) UnlockAreaManager.Instance.UseUnlockPointNum();
        else if (!EconomyManager.Instance.MakePayment(price, "shipUpgrade", id, false))
        {
            Log.Error("Ship upgrade payment failed");
            return false;
        }
        Report.CoinsSpent(price, "shipUpgrade");
        return true;
    }

    void Grow(Area area, Area newest)
    {
        Raise(area);
        ReportLevel(GetAirshipUpgradeLevel());
        Deeds.EnlargedTheShip();
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeMapTyped<ZooAirshipUpgradeMapRegular>()?.PlayUpgradeSequence();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_UNLOCK_MAP);
        GiveSlots(newest);
        RewardManager.Instance.CheckUnlockAnimal();
        Report.Advertisers(AnalyticConstants.SHIP_LEVEL_X, $"{GetAirshipUpgradeLevel() + 1}");
    }

    void Raise(Area area)
    {
        if (ConvertAreaToIndex(area) > LastUnlockedAreaIdx) UnlockWorld();
        else RaiseAreaLevel(area);
    }

    internal void GrowByOne()
    {
        if (Target() is { } area) Raise(area);
    }

    /// <summary>A species that the airship has reached keeps its place for ever.</summary>
    static void GiveSlots(Area area)
    {
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (species.area == area) species.HasZooSlotVerified(false);
    }

    /// <summary>The next runs lead there, and no boss waits any more.</summary>
    public void UnlockWorld()
    {
        UnlockedAreaIdx.Value++;
        ReportUnlockedArea();
        var area = ConvertIndexToArea(LastUnlockedAreaIdx);
        var world = WorldManager.Instance.GetWorldMetaByArea(area);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipManager.Instance.lastAirshipLoaded, world);
        // The lesson has the player build two pens at once, and he may have come home without a coin.
        if (world is { openingGift: > 0 and var gift }) EconomyManager.Instance.EarnMoney(gift, "openingGift", area.ToString());
        BossMissionManager.Instance.DeactivateBossMission();
        SpecialBossManager.Instance.DeactivateSpecialBossMission();
        GM.Instance.activeWorldState = ActiveWorldState.Normal;
        AchievementManager.Instance.CheckAchievement(AchievementType.UnlockMap, AchievementCheckModel.Create(area));
        Cloud.Provider.Storage.Save();
    }

    public void DEBUG_QuickUpgradeShip()
    {
        if (Target() is not { } area) return;
        int price = CostOf(GetNextUpgrade());
        if (!Pay(area, price, usePoint: false)) return;
        Raise(area);
        ReportQuickLevel(GetAirshipUpgradeLevel());
    }
}
