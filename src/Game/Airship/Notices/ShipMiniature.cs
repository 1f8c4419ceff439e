/*
 * Assembles toy airships from ShipKit and ShipParts for the portraits in UnlockNotice. Hull joins
 * stern, one section and bow under a root from Small, and the public builders add what makes their
 * ship recognisable.
 */
namespace Trovano;

/// <summary>Small models of the airships for their pictures. At their real size they would disappear in the fog.</summary>
static class ShipMiniature
{
    public static GameObject Whale()
    {
        var ship = Hull(ShipKit.Ocean.Hull);
        Shipyard.Put(ship, ShipKit.Ocean.Prop("tail"), new(0, -8, -33));
        // A width of -1 mirrors the side's parent, so the same flipper offset of 26 ends up at -26
        // on the other side.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            Shipyard.Put(ship.Add(new GameObject("side") { LocalScale = new(side, 1, 1) }), ShipKit.Ocean.Prop("flipper"), new(26, -8, 6));
        return ship;
    }

    public static GameObject Rocket()
    {
        var ship = Hull(ShipKit.Space.Hull);
        Shipyard.Put(ship, ShipKit.Space.Prop("solarWings"), default);
        Shipyard.Put(ship, ShipKit.Space.Prop("tailFins"), default);
        return ship;
    }

    public static GameObject Balloon()
    {
        var ship = Hull(ShipKit.Sky.Hull);
        ship.Add(ShipParts.Engines());
        ship.Add(ShipParts.GreatBalloon());
        return ship;
    }

    /// <summary>
    /// Scales the root and not the parts, so offsets are given in real ship units: 100 units become
    /// 5.
    /// </summary>
    public static GameObject Small(params ReadOnlySpan<GameObject> parts)
    {
        var toy = new GameObject("miniature") { LocalScale = new(0.05f) };
        foreach (var part in parts) toy.Add(part);
        return toy;
    }

    static GameObject Hull(Func<HullPart, GameObject> hull) => Small(hull(HullPart.Stern), hull(HullPart.Section), hull(HullPart.Bow));
}
