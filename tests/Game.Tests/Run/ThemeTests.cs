/*
 * Checks how festival themes alter what a run shows: its music, obstacles, crates, decorations,
 * colours and guests. Themes are loaded as configs or made on the spot, often with a chance raised
 * to 100 so that luck has no part, and registered with `ThemeManager` together with a weight.
 * Order matters: tests that look at the track enter the zoo, register the theme and only then set
 * out, so that the track is laid with the theme in force. Tests that only question the manager
 * register it within a run that has begun. Festive things are told from usual ones by the skin
 * they wear.
 */
namespace Game.Tests.Run;

/// <summary>Festivals change how a run looks, and none of its rules.</summary>
public class ThemeTests : RunGame
{
    static ThemeManager Themes => ThemeManager.Instance;

    static WorldThemeConfig Theme(string name) => Resources.Load<WorldThemeConfig>($"Ostrix/Prefabs/Theme/{name}WorldThemeConfig")!;

    static GameObject Thing(string thing) => Resources.Template($"Worlds/Savannah/{thing}")!;

    /// <summary>
    /// Each made-up theme has its own music, so the music that comes back tells which theme was
    /// drawn.
    /// </summary>
    static WorldThemeConfig Playing(string music, int priority) => new() { gameMusicId = music, priority = priority };

    [Fact]
    public void Heavier_themes_are_drawn_more_often()
    {
        BeginRun();
        // A weight of -1 leaves the theme its own priority, and another number takes its place.
        // The weights here are 100, 300 and 0, so "heavy" should come up in 300 of 400 draws, or
        // about 1500 of 2000.
        Themes.RegistTheme(Playing("light", 100), -1);
        Themes.RegistTheme(Playing("heavy", 1), 300);
        Themes.RegistTheme(Playing("never", 0), -1);
        var drawn = Enumerable.Range(0, 2000).CountBy(static _ => Themes.GetGameMusicId()).ToDictionary();
        // `CountBy` only has keys for what was drawn at least once, so a single draw of "never"
        // would show up here as a third key.
        Assert.Equal(["heavy", "light"], drawn.Keys.Order());
        Assert.InRange(drawn["heavy"], 1400, 1600);
    }

    [Fact]
    public void Lessons_and_hunts_for_bosses_wear_no_theme()
    {
        BeginRun();
        Themes.RegistTheme(Playing("worn", 100), -1);
        Assert.Equal("worn", Themes.GetGameMusicId());
        GM.Instance.activeWorldState = ActiveWorldState.Special_Boss;
        Assert.Equal("", Themes.GetGameMusicId());
        // Back to normal first, so that the second check rests on the lesson alone.
        GM.Instance.activeWorldState = ActiveWorldState.Normal;
        TutorialController.Instance.activeState = eTutorialState.Active;
        Assert.Equal("", Themes.GetGameMusicId());
    }

    [Fact]
    public void Brinks_and_air_look_the_same_in_every_season()
    {
        BeginRun();
        var theme = Theme("SnowMap");
        // At 100 a single call is enough to tell whether a thing gets replaced.
        foreach (var set in theme.obstacleReplacements!.store.Values) set.replacementPercentage = 100;
        theme.pickupReplacements!.crates.replacementPercentage = 100;
        Themes.RegistTheme(theme, -1);
        Assert.NotEqual(Thing("Obstacles/shrub"), Themes.GetReplacementLevelObject(Thing("Obstacles/shrub")));
        Assert.NotEqual(Thing("Pickups/coinCrate"), Themes.GetReplacementLevelObject(Thing("Pickups/coinCrate")));
        // The general replacement steps in for grass. It stays set for the loop below, where
        // arches, walls, bubbles and hazards must come back unchanged in spite of it.
        theme.levelObjReplacement = Thing("Obstacles/shrub");
        Assert.Equal(theme.levelObjReplacement, Themes.GetReplacementLevelObject(Thing("Obstacles/tallGrass")));
        foreach (string same in (string[])["Obstacles/rockArch", "Walls/Straight0", "Pickups/bubble", "Hazards/fire", "Hazards/waterPool"])
            Assert.Equal(Thing(same), Themes.GetReplacementLevelObject(Thing(same)));
    }

    [Theory, InlineData(Area.Savannah), InlineData(Area.jungle), InlineData(Area.greatwall)]
    public void The_first_crates_of_a_ride_can_all_be_the_festivals_own(Area area)
    {
        EnterTheZoo();
        var halloween = Theme("Halloween");
        halloween.firstCrates = 100;
        Themes.RegistTheme(halloween, -1);
        // With a weight of 1000, "Stars" would win nearly all ordinary draws. The first crates
        // must be cauldrons nevertheless, because `firstCrates` is 100.
        Themes.RegistTheme(Theme("Stars"), 1000);
        SetOut(area);
        // Other pieces may follow close behind the first one, with crates of their own.
        string start = Track.currentWorld!.activeStartingChunk!.Object.Name;
        var crates = Track.currentBlocks.Where(block => block.combinedInstance?.Name == $"{start} [CMC]")
            .SelectMany(static block => block.poolSpawnedObjects).Where(static o => o.Get<Pickup>() is not null);
        // `Assert.All` passes on an empty list, so there have to be crates before their names
        // prove anything.
        Assert.NotEmpty(crates);
        Assert.All(crates, static crate => Assert.Equal("cauldron", crate.Name.Replace("(Clone)", "")));
    }

    [Theory, InlineData("Anniversary", Area.Savannah), InlineData("MidAutumn", Area.greatwall), InlineData("Halloween", Area.jungle)]
    public void Each_place_on_an_obstacle_bears_one_decoration_which_goes_when_the_obstacle_is_smashed(string theme, Area area)
    {
        EnterTheZoo();
        Themes.RegistTheme(Theme(theme), -1);
        SetOut(area);
        var all = new List<Obstacle>();
        int decorated = 0;
        LeadAlong(500, step: 8, eachStep: () =>
        {
            all.Clear();
            Scene.GetAll(all);
            // Runs again at each step, while the same obstacles are still in the scene. Leaving
            // out smashed ones keeps an obstacle from being smashed and counted twice.
            foreach (var obstacle in all.Where(static o => o.extraGreeblesSpawned.Count > 0 && o is { smashed: false, destructionEffectsPrefab: not null }))
            {
                decorated++;
                // A copy, so that the check after the smash still knows what hung there, whatever
                // becomes of the obstacle's own list.
                var hung = obstacle.extraGreeblesSpawned.ToArray();
                // Positions are compared in tenths: 1.23 and 1.24 both become 12 and count as one
                // place. Two decorations on the same spot therefore fail, even if they differ by a
                // hair.
                Assert.Distinct(hung.Select(static thing => Vector3.Round(thing.Position * 10)));
                obstacle.DestroyObstacle();
                Assert.DoesNotContain(hung, static thing => thing.Shown);
            }
        });
        // The lower bound makes sure that the checks in the loop ran on at least a handful of
        // obstacles.
        Assert.InRange(decorated, 5, 500);
    }

    [Fact]
    public void A_developer_can_ask_for_crates_instead_of_obstacles()
    {
        BeginRun();
        var theme = Theme("SnowMap");
        theme.pickupReplacements!.crates.replacementPercentage = 100;
        Themes.RegistTheme(theme, -1);
        CheatOptions.Current.ReplaceObstacleWithPickup = 100;
        var crate = Themes.GetReplacementLevelObject(Thing("Obstacles/shrub")).Get<PickupAnniversary>();
        Assert.NotNull(crate);

        // Its token would be worthless once the festival is over.
        crate.eventId = "Christmas2025";
        // The event was changed on the very component that the first call handed out. Both chances
        // are still 100, so only the other event can be why the shrub stays a shrub.
        Assert.Equal(Thing("Obstacles/shrub"), Themes.GetReplacementLevelObject(Thing("Obstacles/shrub")));
    }

    [Theory]
    [InlineData(Area.arctic, "igloo", "wreath"), InlineData(Area.greatwall, "moonGate", "garland"), InlineData(Area.Savannah, "boulder", null)]
    public void Wreaths_hang_on_doors_and_garlands_in_gates(Area area, string thing, string? hangs)
    {
        BeginRun(area);
        Themes.RegistTheme(Theme("SnowMap"), -1);
        var obstacle = Resources.Template($"Worlds/{area}/Obstacles/{thing}")!.Copy().Get<Obstacle>();
        var hung = Themes.AddGreeblesToObstacles(obstacle, spawnFromPool: false)!.Select(static o => o.Name.Replace("(Clone)", ""));
        // Neither wreath nor garland gives null, which is just what the boulder expects. Other
        // decorations may hang there without failing the test.
        Assert.Equal(hangs, hung.FirstOrDefault(static name => name is "wreath" or "garland"));
    }

    [Fact]
    public void A_theme_may_know_more_for_one_world()
    {
        // The same config is asked in two worlds. Its answer changes from no to yes, so it depends
        // on the world that is loaded and not on the theme alone.
        var theme = Theme("Halloween");
        BeginRun();
        Assert.False(theme.HasObstacleReplacements(ObstacleType.Shrub));
        EnterTheZoo();
        SetOut(Area.insect);
        Assert.True(theme.HasObstacleReplacements(ObstacleType.Shrub));
    }

    [Fact]
    public void Winter_paints_trees_and_hills_white_and_leaves_water_and_lava()
    {
        EnterTheZoo();
        Themes.RegistTheme(Theme("Snow"), -1);
        SetOut();
        var zones = Track.currentWorld!.activeZones;
        var land = zones[0].groundMaterial!;
        // Snow shows as a mean of red, green and blue above 0.8.
        Assert.True(Brightness(LandColour.Leaf) > 0.8f);
        Assert.Equal(Usual(0, LandColour.Water), land.Colours[(int)LandColour.Water]);
        // In each zone the bloom either keeps its usual colour or is usually see-through, with an
        // alpha below 0.9. Opaque blooms are thus the ones that may not be painted over.
        Assert.All(zones, static (zone, i) => Assert.True(Usual(i, LandColour.Bloom).A < 0.9f
            || Usual(i, LandColour.Bloom) == zone.groundMaterial!.Colours[(int)LandColour.Bloom]));
        // The far hills have to wear the palette of the first zone, or they would keep their old
        // colours behind a white land.
        Assert.Contains(Scene.First<Backdrop>()!.Object.All<MeshRenderer>(hidden: true), renderer => renderer.Skin == zones[0].materialPalette[(int)Paint.Far]);

        // The next ride without the festival is green again.
        EnterTheZoo();
        SetOut();
        Assert.Equal(Usual(0, LandColour.Leaf), Track.currentWorld!.activeZones[0].groundMaterial!.Colours[(int)LandColour.Leaf]);

        // `is var colour` only gives the colour a name within the expression. It matches whatever
        // it is given, so the 0 is not reached.
        float Brightness(LandColour slot) => land.Colours[(int)slot] is var colour ? (colour.R + colour.G + colour.B) / 3 : 0;
        // Reads the colours from the scenery by the land's name and not from the running zone,
        // which gives a measure that the theme has not touched.
        static Colour Usual(int zone, LandColour slot) =>
            Trovano.Scenery.Skin("Savannah", Track.currentWorld!.activeZones[zone].land, Paint.Land).Colours[(int)slot];
    }

    /// <summary>The theme of races only changes the tracks of races.</summary>
    public static readonly TheoryData<string> All = [.. Content.Names("Zoo/Themes").Where(static name => name != "Race")];

    [Theory, MemberData(nameof(All))]
    public void Every_theme_dresses_a_run(string name)
    {
        EnterTheZoo();
        Themes.RegistTheme(Theme(name), -1);
        SetOut();
        int festive = 0;
        // A thing that stays for several steps is counted at each of them. The sum is no number of
        // things and only serves to show that there were some.
        LeadAlong(700, () => festive += Track.currentBlocks.Sum(static block => block.poolSpawnedObjects.Count(static o => o.Alive && IsFestive(o))), step: 8);
        Assert.True(festive > 0);
        NothingWentWrong();
    }

    [Theory, InlineData("Easter", Area.ocean), InlineData("SeasonSpring", Area.Savannah), InlineData("Easter", Area.jurassic)]
    public void What_a_theme_plants_becomes_part_of_the_track(string theme, Area area)
    {
        EnterTheZoo();
        Themes.RegistTheme(Theme(theme), -1);
        SetOut(area);
        var joined = new List<MeshRenderer>();
        // Looks at the joined pieces that are kept for laying, hidden ones included, and not at
        // what stands in the scene. The festival's skin on a mesh with triangles shows that its
        // plants were built into the piece.
        foreach (var piece in ChunkMeshCombiner.Instance.cachedChunks.Values) piece.GetAll(joined, hidden: true);
        Assert.Contains(joined, static mesh => mesh.Skin == Trovano.Scenery.Skin("Festivals", "all", Paint.Things) && mesh.Mesh is { Triangles: > 0 });
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Nothing_festive_stays_behind_after_a_run(bool retry)
    {
        EnterTheZoo();
        var theme = Theme("Easter");
        foreach (var set in theme.obstacleReplacements!.store.Values) set.replacementPercentage = 100;
        Themes.RegistTheme(theme, -1);
        SetOut();
        LeadAlong(300, step: 8);
        // Something festive must be there before the world is packed up, or finding nothing
        // afterwards would prove nothing.
        Assert.NotEmpty(Festive());
        Track.PackUpWorld(retry);
        // Lets a frame pass between packing up and looking.
        Loop.Frame();
        Assert.Empty(Festive());
    }

    /// <summary>
    /// Gives names and not a count, so that a failure tells what stayed behind. Only things with a
    /// `ZoneSpecificColorObject` that are alive and shown are looked at.
    /// </summary>
    static IEnumerable<string> Festive()
    {
        var all = new List<ZoneSpecificColorObject>();
        Scene.GetAll(all);
        return all.Where(static thing => thing.Object is { Alive: true, Shown: true } && IsFestive(thing.Object)).Select(static thing => thing.Object.Name);
    }

    /// <summary>
    /// A thing without a renderer or without a skin is not festive; the pattern rules out null
    /// before skins are compared.
    /// </summary>
    static bool IsFestive(GameObject thing) => thing.Get<MeshRenderer>()?.Skin is { } skin && skin == Trovano.Scenery.Skin("Festivals", "all", Paint.Things);

    [Fact]
    public void A_festivals_map_has_its_own_world_and_guests()
    {
        EnterTheZoo();
        var map = Resources.Load<StandaloneZoneConfig>("Events/GenericSeasonalEvent/Config/CNY/NewYearStandaloneZoneConfig")!;
        // World and zones are those of the real map, so the missing first piece is the reason why
        // the manager does not keep this one and reads back null.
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
    public void Ribbons_fly_before_the_airship_until_a_run_begins()
    {
        EnterTheZoo();
        var editions = Json.Object(Content.Text("Publisher/Online/Festivals"))![OnlineParameConstants.THEME_CONFIG]!["@pick"]!.AsArray();
        Themes.onlineData = Json.Read<ThemeOnlineData>(editions[0]!.ToJsonString())!;
        // Cleared after the data is in place, and only then is the ribbon awaited.
        Themes.zooInitTheme = false;
        PlayUntil(static () => Themes.shipCameraEffect is { Alive: true }, atMost: 5);
        SetOut();
        Assert.Null(Themes.shipCameraEffect);
    }

    [Fact]
    public void Nobody_sees_snow_fall_in_the_arctic_twice()
    {
        BeginRun(Area.arctic);
        Assert.False(Theme("Snow").IsAvailable());
        // The second theme shows that the arctic turns away snow and not festivals in general.
        Assert.True(Theme("Halloween").IsAvailable());
    }
}
