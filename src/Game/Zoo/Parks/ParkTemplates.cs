/*
 * Builds the model of a park for those worlds that have an entry in habitats. The root holds two
 * groups, a building site and the finished park, and its ZooWorldEnclosure gets a reference to
 * both. Build takes most parts from the world's habitat, and Put hangs each on its group and
 * places it. The sights, which do not depend on the habitat, pass through Sight first and become
 * the steps of sceneryUpgrades.
 */
using System.Collections.Frozen;

namespace Trovano;

/// <summary>A park in the colours of its world: only lawns at first, and one more sight with every level. It is as large as the pen of a giant.</summary>
static class ParkTemplates
{
    const int Width = 40, Depth = 20;
    const float Middle = Width / 2f;

    static readonly FrozenDictionary<Area, string> habitats = new Dictionary<Area, string>
    {
        [Area.Savannah] = "savannah", [Area.jungle] = "rainforest", [Area.alpine] = "alp", [Area.outback] = "bushland", [Area.arctic] = "snowfield",
    }.ToFrozenDictionary();

    // Places are measured from the middle of the park.
    static readonly (string Prop, Vector2 Place, float Yaw, float Size)[] sights =
        [("fountain", new(0, 0), 0, 1.5f), ("roundabout", new(-11, 0.5f), 0, 0.9f),
            ("cafe", new(9.5f, 3.5f), 200, 1.3f), ("lighthouse", new(15.5f, 5.5f), 0, 1.1f)];

    static readonly (string Prop, Vector2 Place, float Size)[] garden =
    [
        ("topiary", new(-17, 7), 1), ("topiary", new(-17, -7), 1), ("topiary", new(17, -7), 1),
        ("flowerBed", new(-5, -7.4f), 1), ("flowerBed", new(5, -7.4f), 1),
        ("flowerBed", new(11, -7.4f), 1), ("blossoms", new(-4, 6.5f), 1), ("lantern", new(-6, -3.5f), 1),
        ("lantern", new(6, -3.5f), 1), ("balloonBunch", new(3.5f, -5), 1),
    ];

    [Template("ZooAirship/Parks/{area}")]
    static GameObject? Build(string area)
    {
        // Null for a text that names no Area, and for worlds without a habitat, such as
        // Area.ocean.
        if (!Enum.TryParse<Area>(area, out var world) || !habitats.TryGetValue(world, out var name)) return null;
        var habitat = Habitat.Require(name, typeof(ParkTemplates));
        var root = new GameObject(area + "Park") { Layer = Layers.Ground };
        var park = root.Add<ZooWorldEnclosure>();
        (park.areaNameEnum, park.isBig) = (world, true);
        park.unbuiltStuff = root.Add(new GameObject("unbuiltStuff"));
        Put(park.unbuiltStuff, habitat.Build("penSiteBig"), default);
        park.builtStuff = root.Add(new GameObject("builtStuff"));
        var ground = Put(park.builtStuff, ShipParts.Shadowless(habitat.Build("meadowBig")), default);
        ground.Name = "ground";
        foreach (var (prop, place, size) in garden) Put(park.builtStuff, habitat.Build(prop), place, size: size);
        Put(park.builtStuff, habitat.Build(habitat.Trees[0]), new(-8, 7), size: 0.9f);
        Put(park.builtStuff, habitat.Build(habitat.Trees[1]), new(3.5f, 7.4f), size: 0.9f);
        // Keeps the order of the table: the fountain is entry 0, the lighthouse entry 3. Moving a
        // row there changes its place among the upgrades.
        park.sceneryUpgrades = [.. sights.Select(sight => Put(park.builtStuff, Sight(sight.Prop), sight.Place, sight.Yaw, sight.Size))];
        root.Add<Collider>(static c => (c.Centre, c.Size) = (new(Middle, 0, 0), new(Width, 0.4f, Depth)));
        root.Add(EnclosureSign.Build(new(Middle, 0, 0)));
        return root;
    }

    /// <summary>
    /// An empty holder carries the prop. Put sets place, yaw and size on the holder, so the
    /// roundabout can turn inside it without disturbing them.
    /// </summary>
    static GameObject Sight(string prop)
    {
        var sight = ShipParts.Prop(prop);
        if (prop == "roundabout") sight.Add<AutoMover>(static m => m.Spin(Vector3.UnitY, roundSeconds: 15));
        return new GameObject(prop).With(sight);
    }

    /// <summary>
    /// Moves x by Middle, because the root lies at the park's edge: the roundabout's (-11, 0.5)
    /// becomes x = 9, z = 0.5.
    /// </summary>
    static GameObject Put(GameObject on, GameObject part, Vector2 place, float yaw = 0, float size = 1)
    {
        on.Add(part);
        (part.LocalPosition, part.LocalEuler, part.LocalScale) = (new(Middle + place.X, 0, place.Y), new(0, yaw, 0), new(size));
        return part;
    }
}
