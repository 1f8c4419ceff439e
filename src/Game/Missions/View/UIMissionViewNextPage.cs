namespace Trovano;

/// <summary>
/// The card that tells when the next mission comes, with a film that brings it sooner. If all places are full, the film replaces a mission.
/// </summary>
public sealed class UIMissionViewNextPage : UIMissionViewPage
{
    public enum ViewState { HIDDEN, NEW, REPLACE, COOLDOWN, WAITING }

    /// <summary>In seconds: until a film can bring a mission again. Longer times are not counted down.</summary>
    const int LongestCooldown = 299;

    /// <summary>Nine of ten missions take fewer rides, even for players who fall a lot.</summary>
    const int RidesInVain = 8;

    public Text? textTimer, buttonCooldownTimer;
    public GameObject? buttonSkipActive, buttonCooldown, buttonBack;

    /// <summary>In the edition for China, the price that replaces the film.</summary>
    GameObject? price;

    /// <summary>If no mission fits the player, the card only asks again once a second.</summary>
    double nextTry;

    public ViewState viewState { get; private set; }
    public bool selectionEnabled { get; private set; }

    public override (int Kind, int Place) Order => (20, 0);

    static MissionManager Missions => MissionManager.Instance;

    /// <summary>Whether a place is free and its mission will come after a wait.</summary>
    public static bool IsOneOnItsWay =>
        Missions.GetActiveMissionController() is { IsTrackingFull: false, TimeTillNextMission: >= 1 } missions && IsOpenTo(missions)
        && !EconomyManager.Instance.WaitsForNoMission;

    static bool IsOpenTo(MissionControllerBase missions) =>
        missions.airshipOwnerType != ZooAirshipType.OCEAN && missions.missionCount.Value >= missions.InitialSequenceOfMissions
        && GM.Instance.activeWorldState != ActiveWorldState.Special_Event && !FeatureDifferencesManager.Instance.IsFreeMissionCheck();

    /// <summary>
    /// What the card shows; hidden if there is nothing to wait for. A player who has tried a mission in vain for
    /// long is offered to replace it first.
    /// </summary>
    public static ViewState StateFor(UIMissionView.MissionViewLocations place)
    {
        if (HasOneInVain && MayReplace(place) && (IsFilmReady || IsForSale)) return ViewState.REPLACE;
        if (IsOneOnItsWay) return GM.Instance.gameState == GameState.Zoo ? ViewState.WAITING : StateOfFilm();
        return MayReplace(place) && (IsFilmReady || IsForSale) ? ViewState.REPLACE : ViewState.HIDDEN;
    }

    static bool HasOneInVain => Missions.GetActiveMissionController() is { } missions
        && missions.trackedMissions.Exists(
            static slot => slot.missionInstance is { status: MissionStatus.active, isBossMission: false, numberOfAttempts: > RidesInVain });

    /// <summary>Whether a mission can be replaced. A player who is stuck with one may do so at any time.</summary>
    static bool MayReplace(UIMissionView.MissionViewLocations place) =>
        Missions.GetActiveMissionController() is { } missions
        && (HasOneInVain || missions is { IsTrackingFull: true, runsSinceLastNewMission.Value: > 3 }) && IsOpenTo(missions)
            && GM.Instance.activeWorldState == ActiveWorldState.Normal && OnlineParameter.IsReplaceMission()
            && place is UIMissionView.MissionViewLocations.gameView or UIMissionView.MissionViewLocations.gameEndView;

    static bool IsFilmReady => AdManager.Instance.IsVideoAdReady() && OnlineParameter.IsNewMission() && Missions.TimeTillNextAdMission < 1;

    /// <summary>Whether replacing a mission costs money. New missions come by themselves.</summary>
    static bool IsForSale => AdToIAP_ReplaceMission.Existing?.AdToIAP_GetType() == AdToIAP_Type.IAP;

    public static ViewState StateOfFilm() =>
        IsFilmReady ? ViewState.NEW : Missions.TimeTillNextAdMission is >= 1 and <= LongestCooldown ? ViewState.COOLDOWN : ViewState.WAITING;

    public void SetViewState(ViewState state)
    {
        viewState = state;
        if (state != ViewState.REPLACE) PushMessageManager.Instance.setTimeUnlockTask(true);
        else if (IsForSale) price ??= ReplaceMissionInfoView.AddTo(Object.Find("Card")!, this);
        TellTime();
        SetButtonState();
    }

    void SetButtonState()
    {
        buttonSkipActive.Live?.On = viewState is ViewState.NEW or ViewState.REPLACE && !selectionEnabled && price is null;
        price?.On = !selectionEnabled;
        buttonCooldown.Live?.On = viewState == ViewState.COOLDOWN && !selectionEnabled;
        buttonBack.Live?.On = selectionEnabled;
    }

    internal void TellTime()
    {
        if (textTimer is not { } label) return;
        if (viewState == ViewState.REPLACE)
            label.Value = selectionEnabled ? Texts.Get("selectAMissionToReplace")
                : price is null ? Texts.Get("missionReplace")
                : AdToIAP_ReplaceMission.Instance.Words;
        else
            label.Value = Texts.Format(viewState == ViewState.NEW ? "missionTimer" : "missionTimerWithoutOffer",
                OstrixGameUtils.GetDHM(Math.Max(1, Missions.TimeTillNextMission), 2));
    }

    public override void OnUpdate()
    {
        if (viewState is ViewState.HIDDEN or ViewState.REPLACE || Time.Real < nextTry) return;
        nextTry = Time.Real + 1;
        TellTime();
        if (viewState == ViewState.COOLDOWN)
        {
            buttonCooldownTimer.Live?.Value = OstrixGameUtils.GetDHM(Missions.TimeTillNextAdMission, 2);
            if (Missions.TimeTillNextAdMission < 1) SetViewState(ViewState.NEW);
        }
        if (Missions.GetActiveMissionController() is { IsTrackingFull: false, TimeTillNextMission: < 1 }) Missions.AdSuccessNewMission(isAdTrigger: true);
    }

    public void UICallback_Invoke()
    {
        if (viewState == ViewState.NEW) AdManager.Instance.ShowAd_NewMission();
        if (viewState != ViewState.REPLACE) return;
        selectionEnabled = !selectionEnabled;
        TellTime();
        SetButtonState();
        missionView.SetMissionSelect(selectionEnabled);
    }
}
