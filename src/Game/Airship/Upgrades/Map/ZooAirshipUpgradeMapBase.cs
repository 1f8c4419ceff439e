namespace Trovano;

/// <summary>The map of an airship's levels. The game is paused while it is open.</summary>
public abstract partial class ZooAirshipUpgradeMapBase : Component
{
    const float FadeSeconds = 0.3f, MusicSeconds = 0.5f;

    public ZooAirshipType airshipOwnerType;
    public int numberOfIslands = 5;

    public Text areaName = null!;
    public ScrollView scrollRect = null!;
    public ScrollRectSnap srs = null!;

    /// <summary>From the lowest to the highest. Worlds that aren't unlocked are grey.</summary>
    public MapIsland[] islands = [];

    /// <summary>In the order of the levels.</summary>
    public MapNode[] mapNodes = [];

    public UIRect mapShip = null!;
    public UIRect? mapNodeLock;
    public UpgradeMapUIPlayButton[] playButtons = [];

    /// <summary>Buttons that sell worlds which aren't unlocked yet.</summary>
    UnlockMapBtn[] lockedWorlds = [];

    // For the animation of a new pen, after a level was bought on the map. Durations are in seconds.
    public EffectsEvent? enclosureAnticipationEffect, enclosureSpawnEffect;
    public float cameraPullOutDuration = 1.2f, popDelay = 0.3f, cameraHoldDuration = 1.6f, textAppearDelay = 0.4f;

    /// <summary>True if the map is shown as part of a purchase. The game isn't paused then.</summary>
    public bool isUsedPurchaseMap;

    protected CanvasGroup? mapScreenGroup;

    /// <summary>True if the first level is at the top, as in the ocean.</summary>
    public virtual bool LeadsDown => false;

    public int currentNearest { get; protected set; }
    public bool playClickedSinceOpen { get; private set; }

    /// <summary>The bar over the deck that says what the new level has brought.</summary>
    public GameObject? upgradeBar { get; private set; }

    public void Initialise(UIZoo? zoo) => (mapScreenGroup, upgradeBar) = (zoo?.mapScreenGroup, zoo?.upgradeBar);

    public override void OnCreate()
    {
        srs.SetScreens(numberOfIslands);
        scrollRect.Changed.Add(this, static (map, at) => map.ScrollChanged(at));
        for (int i = 1; i < mapNodes.Length; i++) mapNodes[i].PositionPath(mapNodes[i - 1].Rect.AnchoredPosition);
        lockedWorlds = UnlockMapBtn.AddTo(this);
        Object.Add<UIBack>().hideUIEvent.Add(this, static map => map.UIResponse_Back());
    }

    public override void OnEnable()
    {
        if (!isUsedPurchaseMap) TimeManager.Instance.Pause();
        playClickedSinceOpen = false;
    }

    public override void OnDisable()
    {
        if (!isUsedPurchaseMap && TimeManager.Existing is { } time) time.Resume();
    }

    protected static ZooAirshipUpgradeControllerBase? Levels => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController();

    public virtual void RefreshMap() { }

    /// <summary>
    /// Shows whether a level is reached. On the current path the ship stands on the last level that was reached, and the lock lies on the
    /// next.
    /// </summary>
    protected void ShowLevel(MapNode node, int level, int reached, bool isTravelled = true)
    {
        bool isNext = isTravelled && level == reached + 1;
        if (level <= reached) node.SetActive(isCurrentNode: isTravelled && level == reached);
        else if (isNext) node.SetNext();
        else node.SetInactive();
        if (isTravelled && level == reached) mapShip.AnchoredPosition = node.Rect.AnchoredPosition;
        if (!isNext || !mapNodeLock.Alive) return;
        mapNodeLock.AnchoredPosition = node.Rect.AnchoredPosition;
        mapNodeLock.Object.On = true;
    }

    /// <summary>Shows to which worlds the player can go.</summary>
    protected void ShowWorlds(ZooAirshipUpgradeControllerBase levels)
    {
        foreach (var play in playButtons) play.Object.On = levels.IsAreaUnlocked(play.areaToPlay);
        foreach (var island in islands) island.IsOpen = levels.IsAreaUnlocked(island.area);
        foreach (var world in lockedWorlds) world.Refresh();
    }

    public virtual void ScrollToArea(Area area) { }

    /// <summary>Shows the player where he rides into this world.</summary>
    public void PointAtPlay(Area area)
    {
        ScrollToArea(area);
        Array.Find(playButtons, play => play.areaToPlay == area)?.Get<Shake>()?.Begin();
    }

    protected virtual void ScrollChanged(Vector2 newPos) => currentNearest = srs.FindNearest(newPos.Y);

    public Steps FadeMapDown() => Fade(1, 0);
    public Steps FadeMapUp() => Fade(0, 1);

    Steps Fade(float from, float to)
    {
        if (mapScreenGroup.Live is not { } group) yield break;
        for (float left = FadeSeconds; left > 0; left -= Time.Step)
        {
            group.Alpha = to + (from - to) * left / FadeSeconds;
            yield return NextFrame;
        }
        group.Alpha = to;
    }

    public void UIResponse_Back()
    {
        // During the animation of a new level the map closes by itself.
        if (srs.snappingPaused) return;
        UIController.Instance.HideLevelSelect();
        AudioGlobal.UIClickBack();
        AudioGlobal.SwitchToUnpaused(MusicSeconds);
        // If the player came from a run straight to the map, his new animals haven't been shown yet.
        if (ZooAirshipManager.Instance.GetAirship() is { } ship) ZooAirshipManager.Instance.Run(ship.PresentNewcomers());
        UIPopupManager.Instance.PopupQueueExecute();
    }

    /// <summary>Buys the next level.</summary>
    public void UIResponse_UpgradeAirship() =>
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>()?.UpgradeShip(usePoint: false);

    /// <summary>
    /// Starts a run in this world, at most once while the map is open. If the player cannot ride yet he is told why, and the map stays
    /// open.
    /// </summary>
    public void UIResponse_SelectArea(Area area)
    {
        if (playClickedSinceOpen || Levels?.IsUnlockableArea(area) != true) return;
        playClickedSinceOpen = EnergyManager.Instance.CanPlay();
        AudioGlobal.UIClickBack();
        AudioGlobal.SwitchToUnpaused(MusicSeconds);
        GM.Instance.RideIn(area);
    }
}
