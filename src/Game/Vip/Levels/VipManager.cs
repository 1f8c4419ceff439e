namespace Trovano;

/// <summary>VIP levels: guests of honour, hats and coins for players who have paid something in the store.</summary>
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

    /// <summary>False if VIP is not shown to the player. His experience still grows.</summary>
    public bool IsVipEnable() => onlineVipData.IsEnable() && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    bool IsHomeButtonShown() => IsVipEnable() && (vipUserData.GetCurrentVipLevel() > 0 || onlineVipData.IsBeforeLevel1HomeBtnOpen());

    void OnVipClick()
    {
        vipUIMgr.ShowMainUI();
        Report.Event(ThinkingDataVipConstants.EVENT_VIP, (ThinkingDataVipConstants.EVENT_VIP, ThinkingDataVipConstants.PV_HOME));
    }

    /// <summary>
    /// How many levels have gifts to take, also if only a hat is missing. It allocates no memory, because the zoo's screen asks for it all the time.
    /// </summary>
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

    /// <summary>The worlds of all guests that the player has, which have to be downloaded for them. The caller adds others to the list.</summary>
    public List<Area> GetDownloadAreas() => [.. vipDatas.SelectMany(level => GetDownloadAreas(level, checkOwn: true))];

    public IEnumerable<Area> GetDownloadAreas(VipData level, bool checkOwn) => level.Guests
        .Where(guest => !checkOwn || ZooManager.Instance.HasAnimalById(guest))
        .Select(animalPropertyController.GetAnimalPropertyData).OfType<AnimalPropertyData>()
        .Select(static sheet => sheet.Area).Distinct();

    /// <summary>Gives everything that a level brings, but only once. If the player has taken it and lacks only a hat, he gets that.</summary>
    public void DoVipReward(VipData level)
    {
        if (level.IsClaimed)
        {
            vipUIMgr.HideMainUI();
            Run(RewardHat(level));
            return;
        }
        // Marked before anything is saved, so that the game never pays twice if it is closed in between.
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

    /// <summary>Gives the hats of a level that the player still lacks. That happens if he had one only on trial when he took the gifts.</summary>
    Steps RewardHat(VipData level)
    {
        yield return All(HatManager.Instance.RewardHat([.. level.Hats.Where(static hat => !HatManager.Instance.IsHatUnlocked(hat))]));
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_VIP_REWARD_STATE);
    }

    /// <summary>Gives back the guests of the tenth level, which an earlier version of the game could lose.</summary>
    Steps BringBackTheLastGuests()
    {
        const int last = 10;
        if (vipUserData.GetCurrentVipLevel() != last || Array.Find(vipDatas, static level => level.VipLevel == last) is not { } level || !level.IsVipRewarded())
            yield break;
        yield return Seconds(1);
        foreach (string guest in level.Guests)
            if (!ZooManager.Instance.HasAnimalById(guest)) Welcome(guest);
    }
}
