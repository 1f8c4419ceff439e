/*
 * Checks on the plans alone, without a running game, that each piece of track leaves room for a
 * broad animal. HasWayThrough walks along a piece and keeps the set of whole-metre positions that
 * can still be reached; the piece passes if any are left at its end. Blocks and Barred supply the
 * obstacles, solid props and forbidden surfaces, both as boxes of centre and size. One test gives
 * the search a piece that it must refuse, and another compares the edges where the farm's pieces
 * meet.
 */
namespace Game.Tests.Run;

/// <summary>Whatever a world puts on the drawn pieces, a broad animal gets through without smashing anything or turning sharply.</summary>
public class FairPieceTests
{
    /// <summary>In metres: half an elephant's width with room to spare, and how far it runs while it moves one metre aside.</summary>
    const int HalfWidth = 2, RunForOneAside = 4;

    [Theory]
    [InlineData("Tutorial"), InlineData("Savannah"), InlineData("jungle"), InlineData("alpine"), InlineData("outback"), InlineData("arctic")]
    [InlineData("jurassic"), InlineData("olympus"), InlineData("insect"), InlineData("greatwall"), InlineData("ocean")]
    public void Every_piece_has_a_gentle_way_through(string area)
    {
        var world = WorldPlan.Of(area);
        var blocked = new List<string>();
        foreach (string zone in world.Zones)
        {
            var plan = ZonePlan.Of(area, zone);
            // Failures are gathered over all zones before the assertion, so one run names each
            // blocked piece.
            blocked.AddRange(plan.Pieces.Where(piece => !HasWayThrough(world, piece.Value, plan)).Select(piece => $"{piece.Key} in {zone}"));
        }
        Assert.Empty(blocked);
    }

    [Fact]
    public void Gaps_too_far_apart_are_no_way()
    {
        // Each row by itself has a gap, but the two gaps lie on opposite sides, and the stretch
        // between them is too short at one metre aside for every four ahead.
        PiecePlan zigzag = new() { Plan = ["#..............#", "#oooooooooo....#", "#..............#", "#....oooooooooo#"] };
        Assert.False(HasWayThrough(WorldPlan.Of("Savannah"), zigzag));
    }

    /// <summary>Where two pieces do not fit, the track swerves, and a beginner who cannot steer yet would hit the fence.</summary>
    [Fact]
    public void The_pieces_of_the_farm_join_as_they_are_drawn()
    {
        var start = WorldPlan.Of("Tutorial").Start!;
        var farm = ZonePlan.Of("Tutorial", "farm");
        // The end of the start piece is the measure. The gate's beginning and both ends of each
        // piece must equal it, so that the pieces fit in any order.
        var lane = Edges(start, start.Tiles);
        Assert.Equal(lane, Edges(farm.Gate!, 0));
        Assert.All(farm.Pieces.Values, piece => Assert.Equal((true, lane, lane), (piece.Straight, Edges(piece, 0), Edges(piece, piece.Tiles))));

        static (PlannedEdge, PlannedEdge) Edges(PiecePlan piece, int tile) => (piece.EdgeAt(tile, isLeft: true), piece.EdgeAt(tile, isLeft: false));
    }

    static bool HasWayThrough(WorldPlan world, PiecePlan piece, ZonePlan? zone = null)
    {
        var surfaces = WorldBuilder.SurfacesOf(world, zone);
        // The order of the three lists matters: Blocks takes the last entry for a letter, so the
        // zone's things override the world's, and these override the lender's.
        var blocks = Blocks(world, [.. world.Lender.Things, .. world.Things, .. zone?.Things ?? []], piece, string.Concat(surfaces.Keys))
            .Concat(Barred(new(piece, surfaces))).ToArray();
        // Begins with all 61 positions from -30 to 30; the track's edges cut them down in the
        // first step.
        int[] reached = [.. Enumerable.Range(-30, 61)];
        for (int z = 0; z < piece.Tiles * WallTile.Length; z += RunForOneAside)
        {
            // Splits z into a tile and the share of it that is passed, to blend the edges. Were a
            // tile 10 long, 24 would give tile 2 and share 0.4.
            var (tile, share) = (z / (int)WallTile.Length, z % WallTile.Length / WallTile.Length);
            float Edge(bool isLeft) => float.Lerp(piece.EdgeAt(tile, isLeft).X, piece.EdgeAt(tile + 1, isLeft).X, share);
            // The animal's half width is added to the block's, so the animal can be treated as a
            // point: a block 2 wide at X = 5 bars 3 to 7, and 2 and 8 are free. The margin in Z
            // keeps a short block from slipping between two steps.
            bool IsFree(int x) => x - HalfWidth >= Edge(true) && x + HalfWidth <= Edge(false) && !blocks.Any(block =>
                MathF.Abs(x - block.At.X) < block.Size.X / 2 + HalfWidth && MathF.Abs(z - block.At.Z) < block.Size.Z / 2 + RunForOneAside);
            // From 3 it can get to 2, 3 or 4. Once the set is empty it stays empty, so a single
            // closed step is enough to fail the piece.
            reached = [.. reached.SelectMany(static x => (int[])[x - 1, x, x + 1]).Distinct().Where(IsFree)];
        }
        return reached.Length > 0;
    }

    /// <summary>
    /// Turns boxes of rows and columns into centre and size: corners at Z 10 and 14 give a centre
    /// at 12 and a size of 4.
    /// </summary>
    static IEnumerable<(Vector3 At, Vector3 Size)> Barred(SurfaceMap map) =>
        from box in map.Boxes((row, column) => map.Surface(row, column) is { Does: SurfaceEffect.Drop or SurfaceEffect.Wall or SurfaceEffect.Fire })
        let near = new Vector3(map.X(box.Left), 0, SurfaceMap.Z(box.Start))
        let far = new Vector3(map.X(box.Right), 0, SurfaceMap.Z(box.End))
        select ((near + far) / 2, far - near);

    /// <summary>
    /// Each solid body of each prop listed for a letter gives a box, so all the choices block at
    /// once. A prop that may be turned counts with its longer side both ways: 1 by 3 becomes 3 by
    /// 3. One that spans the track is centred at X = 0. Last throws if a letter has no entry.
    /// </summary>
    static IEnumerable<(Vector3 At, Vector3 Size)> Blocks(WorldPlan world, ThingPlan[] letters, PiecePlan piece, string surfaces) =>
        from thing in piece.Things(surfaces)
        from name in letters.Last(told => told.Letter == thing.Letter).Props.Except(HazardTemplates.NeedNoProp)
        let prop = Trovano.Scenery.About(world.Place, name)
        from body in prop.Solid
        let eitherWay = new Vector3(MathF.Max(body.Size.X, body.Size.Z))
        select ((prop.Spans ? thing.At with { X = 0 } : thing.At) + body.Centre, prop.KeepsTurn || prop.Spans ? body.Size : eitherWay);
}
