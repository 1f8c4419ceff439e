namespace Game.Tests.Scenery;

/// <summary>What one hits, leaps over or rides through is what one sees.</summary>
public class AsDrawnTests : FreshGame
{
    public static TheoryData<string> Areas => [.. Content.Folders("Worlds")];

    [Theory, MemberData(nameof(Areas))]
    public void A_bank_stops_a_flight_as_high_as_it_is_drawn(string area)
    {
        const float lowest = 1.5f, highest = 6, atTheEdge = -2;
        var world = WorldPlan.Of(area);
        foreach (string zone in world.Zones)
            foreach (var kind in (WallKind[])[WallKind.Straight, WallKind.StraightLow])
            {
                var tops = new float[Trovano.Scenery.WallVariants * (int)WallTile.Length];
                for (int variant = 0; variant < Trovano.Scenery.WallVariants; variant++)
                    foreach (var at in PointsOf(Trovano.Scenery.Wall(world.Place, zone, kind, variant), 0.3f))
                        if (at is { X: > atTheEdge and < 1, Z: >= 0 and < WallTile.Length })
                        {
                            ref float top = ref tops[variant * (int)WallTile.Length + (int)at.Z];
                            top = MathF.Max(top, at.Y);
                        }
                float drawn = Math.Clamp(tops.Order().ElementAt((tops.Length - 1) / 2), lowest, highest);
                var wall = Trovano.Scenery.BuildWall(world.Place, zone, kind, 0).Get<Collider>()!;
                Assert.True(MathF.Abs(wall.Size.Y - drawn) < 0.5f, $"{kind} in {zone} is {drawn:0.0} m high, and its wall {wall.Size.Y:0.0}");
            }
    }

    /// <summary>Points all over the faces of a mesh, at most this far apart.</summary>
    static IEnumerable<Vector3> PointsOf(Mesh mesh, float apart)
    {
        var (corners, faces) = mesh.Data;
        for (int i = 0; i < faces.Length; i += 3)
        {
            Vector3 a = corners[faces[i]].Position, toB = corners[faces[i + 1]].Position - a, toC = corners[faces[i + 2]].Position - a;
            int steps = 1 + (int)(MathF.Max(toB.Length(), MathF.Max(toC.Length(), (toB - toC).Length())) / apart);
            for (int b = 0; b <= steps; b++)
                for (int c = 0; c <= steps - b; c++) yield return a + toB * b / steps + toC * c / steps;
        }
    }
}
