/*
 * Assembles a world object from the plans of its area: the start piece, the zones with their
 * pieces, the boss tracks, the side walls, and the backdrop with its light and footsteps. Each
 * finished piece goes through Keep, which hangs it below one parent and collects it in a list. The
 * piece array and the pool of templates are drawn from that list, so they can only be filled once
 * all pieces are built. Colours come last in each zone, as they follow from its land.
 */
namespace Trovano;

/// <summary>Builds the world of an area from its files.</summary>
static class WorldBuilder
{
    /// <summary>The names of the colours that an effect can take from its zone. They are the same in every world.</summary>
    public static IEnumerable<string> Tints => ColoursOfEffects(new Skin("any", new Colour[Skin.Slots]), []).Select(static tint => tint.key);

    [Template("Worlds/{area}/{name}World")]
    static GameObject? Build(string area, string name)
    {
        // Only a path that names the area twice, such as Worlds/arctic/arcticWorld, gives a world.
        // Any other gives null.
        if (area != name || !Enum.TryParse<Area>(area, out var known) || known == Area.None) return null;
        var plan = WorldPlan.Of(area);
        var root = new GameObject(name + "World");
        var pieces = root.Add(new GameObject("pieces"));
        var all = new List<LevelChunk>();
        var world = area == nameof(Area.arctic) ? root.Add<ArcticWorldDef>() : root.Add<WorldDef>();
        world.startingChunk = Keep(new PieceBuilder(area, SurfacesOf(plan), [.. plan.Lender.Things, .. plan.Things]) { Sights = plan.Sights }.Build("start",
            plan.Start ?? plan.Lender.Start!));
        // Zones and herds are paired by position, and Zip stops at the shorter list. A zone
        // without its own entry in Herds would silently be missing.
        world.zoneDefs = [.. plan.Zones.Zip(Herds.Of(Enum.Parse<Area>(area)), (zone, herd) => MakeZone(area, plan, zone, herd, Keep))];
        // Needs the finished zones, and passes its own pieces through Keep so that they are listed
        // too.
        world.bossMissionLevels = BossTracks.Of(area, world.zoneDefs, Keep);
        // CombineChunk finds pieces here by the name of their object and takes the first match. A
        // piece that is kept after this line would not be found, and one with a repeated name
        // would be hidden by the earlier one.
        world.chunkArray = [.. all];
        FillWalls(world, area);
        world.PrefabsToPool =
        [
            .. Enum.GetValues<WallKind>().SelectMany(kind => TrackThings.Walls(area, kind)),
            .. ThingsOf(all),
            .. world.zoneDefs.SelectMany(z => z.randomObstacles)
        ];
        // Pieces and zones often share templates, so each is listed once.
        world.PrefabsToPool = [.. world.PrefabsToPool.Distinct()];
        var backdrop = root.Add(Backdrop.Build(plan.Place, plan.Zones));
        var lights = Array.ConvertAll(plan.Zones, zone => LightOf(plan, zone));
        // ZoneAir reads lights and steps by the number of the zone. Zones without their own light
        // therefore keep a null in the list, which is emptied only if none has one.
        root.Add<ZoneAir>(air =>
        {
            (air.backdrop, air.lights) = (backdrop.Get<Backdrop>(), lights.Any(static own => own is not null) ? lights : []);
            air.steps = Array.ConvertAll(plan.Zones, zone => Place.Named(plan.Place).Zone(zone).Steps ?? Footing.Earth);
        });
        world.farTrack = root.Add(new GameObject("far track")).Add<FarTrack>();
        if (Screen.IsSeen) _ = Scenery.Prepare(plan.Place);
        return root;

        LevelChunk Keep(LevelChunk piece)
        {
            pieces.Add(piece.Object);
            all.Add(piece);
            return piece;
        }
    }

    static Lighting? LightOf(WorldPlan world, string zone) => Place.Named(world.Place).Zone(zone).Light is { } own ? Lighting.Of(own) : null;

    static IEnumerable<GameObject> ThingsOf(List<LevelChunk> pieces) =>
        pieces.SelectMany(static piece => piece.Object.All<LevelPrefabSpawner>(hidden: true)).SelectMany(static place => place.realLevelPrefabArray);

    static ZoneDef MakeZone(string area, WorldPlan world, string name, HerdRow[] herd, Func<LevelChunk, LevelChunk> keep)
    {
        var plan = ZonePlan.Of(area, name);
        var builder = new PieceBuilder(area, SurfacesOf(world, plan), [.. world.Lender.Things, .. world.Things, .. plan.Things])
        {
            Sights = plan.Sights.Length > 0 ? plan.Sights : world.Sights
        };
        // A zone's decoration or obstacles replace the world's as a whole: chance, spacing and
        // props are not mixed.
        var (decoration, obstacles) = (plan.Decoration ?? world.Decoration, plan.Obstacles ?? world.Obstacles);
        // The greebles and their colour pointers must come from the same props in the same order,
        // since one index picks from both. The last zone gets no transition piece, even if its
        // plan has a gate.
        var zone = new ZoneDef
        {
            titleTerm = plan.Title,
            place = world.Place,
            land = name,
            herdAnimals = SpawnsOf(herd),
            metersPerAnimal = plan.MetresPerAnimal,
            transitionChunk = plan.Gate is { } gate && name != world.Zones[^1] ? keep(builder.Build(name + "Gate", gate)) : null,
            levelChunks = [.. plan.Pieces.Select(piece => keep(builder.Build(piece.Key, piece.Value)))],
            createCustomGroundPlane = true,
            greebleSpawnChance = decoration.Chance,
            greebleGridSize = decoration.Grid,
            greebles = [.. decoration.Props.Select(prop => Resources.Template($"Worlds/{area}/Greebles/{prop}")!)],
            greebleColourPointers = [.. decoration.Props.Select(prop => (int)Scenery.About(world.Place, prop).Paint)],
            randomObstacleChance = obstacles.Chance,
            minObstacleDist = obstacles.Apart,
            randomObstacles = [.. obstacles.Props.Select(prop => TrackThings.Find(area, prop))],
            effects = plan.Effects,
        };
        // Fills the palette, the ground and the effect colours without changing a skin. It reads
        // place, land and effects, so these must be set before.
        zone.Wear(static (skin, _) => skin);
        return zone;
    }

    internal static AnimalSpawn[] SpawnsOf(HerdRow[] herd) =>
        Array.ConvertAll(herd, static row => new AnimalSpawn { genusName = row.Genus, spawnChanceMultiplier = row.Share, specifySkin = row.Skins });

    /// <summary>
    /// Surfaces are keyed by the first character of their name, so two in one world plan must not
    /// share it. If the world has a and b and the zone b and c, the result is the world's a and the
    /// zone's b and c. The dictionary is new for each call, so a zone leaves the world's plan
    /// untouched.
    /// </summary>
    internal static Dictionary<char, SurfacePlan> SurfacesOf(WorldPlan world, ZonePlan? zone = null)
    {
        var all = world.Surfaces.ToDictionary(static pair => pair.Key[0], static pair => pair.Value);
        if (zone is not null)
            foreach (var (letter, surface) in zone.Surfaces) all[letter[0]] = surface;
        return all;
    }

    /// <summary>The colours of a zone's effects. They follow from its land, unless the zone's file gives others.</summary>
    internal static IEnumerable<PfxColorDef> ColoursOfEffects(Skin land, Dictionary<string, Colour> told)
    {
        const float dustIsPaler = 0.5f;
        var colours = new Dictionary<string, Colour>
        {
            [PfxColorDef.Dust] = Colour.Lerp(Of(LandColour.GroundLight), Colour.White, dustIsPaler),
            ["rock"] = Of(LandColour.Rock),
            ["leaves"] = Of(LandColour.Leaf),
            ["wood"] = Of(LandColour.Bark),
        };
        // Told colours come last, so they override the derived ones and can add further names.
        foreach (var (key, colour) in told) colours[key] = colour;
        return colours.Select(static pair => new PfxColorDef(pair.Key, pair.Value));

        Colour Of(LandColour slot) => land.Colours[(int)slot].WithAlpha(1);
    }

    /// <summary>
    /// Each kind is assigned by hand. A new WallKind would be pooled by itself, but needs its own
    /// field and line here to be laid as a tile. The index in each array is the variant.
    /// </summary>
    static void FillWalls(WorldDef world, string area)
    {
        world.sideObstacleStraight = Tiles(WallKind.Straight);
        world.sideObstacleWiden2 = Tiles(WallKind.Widen2);
        world.sideObstacleWiden4 = Tiles(WallKind.Widen4);
        world.sideObstacleNarrow2 = Tiles(WallKind.Narrow2);
        world.sideObstacleNarrow4 = Tiles(WallKind.Narrow4);
        world.sideObstacleStraightLow = Tiles(WallKind.StraightLow);
        world.sideObstacleWiden2Low = Tiles(WallKind.Widen2Low);
        world.sideObstacleWiden4Low = Tiles(WallKind.Widen4Low);
        world.sideObstacleNarrow2Low = Tiles(WallKind.Narrow2Low);
        world.sideObstacleNarrow4Low = Tiles(WallKind.Narrow4Low);
        world.sideObstacleLoToHi = Tiles(WallKind.LoToHi);
        world.sideObstacleHiToLo = Tiles(WallKind.HiToLo);

        Obstacle[] Tiles(WallKind kind) => [.. TrackThings.Walls(area, kind).Select(static wall => wall.Get<Obstacle>()!)];
    }
}
