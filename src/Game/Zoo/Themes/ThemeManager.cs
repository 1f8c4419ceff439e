namespace Trovano;

/// <summary>
/// Dresses worlds for festivals. The publisher, festivals and races say which themes are active, and one of them is drawn for each thing on
/// the track. Without a theme everything looks as usual.
/// </summary>
public sealed partial class ThemeManager : Singleton<ThemeManager>
{
    /// <summary>During the sale for new players only the theme of its map is used, or it would snow on the map's spring.</summary>
    public bool isNewUserSaleEvent;

    /// <summary>In the order in which they were registered.</summary>
    public List<WorldThemeConfig> activeWorldThemes = [];
    public List<ZooThemeConfig> activeZooThemes = [];

    List<WorldThemeConfig> mapThemes = [];

    List<WorldThemeConfig> Worn => isNewUserSaleEvent && !PVPManager.IsRacing ? mapThemes : activeWorldThemes;

    public ThemeOnlineData onlineData = new();

    /// <summary>Switches off all replacements on the track.</summary>
    public bool disableWorldTheme;

    StandaloneZoneConfig? _zoneConfig;

    /// <summary>The map of a festival, if rides go there. Races never do.</summary>
    public StandaloneZoneConfig? ZoneConfig
    {
        get => PVPManager.IsRacing ? null : _zoneConfig;
        set
        {
            _zoneConfig = value is { IsWhole: true } ? value : null;
            mapThemes = _zoneConfig?.zoneGameOjbectConfig is { } own ? [own] : [];
        }
    }

    static ThemeManager()
    {
        Resources.Register(ThemeBook.FindTheme);
        Resources.Register(ThemeBook.FindMap);
    }

    public override void OnCreate()
    {
        base.OnCreate();
        onlineData = ThemeOnlineData.Create();
        activeZooThemes = [.. ThemeBook.ZooThemes()];
    }

    public override void OnStart()
    {
        foreach (string name in onlineData.zoneEffect.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            RegistTheme(Resources.Load<WorldThemeConfig>($"Ostrix/Prefabs/Theme/{name}WorldThemeConfig"), -1);
    }

    /// <param name="priority">0 or less keeps the priority that the theme has.</param>
    public void RegistTheme(WorldThemeConfig? theme, int priority)
    {
        if (theme is null) return;
        if (!activeWorldThemes.Contains(theme)) activeWorldThemes.Add(theme);
        if (priority > 0) theme.priority = priority;
    }

    public void UnRegistTheme(WorldThemeConfig? theme)
    {
        if (theme is not null) activeWorldThemes.Remove(theme);
    }

    /// <summary>Draws one of the active themes that fit. Lessons and fights with a special boss have none.</summary>
    WorldThemeConfig? GetActiveWorldTheme(Predicate<WorldThemeConfig> filter) =>
        Worn.Count > 0 && TutorialController.Instance.IsComplete && GM.Instance.activeWorldState != ActiveWorldState.Special_Boss
            ? DrawTheme(filter) : null;

    WorldThemeConfig? DrawTheme(Predicate<WorldThemeConfig> filter) =>
        Draw(Worn, static theme => theme.IsAvailable() ? theme.priority : 0, filter);

    /// <summary>Draws one of the themes that fit, by their weights. A ride calls this all the time, so it allocates nothing.</summary>
    static T? Draw<T>(List<T> themes, Func<T, int> weight, Predicate<T> fits) where T : class
    {
        int all = 0;
        foreach (var theme in themes) all += WeightOf(theme);
        if (all == 0) return null;
        int drawn = PVPRandom.Range(0, all);
        foreach (var theme in themes)
            if ((drawn -= WeightOf(theme)) < 0) return theme;
        return null;

        int WeightOf(T theme) => fits(theme) ? Math.Max(weight(theme), 0) : 0;
    }

    /// <summary>A number from 0 to 99.</summary>
    static int Percent() => PVPRandom.Range(0, 100);

    public string GetGameMusicId() => GetActiveWorldTheme(static theme => theme.gameMusicId != "")?.gameMusicId ?? "";

    public GameObject? GetReplacementAnimalFollower()
    {
        if (GetActiveWorldTheme(static theme => theme.HasAnimalFollowerReplacements())?.GetAnimalFollowerReplacements() is not { } followers) return null;
        return followers.replacementPercentage > Percent() ? followers.objects[PVPRandom.Range(0, followers.objects.Count)]?.Object : null;
    }

    public void CreatePools()
    {
        if (disableWorldTheme) return;
        foreach (var theme in Worn)
            if (theme.priority > 0) theme.ModifyPools(PoolOperation.Create);
    }

    public void DestroyPools(bool retry)
    {
        foreach (var theme in activeWorldThemes) theme.ModifyPools(retry ? PoolOperation.Recycle : PoolOperation.Destroy);
    }
}
