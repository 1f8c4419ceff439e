namespace Trovano;

// The land beyond the walls. A rider who flies over them comes down there.
public sealed partial class LevelSpawner
{
    const float BankWidth = 55;

    /// <summary>
    /// The height on which somebody comes to lie who falls onto the land beside the track. Null on the track, and where the land ends. Land
    /// below the track counts as high as the track: deep in a gorge, a wood or a cloud nobody would see him.
    /// </summary>
    public float? BankHeightAt(Vector3 place)
    {
        foreach (int way in (ReadOnlySpan<int>)[1, -1])
        {
            var hit = Physics.Ray(place with { Y = WallRayHeight }, new(way, 0, 0), BankWidth, Layers.SideObstacle);
            // The ray must hit the wall from behind. Walls on the right are mirrored, which tells the two sides apart.
            if (hit is not { } back || MathF.Sign(back.Object.LossyScale.X) != way) continue;
            if (back.Object.Get<SideWall>() is not { } wall || GetZoneDefAtDepth(place.Z) is not { } zone) continue;
            return MathF.Max(0, Scenery.LandHeight(zone.place, zone.land, wall.kind, wall.variant, back.Object.ToLocal(place)));
        }
        return null;
    }
}
