namespace Trovano;

/// <summary>
/// The levels of the first airship are bought. Each raises the level of the newest world, and when that is complete the next world is
/// unlocked.
/// </summary>
public sealed partial class ZooAirshipUpgradeControllerRegular : ZooAirshipUpgradeControllerBase
{
    // True while a world is downloaded. The player could press the button again meanwhile, and two payments would skip a world.
    bool buying;

    protected override string GetCloudKeyUpgradeLevels() => "shipUpgrade";
    protected override string GetCloudKeyUnlockedWorld() => "worldsUnlocked";

    public override void OnStart() => ReportUnlockedArea();

    /// <summary>Buys the next level, for coins or for a point that unlocks worlds.</summary>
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

    /// <summary>The world whose level comes next: the newest one, or the one after it if that is complete. Null at the highest level.</summary>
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
        // If the airship has got a higher level meanwhile, this price is for a level that it already has.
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

    /// <summary>Reserves a place on the airship for each species of this world. The species keeps it forever.</summary>
    static void GiveSlots(Area area)
    {
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (species.area == area) species.HasZooSlotVerified(false);
    }

    /// <summary>Unlocks the next world and selects it for the next runs. Boss missions end.</summary>
    public void UnlockWorld()
    {
        UnlockedAreaIdx.Value++;
        ReportUnlockedArea();
        var area = ConvertIndexToArea(LastUnlockedAreaIdx);
        var world = WorldManager.Instance.GetWorldMetaByArea(area);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipManager.Instance.lastAirshipLoaded, world);
        // The guide asks the player to build two pens, but his first run may have brought no coins.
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
