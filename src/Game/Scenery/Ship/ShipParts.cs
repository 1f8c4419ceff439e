namespace Trovano;

/// <summary>
/// The parts of the regular airship with their movements, asleep, for its template. Places are told from the section that
/// a part belongs to; the ship looks along z, and its visitors come aboard at the stern.
/// </summary>
public static class ShipParts
{
    const string Place = "Airship", Zone = "sky";

    /// <summary>The cannon looks this far up; its mouth stands over the rail then.</summary>
    const float CannonPitch = -24;

    public static GameObject Hull(HullPart part)
    {
        var hull = new GameObject(part.ToString().ToLowerInvariant());
        Scenery.Show(hull, Scenery.Hull(Place, part), Scenery.Hull(Place, part, far: true), Scenery.Skin(Place, Zone, Paint.Ship));
        return hull;
    }

    /// <summary>On both sides outside of the rail: an engine that turns, and a small balloon on its ropes.</summary>
    public static GameObject SidePanel()
    {
        var panel = new GameObject("sidePanel");
        panel.Add(Side("left")).LocalScale = new(-1, 1, 1);
        panel.Add(Side("right"));
        return panel;
    }

    static GameObject Side(string name)
    {
        var side = new GameObject(name);
        Add(side, "sidePanel", default);
        Add(side, "propeller", new(33, -1.2f, -3.6f)).Add<Turning>(t => t.DegreesPerSecond = new(0, 0, 280));
        Add(side, "float", new(34, 9, 0)).Add<Drifting>(d => (d.Rise, d.RiseSeconds) = (0.35f, 5));
        return side;
    }

    /// <summary>Over the bow, so that it hides no pen.</summary>
    public static GameObject Balloon()
    {
        var balloon = new GameObject("balloon");
        Add(balloon, "balloonRopes", default);
        Add(balloon, "balloon", new(0, 27, 58)).Add<Drifting>(d => (d.Rise, d.RiseSeconds) = (0.5f, 7));
        return balloon;
    }

    /// <summary>Stands on the bow. Below "barrel" lies "launch", where whoever is shot off takes place.</summary>
    public static GameObject Cannon()
    {
        var cannon = new GameObject("cannon");
        Add(cannon, "cannonBase", default);
        var barrel = Add(cannon, "cannonBarrel", new(0, 3.4f, 0));
        barrel.LocalEuler = new(CannonPitch, 0, 0);
        barrel.Add(new GameObject("launch")).LocalPosition = new(0, -0.8f, 2.6f);
        return cannon;
    }

    /// <summary>The cannon's place on the bow.</summary>
    public static readonly Vector3 CannonPlace = new(0, 0.12f, 36);

    /// <summary>Clouds and balloons that drift by below a ship of this length.</summary>
    public static GameObject Sky(float length, Dice dice)
    {
        var sky = new GameObject("sky");
        for (int i = 0; i < 12; i++) Pass("clouds", i, (i % 2 * 2 - 1) * dice.Range(46f, 110f), dice.Range(-46f, -18f), dice.Range(-70f, length + 150), dice.Range(0.8f, 1.7f));
        for (int i = 0; i < 10; i++) Pass("clouds", i, dice.Range(-160f, 160f), dice.Range(-120f, -60f), dice.Range(40f, length + 330), dice.Range(1.5f, 3f));
        Pass("hotAirA", 0, -62, -4, length + 30, 0.9f);
        Pass("hotAirB", 0, 54, -12, 10, 0.7f);
        Pass("hotAirC", 0, 74, 2, length + 100, 1);
        return sky;

        void Pass(string prop, int seed, float x, float y, float z, float size)
        {
            var passing = Add(sky, prop, new(x, y, z), seed);
            passing.LocalScale = new(size);
            passing.Get<MeshRenderer>()!.CastsShadow = false;
            passing.Add<Drifting>(d => (d.MetresPerSecond, d.Reach, d.Rise, d.RiseSeconds) = (dice.Range(0.4f, 1.2f), 200, 0.8f, 9));
        }
    }

    static GameObject Add(GameObject to, string prop, Vector3 at, int seed = 0)
    {
        var part = to.Add(Scenery.Build(Place, Zone, prop, seed));
        part.LocalPosition = at;
        return part;
    }
}
