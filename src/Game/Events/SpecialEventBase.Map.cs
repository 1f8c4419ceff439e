namespace Trovano;

// Its dress for ordinary runs, and the map of its own.
public partial class SpecialEventBase
{
    /// <summary>A run on its own map is under way.</summary>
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

    /// <summary>Sets out for its own map, from the festival's page.</summary>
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

    /// <summary>The ship was busy. If anything of the map stayed, the next ride would lead there.</summary>
    void StayHome()
    {
        GM.Instance.activeWorldState = ActiveWorldState.Normal;
        OnZooTransition();
    }

    public virtual void DeactivateMap() => ResetTheme();

    /// <summary>Also when the player rides again without going home.</summary>
    protected virtual void BeginRun() => (tokensCollectedThisGame, isDoubleTokens) = (0, false);

    /// <summary>An event with a map leaves all other runs alone.</summary>
    public virtual void OnGameTransition()
    {
        BeginRun();
        if (zoneConfig is null && IsEventUnlocked() && GM.Instance.activeWorldState is ActiveWorldState.Normal or ActiveWorldState.Special_Event) SetupTheme();
    }

    public virtual void OnZooTransition()
    {
        ResetTheme();
        if (!IsRunning) return;
        IsRunning = false;
        SpecialEventManager.Instance.PopCurrentId();
    }

    /// <summary>On its map nothing can be caught: one rides there for tokens.</summary>
    public virtual bool CanCaptureAnimal(Animal animal, ref bool handled)
    {
        handled |= IsRunning;
        return false;
    }

    /// <summary>The herd of its map only there: elsewhere the same animals run all year, and a player who lacks one wants to see that.</summary>
    public virtual bool IsAnimalSpecial(AnimalVariantMetaBase variant) => zoneConfig is { } map
        ? IsThemeActive() && map.IsZoneAnimal(variant as AnimalVariantMeta)
        : variant is AnimalVariantMeta skin && Get<AnimalVariantOverrides>()?.overrideAnimals.Contains(skin) == true;
}
