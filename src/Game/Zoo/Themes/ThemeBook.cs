/*
 * Turns the content files of festivals into the objects that the game works with. NameIn tells
 * from the end of a path whether it means a theme or a map and looks for the file; Has and both
 * finders rely on it, so they agree on what exists. FindTheme has Build fill a theme from its
 * plan, first for everywhere, then for single worlds. FindMap builds a world, mixes guests into
 * its herds and loads the map's theme through Resources. ZooThemes reads no file.
 */
namespace Trovano;

/// <summary>Makes themes and maps of festivals from their files, by the paths under which events ask for them.</summary>
static class ThemeBook
{
    const string Theme = "WorldThemeConfig", Map = "StandaloneZoneConfig";

    /// <summary>Finds the file for a path like "Ostrix/Prefabs/Theme/SnowWorldThemeConfig", whose last part begins with the file's name.</summary>
    static string? NameIn(string path, string kind, string folder)
    {
        if (!path.EndsWith(kind, StringComparison.OrdinalIgnoreCase)) return null;
        // Leaves "Snow" of the path above. Without a slash, LastIndexOf gives -1 and the cut
        // starts at 0.
        string name = path[(path.LastIndexOf('/') + 1)..^kind.Length];
        // Returns the name as the folder spells it, not as the path does, because callers build
        // the content path from it.
        return Array.Find(Content.Names(folder), known => known.Equals(name, StringComparison.OrdinalIgnoreCase));
    }

    public static bool Has(string path) => (NameIn(path, Theme, "Zoo/Themes") ?? NameIn(path, Map, "Zoo/Maps")) is not null;

    public static WorldThemeConfig? FindTheme(string path) => NameIn(path, Theme, "Zoo/Themes") is { } name ? Build(name) : null;

    static WorldThemeConfig Build(string name)
    {
        var plan = Content.Read<ThemePlan>($"Zoo/Themes/{name}");
        // A part that the plan does not name stays null, and ThemeManager passes over themes by
        // testing for just that.
        var theme = new WorldThemeConfig
        {
            name = name, priority = plan.Priority, gameMusicId = plan.Music, firstCrates = plan.FirstCrates, ignoreKeys = [.. plan.NotIn],
            obstacleReplacements = plan.Everywhere.Obstacles(), greebleReplacements = plan.Everywhere.Greebles(),
            colours = plan.Everywhere.Colours,
            horizon = plan.Horizon is { } sight ? Resources.Template($"Festivals/Horizon/{sight}") : null,
            levelObjReplacement = plan.Growth is { } growth ? Resources.Template($"Festivals/Growth/{growth}") : null,
            flagReplacement = plan.Flag is { } flag ? Resources.Template($"Festivals/Flags/{flag}") : null,
            lightOverride = plan.Light is { } light ? Resources.Template($"Festivals/Lights/{light}")?.Get<WorldLight>() : null,
            sceneParticleSystem = plan.Particles is { } particles ? Resources.Template($"Festivals/Weather/{particles}") : null,
        };
        foreach (var (world, dress) in plan.In)
        {
            // Enum.Parse minds upper and lower case and throws for unknown names, so the plan must
            // write "Savannah" but "jungle".
            theme.specialObstacleReplacements.Add(new() { area = Enum.Parse<Area>(world), obstacleReplacements = dress.Obstacles() });
            theme.specialGreebleReplacements.Add(new() { area = Enum.Parse<Area>(world), greebleReplacements = dress.Greebles() });
            theme.specialColours.Add(Enum.Parse<Area>(world), dress.Colours);
        }
        plan.Followers?.Fill(theme.animalFollowerReplacements!.followers, "Followers", static made => made.Get<AnimalFollower>());
        var crates = theme.pickupReplacements!.crates;
        plan.Crates?.Fill(crates, "Crates", static made => made.Get<Pickup>());
        // Fill sets the chance of the first ship only. Without this copy, made after it, ChanceOn
        // would give 0 for the other two.
        crates.replacementPercentageSpace = crates.replacementPercentageOcean = crates.replacementPercentage;
        return theme;
    }

    public static StandaloneZoneConfig? FindMap(string path)
    {
        if (NameIn(path, Map, "Zoo/Maps") is not { } name) return null;
        var plan = Content.Read<FestivalMapPlan>($"Zoo/Maps/{name}");
        if (Resources.Build($"Worlds/{plan.World}/{plan.World}World")?.Get<WorldDef>() is not { } world) return null;
        foreach (var zone in world.zoneDefs) zone.herdAnimals = [.. zone.herdAnimals, .. Guests(plan, zone)];
        return new()
        {
            name = name, targetWorld = WorldManager.Instance.GetWorldMetaByArea(plan.World), startingChunk = world.startingChunk, zoneDefs = world.zoneDefs,
            zoneGameOjbectConfig = Resources.Load<WorldThemeConfig>(plan.Theme + Theme),
        };
    }

    /// <summary>
    /// Weighs the guests so that each gets its Share of the zone's total, not of the old herds. If
    /// the herds weigh 6 and the shares are 0.1 and 0.3, the total is 6 / 0.6 = 10 and the guests
    /// weigh 1 and 3. The shares must add up to less than 1.
    /// </summary>
    static IEnumerable<AnimalSpawn> Guests(FestivalMapPlan plan, ZoneDef zone)
    {
        float own = zone.herdAnimals.Sum(static herd => herd.spawnChanceMultiplier), all = own / (1 - plan.Herd.Sum(static row => row.Share));
        return plan.Herd.Select(row => new AnimalSpawn { genusName = row.Genus, spawnChanceMultiplier = row.Share * all, specifySkin = row.Skins });
    }

    /// <summary>What flies in front of the zoo's camera, for each of the three ships.</summary>
    public static IEnumerable<ZooThemeConfig> ZooThemes()
    {
        yield return new()
        {
            priority = 100,
            shipConfigs =
            [
                new() { airshipType = ZooAirshipType.REGULAR, cameraEffect = Resources.Template("Festivals/Camera/Ribbons") },
                new() { airshipType = ZooAirshipType.SPACE, cameraEffect = Resources.Template("Festivals/Camera/Ribbons") },
                new() { airshipType = ZooAirshipType.OCEAN, cameraEffect = Resources.Template("Festivals/Camera/SeaBubbles") },
            ],
        };
    }
}
