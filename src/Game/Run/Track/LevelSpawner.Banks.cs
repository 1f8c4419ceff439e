namespace Trovano;

// The land beyond the walls, where a rider comes down who flies over them.
public sealed partial class LevelSpawner
{
    const float BankWidth = 55;

    /// <summary>How high the land is at a place beside the track; none on the track, and beyond the land.</summary>
    public float? BankHeightAt(Vector3 place)
    {
        foreach (int way in (ReadOnlySpan<int>)[1, -1])
        {
            var hit = Physics.Ray(place with { Y = WallRayHeight }, new(way, 0, 0), BankWidth, Layers.SideObstacle);
            // A wall on the right is mirrored, so this one is seen from behind.
            if (hit is not { } back || MathF.Sign(back.Object.LossyScale.X) != way) continue;
            if (back.Object.Get<SideWall>() is not { } wall || GetZoneDefAtDepth(place.Z) is not { } zone) continue;
            return Scenery.HeightBehindWall(zone.place, zone.land, wall.kind, back.Distance);
        }
        return null;
    }
}
