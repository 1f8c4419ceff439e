namespace Trovano;

/// <summary>
/// The parts of the first airship with their movements, switched off, for its template. Places are measured from the section that a part
/// belongs to. The ship points along z, and its visitors come aboard at the stern.
/// </summary>
public static class ShipParts
{
    public const string Place = "Airship";
    const string Zone = "sky";

    /// <summary>Measured from the last section. Here the camera sees it above the bow, and the cannon does not hide it.</summary>
    static readonly Vector3 greatBalloonPlace = new(2, 48, 28);

    /// <summary>Far enough outside that the balloon on the left hides no pen.</summary>
    static readonly Vector3 rightRailBalloon = new(35, 12, 6);

    /// <summary>The place of the cannon on the bow.</summary>
    public static readonly Vector3 CannonPlace = new(0, 0.12f, 34);

    static readonly Vector3 rightPropeller = new(35, -5, -4.8f);

    /// <summary>The zones whose colours the balloons use in turn.</summary>
    static readonly string[] cloths = [Zone, "tealCloth", "goldCloth", "plumCloth"];

    public static GameObject Prop(string name, int seed = 0) => ShipKit.Sky.Prop(name, seed);

    /// <summary>The engines, with a propeller on each side of the hull.</summary>
    public static GameObject Engines()
    {
        var panel = new GameObject("engines");
        panel.Add(Shadowless(Prop("engines")));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var propeller = panel.Add(Shadowless(Prop("propeller")));
            propeller.LocalPosition = rightPropeller with { X = side * rightPropeller.X };
            propeller.Add<AutoMover>(m => m.Spin(Vector3.UnitZ * side, roundSeconds: 1.3f));
        }
        return panel;
    }

    /// <summary>The large balloon on its ropes, which are tied to the bow.</summary>
    public static GameObject GreatBalloon()
    {
        var ropes = Shadowless(Prop("greatBalloonRopes"));
        Float(ropes.Add(Dyed("greatBalloon", colours: 0)), greatBalloonPlace);
        return ropes;
    }

    /// <summary>A balloon on its ropes, on the right (1) or the left (-1) of a section.</summary>
    public static GameObject RailBalloon(int side, int colours)
    {
        var balloon = new GameObject("railBalloon");
        balloon.Add(Shadowless(Prop("railBalloonRopes"))).LocalScale = new(side, 1, 1);
        Float(balloon.Add(Dyed("railBalloon", colours)), rightRailBalloon with { X = side * rightRailBalloon.X });
        return balloon;
    }

    static void Float(GameObject balloon, Vector3 at)
    {
        balloon.LocalPosition = at;
        // Each balloon begins at another moment, so that neighbours don't move in step.
        balloon.Add<AutoMover>(m => m.Drift(new(0, 0.4f, 0), roundSeconds: 7, ahead: at.X / 100));
    }

    public static GameObject HotAirBalloon(int colours) => Dyed("hotAir", colours);

    public static GameObject Cloud(int seed) => Shadowless(Prop("clouds", seed));

    public static GameObject Shadowless(GameObject part)
    {
        part.Get<MeshRenderer>()!.CastsShadow = false;
        return part;
    }

    static GameObject Dyed(string prop, int colours) => Shadowless(Scenery.Build(Place, cloths[colours % cloths.Length], prop));
}
