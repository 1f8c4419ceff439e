/*
 * Builds the tiles of wall and land beside the track and checks that neighbours fit together. One
 * theory takes the zones of Savannah with each kind of wall and compares the land's vertices at
 * both ends of a tile with those of a straight tile; the other casts rays from the middle of the
 * track against a wall and its mirrored twin. Both count on a tile being 16 long in Z, and on
 * Outward() telling how far a wall has moved away from the track at its far end.
 */
namespace Game.Tests.Scenery;

public class SideWallTests : FreshGame
{
    static readonly Place savannah = Place.Named("Savannah");

    public static TheoryData<string, WallKind> Tiles()
    {
        var tiles = new TheoryData<string, WallKind>();
        foreach (string zone in savannah.Zones.Keys)
            foreach (var kind in Enum.GetValues<WallKind>()) tiles.Add(zone, kind);
        return tiles;
    }

    [Theory, MemberData(nameof(Tiles))]
    public void Whatever_comes_next_joins_without_a_gap(string zone, WallKind kind)
    {
        for (int variant = 0; variant < Trovano.Scenery.WallVariants; variant++)
        {
            var land = Land(zone, kind, variant);
            // Variant 0 of a straight tile is the common measure. If all variants match it at a
            // join of the same height, they also match one another.
            Assert.Equal(Outline(Land(zone, kind.StartsHigh() ? WallKind.Straight : WallKind.StraightLow, 0), 0), Outline(land, 0));
            Assert.Equal(Outline(Land(zone, kind.EndsHigh() ? WallKind.Straight : WallKind.StraightLow, 0), 0), Outline(land, 16, moved: kind.Outward()));
        }
    }

    [Theory]
    [InlineData(WallKind.Straight), InlineData(WallKind.Widen4), InlineData(WallKind.Narrow2Low), InlineData(WallKind.LoToHi)]
    public void One_meets_the_wall_where_the_land_ends(WallKind kind)
    {
        var left = Trovano.Scenery.BuildWall("Savannah", "plain", kind, 0).Copy(new(-20, 0, 0));
        var right = Trovano.Scenery.BuildWall("Savannah", "plain", kind, 0).Copy(new(20, 0, 0));
        right.LocalScale = new(-1, 1, 1);
        foreach (float z in (ReadOnlySpan<float>)[0.1f, 5, 12, 15.9f])
        {
            // The shift grows evenly along the tile: with an outward move of 4, z = 12 gives 3, so
            // the walls are expected at -23 and 23.
            float moved = kind.Outward() * z / 16;
            Assert.Equal(-20 - moved, Physics.Ray(new(0, 0.05f, z), -Vector3.UnitX, 350, Layers.SideObstacle)!.Value.Point.X, 0.02f);
            Assert.Equal(20 + moved, Physics.Ray(new(0, 0.05f, z), Vector3.UnitX, 350, Layers.SideObstacle)!.Value.Point.X, 0.02f);
        }
    }

    static Mesh Land(string zone, WallKind kind, int variant)
    {
        var bare = savannah.Zone(zone);
        // Without their rows, both heights add only the land itself to the mesh, so nothing else
        // can enter the outline. The copies made by "with" leave the shared zone as it was.
        bare = bare with { High = bare.High with { Rows = [] }, Low = bare.Low with { Rows = [] } };
        return new WallTile(savannah, bare, kind, variant, far: false).Make().Build("land");
    }

    /// <summary>The land's edge towards the next tile, measured from the edge of the track.</summary>
    static string[] Outline(Mesh mesh, float z, float moved = 0) =>
        [.. mesh.Vertices.Where(v => MathF.Abs(v.Position.Z - z) < 0.001f)
            .Select(v => $"{MathF.Round(v.Position.X + moved, 2) + 0f:0.00} {v.Position.Y:0.00}").Distinct().Order()];
}
