namespace Trovano;

/// <summary>Guests of honour, hats and coins for those who paid something in the store.</summary>
public sealed partial class VipManager : Singleton<VipManager>
{
    public VipData[] vipDatas { get; private set; } = [];
    public VipExpData vipExpData => field ??= new();
    public VipUserData vipUserData { get; } = new();
    public VipUIController vipUIMgr { get; } = new();
    public AnimalPropertyController animalPropertyController { get; } = new();
    public OnlineVipData onlineVipData => field ??= OnlineParameter.Record<OnlineVipData>(OnlineParameConstants.VIP_DATA);

    [Reported] static int VipLevel => Existing?.vipUserData.GetCurrentVipLevel() ?? 0;

    public override void OnCreate()
    {
        vipDatas = VipData.Rows;
        HomeButtons.Add(new("Vip", HomePlace.HubYou, 1, "vip") { Shown = IsHomeButtonShown, ToTake = () => LevelsToTake, Click = OnVipClick });
    }

    public override void OnStart()
    {
        animalPropertyController.Init();
        Run(BringBackTheLastGuests());
    }

    /// <summary>Experience grows all the same, also while nobody is told of it.</summary>
    public bool IsVipEnable() => onlineVipData.IsEnable() && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    bool IsHomeButtonShown() => IsVipEnable() && (vipUserData.GetCurrentVipLevel() > 0 || onlineVipData.IsBeforeLevel1HomeBtnOpen());

    void OnVipClick()
    {
        vipUIMgr.ShowMainUI();
        Report.Event(ThinkingDataVipConstants.EVENT_VIP, (ThinkingDataVipConstants.EVENT_VIP, ThinkingDataVipConstants.PV_HOME));
    }

    /// <summary>Levels with something to take; a missing hat counts. The zoo's screen asks all the time, so no list is made for it.</summary>
    public int LevelsToTake
    {
        get
        {
            int count = 0;
            foreach (var level in vipDatas)
                if (level.IsUnlockVip() && !level.IsVipRewarded()) count++;
            return count;
        }
    }

    public bool IsActiveRewardTip() => !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds) && LevelsToTake > 0;

    /// <summary>Some guests come from worlds that have to be brought first. The caller adds its own areas to the list.</summary>
    public List<Area> GetDownloadAreas() => [.. vipDatas.SelectMany(level => GetDownloadAreas(level, checkOwn: true))];

    public IEnumerable<Area> GetDownloadAreas(VipData level, bool checkOwn) => level.Guests
        .Where(guest => !checkOwn || ZooManager.Instance.HasAnimalById(guest)).Select(animalPropertyController.GetAnimalPropertyData).OfType<AnimalPropertyData>()
        .Select(static sheet => sheet.Area).Distinct();

    /// <summary>All that a level brings, once. Whoever comes back for a hat gets that.</summary>
    public void DoVipReward(VipData level)
    {
        if (level.IsClaimed)
        {
            vipUIMgr.HideMainUI();
            Run(RewardHat(level));
            return;
        }
        // Marked before anything is saved: closed in between, the game must not pay twice.
        int coins = level.GetCointValue();
        level.Claim();
        if (coins > 0) EconomyManager.Instance.EarnMoney(coins, "VipReward", "VipReward");
        foreach (string guest in level.Guests) Welcome(guest);
        HatManager.Instance.Grant(level.Hats);
        Cloud.Provider.Storage.SaveToDisk();
        if (level.Guests.Length > 0) vipUIMgr.ShowRewardUI(level);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_VIP_REWARD_STATE);
        Report.Basic(ThinkingDataBaseEventsConstants.PK_VIP_COIN, coins);
    }

    void Welcome(string guest)
    {
        CheckAndConstructVipSectionGroup(true);
        ZooManager.Instance.AddAnimalByAnimalId(guest);
    }

    /// <summary>A hat that was only lent when the level's gifts were taken is missing later.</summary>
    Steps RewardHat(VipData level)
    {
        yield return All(HatManager.Instance.RewardHat([.. level.Hats.Where(static hat => !HatManager.Instance.IsHatUnlocked(hat))]));
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_VIP_REWARD_STATE);
    }

    /// <summary>There was a time when guests of the tenth level could be lost.</summary>
    Steps BringBackTheLastGuests()
    {
        const int last = 10;
        if (vipUserData.GetCurrentVipLevel() != last || Array.Find(vipDatas, static level => level.VipLevel == last) is not { } level || !level.IsVipRewarded()) yield break;
        yield return Seconds(1);
        foreach (string guest in level.Guests)
            if (!ZooManager.Instance.HasAnimalById(guest)) Welcome(guest);
    }
}
