namespace Trovano;

/// <summary>
/// A tile of the land beside the track. There is one template of each kind for all zones: it takes the shape of the zone in which it is
/// laid.
/// </summary>
public sealed class SideWall : Component
{
    public WallKind kind;
    public int variant;

    public void Wear(ZoneDef zone)
    {
        Get<MeshRenderer>()?.Mesh = Scenery.Wall(zone.place, zone.land, kind, variant);
        var land = Place.Named(zone.place).Zone(zone.land);
        if (Get<Collider>() is { } body) Scenery.RaiseWall(land, kind, body);
        if (Get<Obstacle>() is { } wall) GreeblePlaces.SettleOnLand(wall, land.Bank(kind.StartsHigh()));
    }
}
