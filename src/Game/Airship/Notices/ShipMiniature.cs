using static Trovano.FartherShips;

namespace Trovano;

/// <summary>The farther ships as toys, for their pictures.</summary>
static class ShipMiniature
{
    public static GameObject Whale()
    {
        var ship = Hull(ShipKit.Ocean);
        Put(ship, ShipKit.Ocean.Prop("tail"), new(0, -8, -33));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Put(ship.Add(new GameObject("side") { LocalScale = new(side, 1, 1) }), ShipKit.Ocean.Prop("flipper"), new(26, -8, 6));
        return ship;
    }

    public static GameObject Rocket()
    {
        var ship = Hull(ShipKit.Space);
        Put(ship, ShipKit.Space.Prop("solarWings"), default);
        Put(ship, ShipKit.Space.Prop("tailFins"), default);
        return ship;
    }

    static GameObject Hull(ShipKit kit)
    {
        // As large as it is, it would lie in the haze.
        var ship = new GameObject("miniature") { LocalScale = new(0.05f) };
        foreach (var part in (ReadOnlySpan<HullPart>)[HullPart.Stern, HullPart.Section, HullPart.Bow]) ship.Add(kit.Hull(part));
        return ship;
    }
}
