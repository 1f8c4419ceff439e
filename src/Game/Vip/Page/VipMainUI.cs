using Names = Trovano.ThinkingDataVipConstants;

namespace Trovano;

/// <summary>The page with the VIP levels, one at a time: the guest of honour on the podium, all other gifts, and the player's progress.</summary>
public sealed partial class VipMainUI : WindowScreen
{
    int currentDataIndex;

    static VipManager Vip => VipManager.Instance;
    static VipData[] Levels => Vip.vipDatas;
    VipData Level => Levels[currentDataIndex];

    public override void OnCreate()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.REFRESH_VIP_REWARD_STATE, this, _ => ShowState());
        descButton.On = CheatOptions.Current.IsOpenVipDesc;
    }

    /// <summary>Opens the first level that is not reached, or that still has gifts to take.</summary>
    public override void OnStart()
    {
        int first = Array.FindIndex(Levels, static level => !level.IsUnlockVip() || !level.IsVipRewarded());
        Show(first < 0 ? Levels.Length - 1 : first);
    }

    void Turn(int step)
    {
        Show(Math.Clamp(currentDataIndex + step, 0, Levels.Length - 1));
        Report.Event(Names.EVENT_VIP, (Names.PK_LEVEL_PREVIEW, Level.VipLevel));
    }

    void Show(int index)
    {
        currentDataIndex = index;
        (left.On, right.On) = (index > 0, index < Levels.Length - 1);
        title.Value = Texts.Format("vip_ExclusiveText", Level.VipLevel);
        film.Show(Level.Cast);
        ShowGifts();
        ShowSkills(0);
        ShowState();
    }

    /// <summary>If there are two guests, the one that the player touches steps to the front.</summary>
    void Call(int guest)
    {
        if (film.Filmed<PodiumCast>() is not { IsChanging: false } cast) return;
        cast.Call(guest);
        ShowSkills(guest);
    }

    void ShowSkills(int guest)
    {
        var sheet = Level.Guests.ElementAtOrDefault(guest) is { } id ? Vip.animalPropertyController.GetAnimalPropertyData(id) : null;
        skills.Refill(sheet is null ? [] : GuestSkills.Of(sheet).Select(static skill => EffectRow.Small(skill.Icon, skill.Words)));
    }

    /// <summary>How many more tries for the boss of the day this level brings.</summary>
    int MoreHunts => SpecialBossManager.Instance.TriesAtVip(Level.VipLevel) - SpecialBossManager.Instance.TriesAtVip(Level.VipLevel - 1);

    void ShowState()
    {
        if (!title.Alive) return;
        bool isReached = Level.IsUnlockVip(), isClaimed = Level.IsClaimed, hasHats = Level.IsHatRewarded();
        vipLevelTxt.Value = $"{Texts.Get("homeVip")} {Vip.vipUserData.GetCurrentVipLevel()}";
        (progress.Part, progressText.Value) = (Level.GetProgress(), Level.GetProgressStr());
        // Hidden for a level that was reached, because its full bar would look like the player's current progress.
        progress.Object.On = !isReached;
        vipLevelTxt.Object.At(Anchor.TopLeft, 100, isReached ? -27 : -8);
        tips.Value = isReached
            ? Texts.Format("vip_ArriveText", Level.VipLevel)
            : Texts.Format("vip_RechargeTipsText", Level.GetNeedToUnlockStr(), Level.VipLevel);
        (canotRewardBtn.On, rewardBtn.On) = (!isReached, isReached && !isClaimed);
        (makeupRewardBtn.On, rewardedBtn.On) = (isReached && isClaimed && !hasHats, isReached && isClaimed && hasHats);
    }

    /// <summary>Gives the level's gifts. If a guest comes from a world that is not downloaded yet, that is done first.</summary>
    void OnRewardClick()
    {
        foreach (var area in Vip.GetDownloadAreas(Level, checkOwn: false))
            if (AssetBundleManager.Instance.GetBundle(area) is { } bundle && !AssetBundleManager.Instance.IsBundleCached(bundle))
            {
                AssetBundleManager.Instance.DownloadBundle(bundle, AssetBundleDownloadType.NewContent);
                return;
            }
        Vip.DoVipReward(Level);
        Report.Event(Names.EVENT_VIP, (Names.PK_REWARD, Level.VipLevel));
    }

    void OnShopClick()
    {
        OnPlusToShopClick();
        Report.Event(Names.EVENT_VIP, (Names.PK_SHOP, 1));
    }

    void OnPlusToShopClick()
    {
        UIController.Instance.ShowShopFrom(Vip.vipUIMgr.ShowMainUI, ShopUI.PageTarget.Coins);
        Vip.vipUserData.IsVipSwitchToShop = true;
        Close();
    }
}
