namespace Game.Tests.Scenery;

public class SideWallTests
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
            Assert.Equal(Outline(Land(zone, kind.StartsHigh() ? WallKind.Straight : WallKind.StraightLow, 0), 0), Outline(land, 0));
            Assert.Equal(Outline(Land(zone, kind.EndsHigh() ? WallKind.Straight : WallKind.StraightLow, 0), 0), Outline(land, 16, moved: kind.Outward()));
        }
    }

    static Mesh Land(string zone, WallKind kind, int variant)
    {
        var bare = savannah.Zone(zone);
        bare = bare with { High = bare.High with { Rows = [] }, Low = bare.Low with { Rows = [] } };
        return new WallTile(savannah, bare, kind, variant, far: false).Make().Build("land");
    }

    /// <summary>Where the land ends towards the next tile, told from the edge of the track there.</summary>
    static string[] Outline(Mesh mesh, float z, float moved = 0) =>
        [.. mesh.Vertices.Where(v => MathF.Abs(v.Position.Z - z) < 0.001f)
            .Select(v => $"{MathF.Round(v.Position.X + moved, 2) + 0f:0.00} {v.Position.Y:0.00}").Distinct().Order()];
}
