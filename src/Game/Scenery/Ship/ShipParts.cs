namespace Trovano;

/// <summary>
/// The parts of the regular airship with their movements, asleep, for its template. Places are told from the section that
/// a part belongs to; the ship looks along z, and its visitors come aboard at the stern.
/// </summary>
public static class ShipParts
{
    public const string Place = "Airship";
    const string Zone = "sky";

    /// <summary>The cannon looks this far up; its mouth stands over the rail then.</summary>
    const float CannonPitch = -24;

    /// <summary>So high and so far from the camera's side that every pen is seen beneath it.</summary>
    static readonly Vector3 balloonPlace = new(3, 51, 0);

    /// <summary>The cannon's place on the bow.</summary>
    public static readonly Vector3 CannonPlace = new(0, 0.12f, 34);

    static readonly Vector3 rightPropeller = new(35, -5, -4.8f);

    /// <summary>The zones whose colours balloons take turns with.</summary>
    static readonly string[] cloths = [Zone, "tealCloth", "goldCloth", "plumCloth"];

    public static GameObject Prop(string name, int seed = 0) => Scenery.Build(Place, Zone, name, seed);

    public static GameObject Hull(HullPart part)
    {
        var hull = new GameObject(part.ToString().ToLowerInvariant());
        Scenery.Show(hull, Scenery.Hull(Place, part), Scenery.Hull(Place, part, far: true), Scenery.Skin(Place, Zone, Paint.Ship));
        return hull;
    }

    /// <summary>An engine on each side of the hull.</summary>
    public static GameObject Engines()
    {
        var panel = new GameObject("engines");
        panel.Add(Shadowless(Prop("engines")));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var propeller = panel.Add(Shadowless(Prop("propeller")));
            propeller.LocalPosition = rightPropeller with { X = side * rightPropeller.X };
            propeller.Add<Turning>(t => t.DegreesPerSecond = new(0, 0, side * 280));
        }
        return panel;
    }

    /// <summary>One of those that carry the ship, on its ropes.</summary>
    public static GameObject Balloon(int colours)
    {
        var ropes = Shadowless(Prop("balloonRopes"));
        var balloon = ropes.Add(Dyed("balloon", colours));
        balloon.LocalPosition = balloonPlace;
        balloon.Add<Drifting>(static d => (d.Rise, d.RiseSeconds) = (0.5f, 7));
        return ropes;
    }

    public static GameObject HotAirBalloon(int colours) => Dyed("hotAir", colours);

    public static GameObject Cloud(int seed) => Shadowless(Prop("clouds", seed));

    /// <summary>Takes up the room of a small pen.</summary>
    public static GameObject Fairground()
    {
        var ground = Shadowless(Prop("fairground"));
        ground.Add(Prop("roundabout")).Add<Turning>(static t => t.DegreesPerSecond = new(0, 24, 0));
        return ground;
    }

    /// <summary>Stands on the bow. Below its barrel lies "launch", where whoever is shot off takes place.</summary>
    public static GameObject Cannon()
    {
        var cannon = new GameObject("cannon");
        cannon.Add(Prop("cannonBase"));
        var barrel = cannon.Add(Prop("cannonBarrel"));
        (barrel.LocalPosition, barrel.LocalEuler) = (new(0, 3.4f, 0), new(CannonPitch, 0, 0));
        barrel.Add(new GameObject("launch")).LocalPosition = new(0, -0.8f, 2.6f);
        return cannon;
    }

    public static GameObject Shadowless(GameObject part)
    {
        part.Get<MeshRenderer>()!.CastsShadow = false;
        return part;
    }

    static GameObject Dyed(string prop, int colours) => Shadowless(Scenery.Build(Place, cloths[colours % cloths.Length], prop));
}
