using System.Collections.Frozen;

namespace Trovano;

/// <summary>Builds the decorations. "Decoration/Decoration2001" is one for the ship; a pen's decoration has a home, a fence and a ground.</summary>
static class DecorationTemplates
{
    /// <summary>How close the camera comes, and how high above the thing's foot it looks.</summary>
    const float Near = 74, NearBow = 52, LookHeight = 4;

    const float TouchWidth = 4.5f, TouchHeight = 9, GateWidth = 16;

    /// <summary>The thing at the tip of the bow stands this high, so that the cannon does not hide it.</summary>
    const float DaisHeight = 4.6f;

    /// <summary>
    /// Places at the bow are measured from the last section, and places at the stern from the first. Those that are not in the middle are for pairs:
    /// this is the place of the one that the list leads to. No stall stands between any of them and the camera, neither in a tall window nor in a wide one.
    /// </summary>
    static readonly FrozenDictionary<DecorationType, Vector2> places = new Dictionary<DecorationType, Vector2>
    {
        [DecorationType.Front] = new(0, 43.2f), [DecorationType.FrontSide] = new(9.4f, 40.6f), [DecorationType.FrontPlatformSide] = new(-12.5f, 35),
        [DecorationType.FrontRailSide] = new(22.6f, 24), [DecorationType.Back] = new(0, -19), [DecorationType.BackSide] = new(21, -21),
    }.ToFrozenDictionary();

    [Template("Decoration/{name}")]
    static GameObject? Build(string name)
    {
        string id = name.Split('_')[0];
        if (DecorationManager.Instance.GetDecorationConfig(id) is not { } row || Thing(name) is not { } thing) return null;
        if (!places.TryGetValue(row.decorationType, out var at)) return thing;
        var piece = new GameObject(id);
        if (at.X == 0) return piece.With(Spot(id, thing, at, DecorationSelectType.none));
        // The arrows in the list lead to only one thing of a pair, except where the two are far apart and look different.
        var left = row.decorationType == DecorationType.FrontSide ? DecorationSelectType.left : DecorationSelectType.noCirculation;
        return piece.With(Spot(id, thing, at, DecorationSelectType.right), Spot(id, Thing(name)!, at with { X = -at.X }, left));
    }

    static GameObject Spot(string id, GameObject thing, Vector2 at, DecorationSelectType type)
    {
        var spot = new GameObject("spot") { LocalPosition = new(at.X, 0, at.Y) };
        if (at.X < 0) thing.LocalScale = new(-1, 1, 1);
        bool isOne = type == DecorationSelectType.none;
        float up = isOne && at.Y > 0 ? DaisHeight : 0;
        thing.LocalPosition = new(0, up, 0);
        if (up > 0) spot.Add(ShipParts.Prop("dais"));
        // The hole in the guide's mask is beside the target.
        var beside = isOne ? DecorationManager.besideOne : DecorationManager.besidePair;
        var target = new GameObject("target") { LocalPosition = new Vector3(0, LookHeight + up, 0) - beside };
        spot.Add<Collider>(c => (c.Size, c.Centre) =
            (new(at.Y < 0 && isOne ? GateWidth : TouchWidth, TouchHeight + up, TouchWidth), new(0, (TouchHeight + up) / 2, 0)));
        spot.Add<DecorationSelect>(s => (s.decorationID, s.decorationSelectType, s.target, s.near, s.focusOffsetZ) =
            (id, type, target, at.Y > 0 ? NearBow : Near, beside.Z - ZooView.Ahead));
        if (thing.Name == "piratesPlatform" && type == DecorationSelectType.right) thing.Add(CrabStateManager.Build(id));
        return spot.With(thing, target);
    }

    /// <summary>
    /// Builds a single thing by its path: "Decoration1050_jungle" in the colours of that world, "Decoration2005_fence", or "Decoration1007_lvl3" for
    /// the home of a pen at that level. Anything else after the id is the name of a prop, or of one thing of a pair.
    /// </summary>
    public static GameObject? Thing(string name)
    {
        string[] parts = name.Split('_');
        if (DecorationStyle.Of(parts[0]) is not var (prop, colours, style)) return null;
        string part = parts.ElementAtOrDefault(1) ?? "";
        if (Enum.TryParse(part, ignoreCase: true, out Area world) && style.Worlds.TryGetValue($"{world}", out string? own)) (part, colours) = ("", own);
        else if (style.Worlds.Count > 0) colours = style.Worlds.Values.First();
        string[] wanted = part switch
        {
            "fence" => [prop + "Fence"],
            "ground" => [prop + "Ground"],
            _ when part.StartsWith("lvl", StringComparison.Ordinal) => [prop + part[3..]],
            _ => [part, prop + "Home", prop],
        };
        string[] known = [.. SceneryStore.NamesIn(Place.Named(ShipParts.Place))];
        return Array.Find(wanted, known.Contains) is { } found ? Scenery.Build(ShipParts.Place, colours, found) : null;
    }
}
