/*
 * Compares the bodies that stop a rider with the meshes that are drawn, and checks that scenery
 * sits properly on land and water. `PointsOf` spreads points over a mesh, and the tests measure
 * from these to walls, track edges or bodies. `Things` walks through the zones of an area and
 * gives each prop with its piece and place, as the plans tell it. Apart from the height of banks,
 * which is read from a copied wall, and one test that builds a piece, plans and meshes are enough,
 * so no run is needed.
 */
namespace Game.Tests.Scenery;

/// <summary>What one hits, leaps over or rides through is what one sees.</summary>
public class AsDrawnTests : FreshGame
{
    /// <summary>The heights between which a ridden animal runs into something.</summary>
    const float Shins = 0.35f, Head = 2.3f;

    public static TheoryData<string> Areas => [.. Content.Folders("Worlds")];

    [Theory, MemberData(nameof(Areas))]
    public void A_bank_stops_a_flight_as_high_as_it_is_drawn(string area)
    {
        const float lowest = 1.5f, highest = 6, atTheEdge = -2;
        var world = WorldPlan.Of(area);
        foreach (string zone in world.Zones)
            foreach (var kind in (WallKind[])[WallKind.Straight, WallKind.StraightLow])
            {
                // One slot for each unit of length of each variant, holding the highest point that
                // is drawn there.
                var tops = new float[Trovano.Scenery.WallVariants * (int)WallTile.Length];
                for (int variant = 0; variant < Trovano.Scenery.WallVariants; variant++)
                    foreach (var at in PointsOf(Trovano.Scenery.Wall(world.Place, zone, kind, variant), 0.3f))
                        if (at is { X: > atTheEdge and < 1, Z: >= 0 and < WallTile.Length })
                        {
                            ref float top = ref tops[variant * (int)WallTile.Length + (int)at.Z];
                            top = MathF.Max(top, at.Y);
                        }
                // The median, so that a single high rock or a gap does not decide. With 10 slots
                // the index is (10 - 1) / 2 = 4, the lower of the two in the middle. The result is
                // then held between 1.5 and 6.
                float drawn = Math.Clamp(tops.Order().ElementAt((tops.Length - 1) / 2), lowest, highest);
                // As it is laid: one template serves all zones.
                var wall = TrackThings.Walls(area, kind)[0].Copy(Vector3.Zero).Get<Collider>()!;
                // `Wear` tells the copy its zone, so it must come before the size is read.
                wall.Get<SideWall>()!.Wear(new() { place = world.Place, land = zone });
                Assert.True(MathF.Abs(wall.Size.Y - drawn) < 0.5f, $"{kind} in {zone} is {drawn:0.0} m high, and its wall {wall.Size.Y:0.0}");
            }
    }

    /// <summary>Gates and arches have no bodies where they stand, because they stand on the banks.</summary>
    [Theory, MemberData(nameof(Areas))]
    public void Nobody_rides_through_the_feet_of_an_arch(string area)
    {
        const float rootsAndStones = 2.5f, aboveAllRiders = 8;
        foreach (var (name, piece, thing, about, at) in Things(area))
        {
            var arch = Trovano.Scenery.Mesh(WorldPlan.Of(area).Place, thing);
            // Only things that span the track and rise to 8 or more are arches in this sense.
            if (!about.Spans || arch.Bounds.Max.Y < aboveAllRiders) continue;
            foreach (var point in PointsOf(arch, 0.3f))
            {
                // Points below the shins or above the head hit nobody, and those within 1 of a
                // solid body are already guarded by it.
                if (point.Y is < Shins or > Head || about.Solid.Any(body => DistanceTo(body, point) < 1)) continue;
                // The place along the piece, counted in tiles. It is kept just below the end, so
                // that the edge after it still exists.
                float tile = Math.Clamp((at.Z + point.Z) / WallTile.Length, 0, piece.Tiles - 0.01f);
                // Blends the edges at both ends of the tile: at 2.25 it is edge 2 with a quarter
                // of the way to edge 3.
                float Edge(bool isLeft) => float.Lerp(piece.EdgeAt((int)tile, isLeft).X, piece.EdgeAt((int)tile + 1, isLeft).X, tile % 1);
                // The distance to the nearer edge, negative outside of the track. Between -12 and
                // 12, a point at -11 gives min(1, 23) = 1, which still passes as roots and stones.
                float inside = MathF.Min(point.X - Edge(true), Edge(false) - point.X);
                Assert.True(inside < rootsAndStones, $"{thing} stands {inside:0.0} m inside of the track in {name}");
            }
        }
    }

    [Theory, MemberData(nameof(Areas))]
    public void Nobody_runs_into_air_beside_a_thing(string area)
    {
        const float aCorner = 1.1f;
        string place = WorldPlan.Of(area).Place;
        // The same thing stands on many pieces, but its body and mesh do not change, so it is
        // checked once.
        foreach (var (thing, about) in Things(area).Where(static t => !t.About.Spans).Select(static t => (t.Thing, t.About)).Distinct())
        {
            Vector3[] drawn = [.. PointsOf(Trovano.Scenery.Mesh(place, thing), 0.2f).Where(static at => at.Y < Head)];
            foreach (var body in about.Solid.Where(static body => body.Shape == Shape.Box))
                foreach (var (x, z) in ((float, float)[])[(-1, -1), (1, -1), (-1, 1), (1, 1)])
                {
                    // A box with its centre at 1 and a size of 2 has its corners at 0 and 2.
                    // Height is left out, as the distance is taken as seen from above.
                    var corner = body.Centre + body.Size / 2 * new Vector3(x, 0, z);
                    float air = drawn.Min(at => Vector2.Distance(new(at.X, at.Z), new(corner.X, corner.Z)));
                    Assert.True(air < aCorner, $"{thing} has a body {air:0.0} m beside it, at {corner.X:0.0} {corner.Z:0.0}");
                }
        }
    }

    [Theory, MemberData(nameof(Areas))]
    public void Sights_neither_float_nor_drown(string area)
    {
        const float rolling = 1.2f, toBeSeen = 4;
        var world = WorldPlan.Of(area);
        foreach (string name in world.Zones)
        {
            var (land, zone) = (Place.Named(world.Place).Zone(name), ZonePlan.Of(area, name));
            // A zone with sights of its own does not show those of the world.
            string[] sights = zone.Sights.Length > 0 ? zone.Sights : world.Sights;
            // Bank height decides how high the land lies. It is read in the middle of each piece
            // and counts as high only if both sides are up, which leaves at most two cases to
            // check.
            foreach (bool isHigh in zone.Pieces.Values.Select(static piece =>
                piece.EdgeAt(piece.Tiles / 2, isLeft: true).Up && piece.EdgeAt(piece.Tiles / 2, isLeft: false).Up).Distinct())
                foreach (string sight in sights)
                {
                    var drawn = Trovano.Scenery.Mesh(world.Place, sight).Bounds;
                    float ground = land.Bank(isHigh).Land.At(-drawn.Centre.X);
                    // On land at a height of 2, a sight must begin below 3.2 and reach above 6.
                    Assert.True(drawn.Min.Y < ground + rolling, $"{sight} floats {drawn.Min.Y - ground:0.0} m above the land of {name}");
                    Assert.True(drawn.Max.Y > ground + toBeSeen, $"Only {drawn.Max.Y - ground:0.0} m of {sight} look out of the land of {name}");
                }
        }
    }

    [Theory]
    [InlineData("greatwall", "herons", "heron", -0.6f), InlineData("alpine", "mooseFord", "haySheaf", -0.7f), InlineData("alpine", "jetty", "coinCrate", 0)]
    public void Things_stand_on_the_water_that_is_painted_below_them(string area, string piece, string thing, float height)
    {
        var world = WorldPlan.Of(area);
        var zone = ZonePlan.Of(area, "waterhole");
        var built = new PieceBuilder(area, WorldBuilder.SurfacesOf(world, zone), [.. world.Lender.Things, .. world.Things, .. zone.Things])
            .Build(piece, zone.Pieces[piece]);
        var places = built.Object.All<LevelPrefabSpawner>(hidden: true).Where(place => place.Object.Name == thing).ToArray();
        Assert.NotEmpty(places);
        // The thing is sunk to the water, and its animals are lifted by as much: -0.6 and 0.6 add
        // up to 0.
        Assert.All(places, place => Assert.Equal(height, place.Object.LocalPosition.Y));
        // Animals wade by themselves, so they begin as high as everywhere.
        Assert.All(places.SelectMany(static place => place.animalOffset), offset => Assert.Equal(-height, offset.Y));
    }

    /// <summary>A river takes a puddle away as a whole, or leaves it.</summary>
    [Theory, InlineData("Insect"), InlineData("Jungle"), InlineData("Outback")]
    public void No_puddle_is_cut_in_half(string place)
    {
        const int plot = 8;
        TrackEdge[] edges = [new(0, -12, 12), new(16, -12, 12), new(32, -12, 12), new(48, -12, 12)];
        int taken = 0;
        for (int variant = 0; variant < 10; variant++)
        {
            // Once the whole ground is free, and once a strip of 1 to either side of the middle is
            // taken, as by a river. The variant is the same, so the puddles can be compared one by
            // one.
            var (all, left) = (Puddles(static (_, _) => true), Puddles(static (x, _) => MathF.Abs(x) > 1));
            // A puddle that is left must have as many corners as before; fewer would mean that it
            // was cut.
            Assert.All(left, puddle => Assert.Equal(all[puddle.Key], puddle.Value));
            taken += all.Count - left.Count;

            Dictionary<(int, int), int> Puddles(Func<float, float, bool> isPlain)
            {
                var (corners, faces) = Trovano.Scenery.LitterWhere(place, "waterhole", edges, variant, isPlain).Data;
                // Water corners are sorted into plots, 8 wide and a tile long. Adding 12 makes the
                // left edge 0, so -12 falls into plot 0, the middle into plot 1 and 5 into plot 2.
                return faces.Select(face => corners[face]).Where(static corner => corner.Slot == (int)LandColour.Water)
                    .CountBy(static corner => ((int)(corner.Position.X + 12) / plot, (int)(corner.Position.Z / WallTile.Length))).ToDictionary();
            }
        }
        // If the strip never took a puddle away, the comparison above would have shown nothing.
        Assert.True(taken > 0);
    }

    /// <summary>All that is drawn on the pieces of an area, with its gates.</summary>
    static IEnumerable<(string Piece, PiecePlan Plan, string Thing, Prop About, Vector3 At)> Things(string area)
    {
        var world = WorldPlan.Of(area);
        foreach (string name in world.Zones)
        {
            var zone = ZonePlan.Of(area, name);
            // From the general to the special. A letter may be told more than once, and the lookup
            // below takes the last, so a zone overrides its world and a world its lender.
            ThingPlan[] letters = [.. world.Lender.Things, .. world.Things, .. zone.Things];
            string surfaces = string.Concat(WorldBuilder.SurfacesOf(world, zone).Keys);
            var pieces = zone.Pieces.Select(static piece => (piece.Key, piece.Value));
            if (zone.Gate is { } gate) pieces = pieces.Append((name + "Gate", gate));
            foreach (var (piece, plan) in pieces)
                foreach (var (letter, at) in plan.Things(surfaces))
                    foreach (string thing in letters.Last(told => told.Letter == letter).Props.Except(HazardTemplates.NeedNoProp))
                        yield return (piece, plan, thing, Trovano.Scenery.About(world.Place, thing), at);
        }
    }

    /// <summary>
    /// Clamping gives the nearest point of the box, so a point inside has a distance of 0. For a
    /// box from 0 to 2, a point at 5 is 3 away.
    /// </summary>
    static float DistanceTo(PropBody body, Vector3 point) =>
        Vector3.Distance(point, Vector3.Clamp(point, body.Centre - body.Size / 2, body.Centre + body.Size / 2));

    /// <summary>Points all over the faces of a mesh, at most this far apart.</summary>
    static IEnumerable<Vector3> PointsOf(Mesh mesh, float apart)
    {
        var (corners, faces) = mesh.Data;
        for (int i = 0; i < faces.Length; i += 3)
        {
            Vector3 a = corners[faces[i]].Position, toB = corners[faces[i + 1]].Position - a, toC = corners[faces[i + 2]].Position - a;
            // The longest side sets the number of steps. With a side of 1 and at most 0.3 apart,
            // that is 1 + 3 = 4 steps of 0.25.
            int steps = 1 + (int)(MathF.Max(toB.Length(), MathF.Max(toC.Length(), (toB - toC).Length())) / apart);
            // `b` and `c` together never exceed `steps`, which keeps the points within the
            // triangle, its corners and sides included.
            for (int b = 0; b <= steps; b++)
                for (int c = 0; c <= steps - b; c++) yield return a + toB * b / steps + toC * c / steps;
        }
    }
}
