/*
 * Builds a column of cards from the state of the game, choosing kinds by the flags in
 * `enabledPages` and details by `viewLocation`. `RefreshUI` throws the old cards away and places
 * new ones; each goes through `Place`, which puts it under `pageLayout` and in `pages`, and
 * `SortPages` then orders both. While enabled, the view can also swap single cards when the
 * mission manager reports a new or replaced mission. `OnEnable` only subscribes, so someone must
 * call `RefreshUI` before cards appear.
 */
namespace Trovano;

/// <summary>
/// The list of what the player works on. It is shown while a ride is paused, and below the results of a ride, where it also
/// proposes what else is worth doing now.
/// </summary>
public sealed class UIMissionView : Component
{
    /// <summary>
    /// Each value is a bit of its own, so kinds can be combined: 1 | 2 = 3 shows the missions and
    /// the free places.
    /// </summary>
    [Flags]
    public enum EnabledPages
    {
        GENERIC_PROGRESS = 1,
        GENERIC_TIMER = 2,
        EVENT_BOSS = 4,
        EVENT_SPECIAL = 8,
        EVENT_EXIT = 16,
        OFFERS = 32,
        DAILY_CHALLENGE = 64,
        OCEAN = 128,
        RETURN = 256
    }

    public enum MissionViewLocations { error, settingsMenuView, playScreenView, gameView, gameEndView }

    /// <summary>
    /// The number of cards that `AddOffers` fills up to. Missions and challenges are not cut off by
    /// it.
    /// </summary>
    public const int MaxPageCount = 4;

    public EnabledPages enabledPages;
    public MissionViewLocations viewLocation;
    public GameObject pageLayout = null!;

    /// <summary>If this is set, every mission has a button that leads to its world.</summary>
    public npsUIPlayScreenScroll? npsUIPlayScreenScrollReference;

    readonly List<UIMissionViewPage> pages = [];
    /// <summary>
    /// True while a press on a mission card means that this mission is to be replaced.
    /// </summary>
    bool selectReplacement;

    public IReadOnlyList<UIMissionViewPage> Pages => pages;

    static MissionControllerBase? Missions => MissionManager.Instance.GetActiveMissionController();

    public override void OnEnable()
    {
        Texts.Changed += RefreshUI;
        if (!Shows(EnabledPages.GENERIC_PROGRESS)) return;
        MissionManager.Instance.OnAdSuccessNewMission += OnAdSuccessNewMission;
        MissionManager.Instance.OnAdSuccessReplaceMission += OnAdSuccessReplaceMission;
    }

    /// <summary>
    /// The handlers are taken off without asking for the flag, because removing one that was not
    /// added does nothing.
    /// </summary>
    public override void OnDisable()
    {
        Texts.Changed -= RefreshUI;
        if (MissionManager.Existing is { } missions)
        {
            missions.OnAdSuccessNewMission -= OnAdSuccessNewMission;
            missions.OnAdSuccessReplaceMission -= OnAdSuccessReplaceMission;
        }
        ClearPages();
    }

    /// <summary>
    /// The order of steps matters: the missions are refreshed before they are read, and the offers
    /// come after the missions and free places because they fill only the room these leave.
    /// </summary>
    public void RefreshUI()
    {
        Missions?.TrackRefreshMissions();
        ClearPages();
        AddMissions();
        if (Shows(EnabledPages.GENERIC_TIMER)) AddFreePlaces();
        if (Shows(EnabledPages.RETURN) && GM.Instance is { gameState: not GameState.Zoo, activeWorldState: ActiveWorldState.Special_Boss })
            Place<UIMissionViewReturnPage>(MissionPages.Return());
        if (Shows(EnabledPages.OFFERS)) AddOffers();
        if (Shows(EnabledPages.OCEAN)
            && ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerOcean>() is { } ship
            && ship.IsUpgradePossible(Area.ocean))
            Place<UIMissionViewOceanPage>(MissionPages.Ocean(ship));
        if (Shows(EnabledPages.DAILY_CHALLENGE) && GM.Instance.gameState != GameState.Zoo) AddChallenges();
        SortPages();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SUBSCRIBE_EFFECT);
    }

    /// <summary>
    /// A visiting boss takes the place of the whole list, whatever the flags say. Otherwise active
    /// missions are shown, and those of a boss only outside races and special zones.
    /// </summary>
    void AddMissions()
    {
        if (GM.Instance.gameState != GameState.Zoo && SpecialBossManager.Instance.GetActivateBossMission() is { } visitor)
        {
            // Uses a place that is never saved, so that the player's own missions stay as they are.
            AddMissionPage(new(null) { missionInstance = visitor });
            return;
        }
        bool bossesMayCome = !PVPManager.IsRacing && ThemeManager.Instance.ZoneConfig is null;
        foreach (var slot in Missions?.trackedMissions ?? [])
            if (slot.missionInstance is { status: MissionStatus.active } mission && IsShown(mission)) AddMissionPage(slot);

        bool IsShown(Mission mission) => mission.isBossMission ? bossesMayCome && Shows(EnabledPages.EVENT_BOSS) : Shows(EnabledPages.GENERIC_PROGRESS);
    }

    /// <summary>Shows when the next missions come. After a ride only the first free place is shown, to leave room for the proposals.</summary>
    void AddFreePlaces()
    {
        var state = UIMissionViewNextPage.StateFor(viewLocation);
        if (state == UIMissionViewNextPage.ViewState.HIDDEN) return;
        Place<UIMissionViewNextPage>(MissionPages.Next()).SetViewState(state);
        if (viewLocation == MissionViewLocations.gameEndView) return;
        // The next card stands at place 0, so the waiting cards count from 1. With a limit of 3
        // and one mission tracked, 3 - 1 - 1 = 1 card is added; with all places taken the count is
        // -1 and the loop does not run.
        for (int i = 1; i <= UIMissionViewWaitingPage.PlacesBehindTheNext; i++) Place<UIMissionViewWaitingPage>(MissionPages.Waiting(i));
    }

    bool Shows(EnabledPages kind) => (enabledPages & kind) != 0;

    void AddOffers()
    {
        // If an advert is due, one place is kept for it: the proposals get a limit of 3 instead of
        // 4.
        bool advertises = !UIController.Instance.IsDisplayIapOrVedioAd && AdManager.Instance.IsNativeAdvertDue(NativeAdTrigger.GameEnd);
        foreach (var proposal in MissionOfferBars.Instance.GetOfferProposals(pages.Count, advertises ? MaxPageCount - 1 : MaxPageCount))
            AddOffer(proposal);
        // The count is read again here, since the proposals above have added cards. With three
        // cards placed, 4 - 3 = 1 is passed on.
        if (TutorialController.Instance.IsComplete && SubscribeManager.Instance.notificationController.UpdateBarCount(MaxPageCount - pages.Count) is { } notice)
            AddOffer(notice);
    }

    /// <summary>
    /// A proposal may bring its own bar; otherwise one is built by its type. The bar must carry a
    /// `UIMissionViewOfferPage`, and it gets its content before it is reported as displayed.
    /// </summary>
    void AddOffer(OfferBarProposal proposal)
    {
        bool doubles = proposal.type == OfferBarType.doubleCoins;
        var page = Place<UIMissionViewOfferPage>(proposal.Bar?.Invoke() ?? Resources.Build(doubles ? OfferScreens.DoubleCoinsBar : OfferScreens.PlainBar)!);
        page.SetOffer(proposal);
        MissionOfferBars.Instance.OnOfferDisplayed(page, proposal);
    }

    /// <summary>
    /// One reward still to be collected is enough to show all of today's challenges, also those
    /// already rewarded. An empty list gives no cards, since `TrueForAll` is true for it.
    /// </summary>
    void AddChallenges()
    {
        var today = DailyMissionManager.Instance.dataController.GetUnselectedMissions();
        if (today.TrueForAll(static challenge => challenge.IsGetReward)) return;
        foreach (var challenge in today) Place<UIDailyChallengeMissionViewPage>(MissionPages.Daily(challenge));
    }

    /// <summary>
    /// Only adds the card at the end; the caller has to sort afterwards. The second value for a
    /// boss card is false during the hunt itself and in the settings menu.
    /// </summary>
    public void AddMissionPage(MissionProgress progress)
    {
        if (progress.IsBossMission)
            Place<UIMissionViewBossPage>(MissionPages.Boss(progress,
                GM.Instance.activeWorldState != ActiveWorldState.Special_Boss && viewLocation != MissionViewLocations.settingsMenuView));
        else
            Place<UIMissionViewGenericPage>(MissionPages.Tracked(progress, isNew: Missions?.IsNew(progress) == true)).SetMoveToButtonState(
                npsUIPlayScreenScrollReference is not null);
    }

    /// <summary>
    /// The object must already carry a component of type T, because the result is used without a
    /// check for null.
    /// </summary>
    T Place<T>(GameObject line) where T : UIMissionViewPage
    {
        var page = pageLayout.Add(line).Get<T>()!;
        page.missionView = this;
        pages.Add(page);
        return page;
    }

    public void ClearPages()
    {
        foreach (var page in pages) page.Live?.Object.DestroyNow();
        pages.Clear();
    }

    /// <summary>
    /// Changes `pages`, so it must not be called from a loop over that list. Null is ignored.
    /// </summary>
    public void RemovePage(UIMissionViewPage? page)
    {
        if (page is null) return;
        pages.Remove(page);
        page.Object.Destroy();
    }

    /// <summary>
    /// Compares kind first, then place: slot 2 (40, 2) comes above slot 0 (40, 0), and the next
    /// card (20, 0) above a waiting one (20, -1). Equal orders keep the sequence in which they were
    /// added. The array has to be made before `Clear`, as the query would otherwise read an empty
    /// list.
    /// </summary>
    public void SortPages()
    {
        var inOrder = pages.OrderByDescending(static page => page.Order).ToArray();
        pages.Clear();
        pages.AddRange(inOrder);
        for (int i = 0; i < inOrder.Length; i++) inOrder[i].Object.SiblingIndex = i;
    }

    /// <summary>Folds the list away, or unfolds it again.</summary>
    public void ShowContent(bool show) => pageLayout.On = show;

    public void SetMissionSelect(bool enabled)
    {
        selectReplacement = enabled;
        foreach (var page in pages) page.SetSelectState(enabled);
    }

    /// <summary>
    /// A press has no effect unless a replacement is being chosen.
    /// </summary>
    public void SelectPage(UIMissionViewPage page)
    {
        if (selectReplacement) AdToIAP_ReplaceMission.Instance.ReplaceMission(page.slotIdx);
    }

    /// <summary>
    /// The new mission changes how many places are free, so those cards are removed and counted
    /// afresh. `FindAll` returns a list of its own, which allows `RemovePage` to change `pages`
    /// inside the loop.
    /// </summary>
    void OnAdSuccessNewMission(MissionProgress progress)
    {
        AddMissionPage(progress);
        foreach (var free in pages.FindAll(static page => page is UIMissionViewNextPage or UIMissionViewWaitingPage)) RemovePage(free);
        if (viewLocation != MissionViewLocations.gameEndView) AddFreePlaces();
        SortPages();
    }

    /// <summary>
    /// Choosing ends first, even if the old card is not found; in that case the list stays as it
    /// is. Otherwise the old card goes before the new one is added, and the sorting puts that one
    /// in its place.
    /// </summary>
    void OnAdSuccessReplaceMission(int slotIdx, MissionProgress progress)
    {
        SetMissionSelect(false);
        if (pages.Find(page => page is UIMissionViewGenericPage && page.slotIdx == slotIdx) is not { } old)
        {
            Log.Error($"Could not find mission with slot {slotIdx} to replace");
            return;
        }
        RemovePage(old);
        OnAdSuccessNewMission(progress);
    }
}
