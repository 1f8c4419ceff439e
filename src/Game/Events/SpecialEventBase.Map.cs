namespace Trovano;

// The event's theme for ordinary rides, and its own map.
public partial class SpecialEventBase
{
    /// <summary>True while the player rides on the event's own map.</summary>
    public bool IsRunning { get; set; }

    public virtual bool IsThemeActive() => zoneConfig is { } map && ThemeManager.Instance.ZoneConfig == map;

    public virtual void SetupTheme()
    {
        var themes = ThemeManager.Instance;
        if (themes.isNewUserSaleEvent) return;
        if (zoneConfig is { } map) TakeTo(map);
        themes.RegistTheme(zoneGameobjectConfig, -1);
    }

    protected static void TakeTo(StandaloneZoneConfig map)
    {
        ThemeManager.Instance.ZoneConfig = map;
        ThemeManager.Instance.RegistTheme(map.zoneGameOjbectConfig, -1);
        Report.Event(RunConstants.EVENT_RUN, (RunConstants.PK_RUN_MAP, "specialmap"));
    }

    public virtual void ResetTheme()
    {
        var themes = ThemeManager.Instance;
        if (IsThemeActive())
        {
            themes.UnRegistTheme(zoneConfig!.zoneGameOjbectConfig);
            themes.ZoneConfig = null;
        }
        themes.UnRegistTheme(zoneGameobjectConfig);
    }

    /// <summary>Starts a ride on the event's own map. Called from the event's page.</summary>
    public virtual void ActivateMap()
    {
        if (zoneConfig?.targetWorld is null) return;
        HideDescUI();
        HideMenuUI();
        AudioGlobal.SwitchToUnpaused(0.01f);
        BossMissionManager.Instance.DeactivateBossMission();
        SpecialBossManager.Instance.DeactivateSpecialBossMission();
        GM.Instance.activeWorldState = ActiveWorldState.Special_Event;
        SetupTheme();
        isTokenGot = false;
        IsRunning = true;
        UpdateAnimalChance();
        SpecialEventManager.Instance.PushCurrentId(eventId);
        GM.Instance.StartGame();
        if (GM.Instance.gameState == GameState.Zoo) StayHome();
    }

    /// <summary>The ride did not begin because the ship was busy. Takes the map back, or the next ride would lead there.</summary>
    void StayHome()
    {
        GM.Instance.activeWorldState = ActiveWorldState.Normal;
        OnZooTransition();
    }

    /// <summary>Called when the player goes home or rides elsewhere.</summary>
    public void DeactivateMap()
    {
        ResetTheme();
        if (!IsRunning) return;
        IsRunning = false;
        SpecialEventManager.Instance.PopCurrentId();
    }

    /// <summary>Called for every ride, also when the player rides again without going home.</summary>
    protected virtual void BeginRun() => (tokensCollectedThisGame, isDoubleTokens) = (0, false);

    /// <summary>An event with a map of its own changes no other ride.</summary>
    public virtual void OnGameTransition()
    {
        BeginRun();
        if (zoneConfig is null && IsEventUnlocked() && GM.Instance.activeWorldState is ActiveWorldState.Normal or ActiveWorldState.Special_Event) SetupTheme();
    }

    public virtual void OnZooTransition() => DeactivateMap();

    /// <summary>On the event's own map nothing can be caught, because the player rides there for tokens.</summary>
    public virtual bool CanCaptureAnimal(Animal animal, ref bool handled)
    {
        handled |= IsRunning;
        return false;
    }

    /// <summary>
    /// Animals of an event's own map are only marked there. Elsewhere they run all year, and must look like any
    /// animal that the player may still lack.
    /// </summary>
    public virtual bool IsAnimalSpecial(AnimalVariantMetaBase variant) => zoneConfig is { } map
        ? IsThemeActive() && map.IsZoneAnimal(variant as AnimalVariantMeta)
        : variant is AnimalVariantMeta skin && Get<AnimalVariantOverrides>()?.overrideAnimals.Contains(skin) == true;
}
