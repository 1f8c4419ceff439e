namespace Trovano;

// The land beyond the walls. A rider who flies over them comes down there.
public sealed partial class LevelSpawner
{
    const float BankWidth = 55;

    /// <summary>How high the land beside the track is at a place. Null on the track, and where the land ends.</summary>
    public float? BankHeightAt(Vector3 place)
    {
        foreach (int way in (ReadOnlySpan<int>)[1, -1])
        {
            var hit = Physics.Ray(place with { Y = WallRayHeight }, new(way, 0, 0), BankWidth, Layers.SideObstacle);
            // The ray must hit the wall from behind. Walls on the right are mirrored, which tells the two sides apart.
            if (hit is not { } back || MathF.Sign(back.Object.LossyScale.X) != way) continue;
            if (back.Object.Get<SideWall>() is not { } wall || GetZoneDefAtDepth(place.Z) is not { } zone) continue;
            return Scenery.HeightBehindWall(zone.place, zone.land, wall.kind, back.Distance);
        }
        return null;
    }
}
