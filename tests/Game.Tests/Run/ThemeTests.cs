namespace Game.Tests.Run;

/// <summary>What festivals do to a run: they change its dress and leave its rules alone.</summary>
public class ThemeTests : RunGame
{
    static ThemeManager Themes => ThemeManager.Instance;

    static WorldThemeConfig Theme(string name) => Resources.Load<WorldThemeConfig>($"Ostrix/Prefabs/Theme/{name}WorldThemeConfig")!;

    static GameObject Thing(string thing) => Resources.Template($"Worlds/Savannah/{thing}")!;

    static WorldThemeConfig Playing(string music, int priority) => new() { gameMusicId = music, priority = priority };

    [Fact]
    public void Heavier_themes_are_drawn_more_often()
    {
        BeginRun();
        Themes.RegistTheme(Playing("light", 100), -1);
        Themes.RegistTheme(Playing("heavy", 1), 300);
        Themes.RegistTheme(Playing("never", 0), -1);
        var drawn = Enumerable.Range(0, 2000).CountBy(static _ => Themes.GetGameMusicId()).ToDictionary();
        Assert.Equal(["heavy", "light"], drawn.Keys.Order());
        Assert.InRange(drawn["heavy"], 1400, 1600);

        GM.Instance.activeWorldState = ActiveWorldState.Special_Boss;
        Assert.Equal("", Themes.GetGameMusicId());
    }

    [Fact]
    public void Brinks_and_air_look_the_same_in_every_season()
    {
        BeginRun();
        var theme = Theme("SnowMap");
        foreach (var set in theme.obstacleReplacements!.store.Values) set.replacementPercentage = 100;
        theme.pickupReplacements!.crates.replacementPercentage = 100;
        Themes.RegistTheme(theme, -1);
        Assert.NotEqual(Thing("Obstacles/shrub"), Themes.GetReplacementLevelObject(Thing("Obstacles/shrub")));
        Assert.NotEqual(Thing("Pickups/coinCrate"), Themes.GetReplacementLevelObject(Thing("Pickups/coinCrate")));
        foreach (string same in (string[])["Obstacles/rockArch", "Walls/Straight0", "Pickups/bubble"])
            Assert.Equal(Thing(same), Themes.GetReplacementLevelObject(Thing(same)));
    }

    public static readonly TheoryData<string> All = [.. Content.Names("Zoo/Themes")];

    [Theory, MemberData(nameof(All))]
    public void Every_theme_dresses_a_run(string name)
    {
        EnterTheZoo();
        Themes.RegistTheme(Theme(name), -1);
        SetOut();
        int festive = 0;
        LeadAlong(700, () => festive += Track.currentBlocks.Sum(static block => block.poolSpawnedObjects.Count(static o => o.Alive && IsFestive(o))), step: 8);
        Assert.True(festive > 0);
        NothingWentWrong();
    }

    /// <summary>Its colours are those of festivals.</summary>
    static bool IsFestive(GameObject thing) => thing.Get<MeshRenderer>()?.Skin is { } skin && skin == Trovano.Scenery.Skin("Festivals", "all", Paint.Things);

    [Fact]
    public void A_festivals_map_has_its_own_world_and_guests()
    {
        EnterTheZoo();
        var map = Resources.Load<StandaloneZoneConfig>("Events/GenericSeasonalEvent/Config/CNY/NewYearStandaloneZoneConfig")!;
        Themes.ZoneConfig = new() { name = "no first piece", targetWorld = map.targetWorld, zoneDefs = map.zoneDefs };
        Assert.Null(Themes.ZoneConfig);

        Themes.ZoneConfig = map;
        Assert.True(map.IsZoneGenus(GenusName.nian));
        Assert.False(map.IsZoneGenus(GenusName.zebra));
        SetOut(state: ActiveWorldState.Special_Event);
        Assert.Equal(Area.greatwall, Track.LoadedArea);
        LeadAlong(300, step: 8);
        NothingWentWrong();
    }

    [Fact]
    public void Nobody_sees_snow_fall_in_the_arctic_twice()
    {
        BeginRun(Area.arctic);
        Assert.False(Theme("Snow").IsAvailable());
        Assert.True(Theme("Halloween").IsAvailable());
    }
}
