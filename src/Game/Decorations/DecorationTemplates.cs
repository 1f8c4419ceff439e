using System.Collections.Frozen;

namespace Trovano;

/// <summary>The things themselves. "Decoration/Decoration2001" stands ready for the ship; pens have a home, a fence and a ground.</summary>
static class DecorationTemplates
{
    /// <summary>How near the camera comes, and where it finds the thing above its foot.</summary>
    const float Near = 74, NearBow = 52, LookHeight = 4;

    const float TouchWidth = 4.5f, TouchHeight = 9, GateWidth = 16;

    /// <summary>The thing at the bow's tip stands so high that the cannon hides nothing of it.</summary>
    const float DaisHeight = 4.6f;

    /// <summary>
    /// Told from the last section for the bow, and from the first one for the stern. All but those in the middle are pairs, of which the one
    /// that is seen best is told: the shop's stall hides a place beside the cannon.
    /// </summary>
    static readonly FrozenDictionary<DecorationType, Vector2> places = new Dictionary<DecorationType, Vector2>
    {
        [DecorationType.Front] = new(0, 43.2f), [DecorationType.FrontSide] = new(9.4f, 40.6f), [DecorationType.FrontPlatformSide] = new(-11, 35),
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
        // The arrows go to one of a pair, and to both only where they stand far apart in what they are.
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
        // The guide's mask has its hole beside the target.
        var beside = isOne ? DecorationManager.besideOne : DecorationManager.besidePair;
        var target = new GameObject("target") { LocalPosition = new Vector3(0, LookHeight + up, 0) - beside };
        spot.Add<Collider>(c => (c.Size, c.Centre) = (new(at.Y < 0 && isOne ? GateWidth : TouchWidth, TouchHeight + up, TouchWidth), new(0, (TouchHeight + up) / 2, 0)));
        spot.Add<DecorationSelect>(s => (s.decorationID, s.decorationSelectType, s.target, s.near, s.focusOffsetZ) =
            (id, type, target, at.Y > 0 ? NearBow : Near, beside.Z - ZooView.Ahead));
        if (thing.Name == "piratesPlatform" && type == DecorationSelectType.right) thing.Add(CrabStateManager.Build(id));
        return spot.With(thing, target);
    }

    /// <summary>
    /// One thing by its path: "Decoration1050_jungle" in the colours of that world, "Decoration2005_fence", "Decoration1007_lvl3" for the home
    /// that the pen has at that level. Anything else behind the id names a prop, or one of a pair.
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
