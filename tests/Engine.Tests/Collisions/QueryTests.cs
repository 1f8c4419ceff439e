/*
 * Checks rays, flying balls and overlaps against colliders whose faces can be worked out by hand,
 * and against a random crowd. Place puts one collider into the scene, and Wall uses it for a side
 * wall that can be mirrored. Several tests move, resize, turn or switch off colliders between
 * queries, so the answers have to follow the present state and not the one at placing. Queries for
 * many results fill a list of the caller's, which is used again without clearing, so each query
 * has to start it afresh.
 */
namespace Engine.Tests.Collisions;

public class QueryTests : Fresh
{
    static Collider Place(string name, Vector3 at, Action<Collider>? setup = null, Layers layer = Layers.Default)
    {
        var o = new GameObject(name) { Position = at, Layer = layer };
        // Add learns the type of the component from the type of setup, so this works even when
        // setup is null.
        var collider = o.Add(setup);
        Scene.Add(o);
        return collider;
    }

    static Collider Wall(float side)
    {
        // The wall reaches from x = -30 to -20 and from z = 0 to 16, so its inner face is at -20.
        // A side of -1 mirrors it to 20, and only after it has been placed.
        var wall = Place("wall", Vector3.Zero, c => { c.Centre = new(-25, 2, 8); c.Size = new(10, 4, 16); }, Layers.SideObstacle);
        wall.Object.LocalScale = new(side, 1, 1);
        return wall;
    }

    [Fact]
    public void Mirrored_walls_are_found_on_the_line_after_they_are_placed()
    {
        Collider left = Wall(1), right = Wall(-1);
        var middle = new Vector3(0, 0.05f, 4);
        var toLeft = Physics.Ray(middle, -Vector3.UnitX, 350, Layers.SideObstacle)!.Value;
        var toRight = Physics.Ray(middle, Vector3.UnitX, 350, Layers.SideObstacle)!.Value;
        Assert.Equal((left, -20, Vector3.UnitX), (toLeft.Collider, toLeft.Point.X, toLeft.Normal));
        Assert.Equal((right, 20, -Vector3.UnitX), (toRight.Collider, toRight.Point.X, toRight.Normal));
        Assert.Equal((1, -1), (MathF.Sign(left.Object.LossyScale.X), MathF.Sign(right.Object.LossyScale.X)));

        // From inside of the right wall, which is ignored, to the left one.
        Assert.Equal(left, Physics.Ray(new(22, 0.05f, 4), -Vector3.UnitX, 350)?.Collider);
        Assert.Null(Physics.Ray(middle, -Vector3.UnitX, 350, Layers.Animal));
        left.Position += new Vector3(5, 0, 0);
        // The inner face has moved from -20 to -15.
        Assert.Equal(15, Physics.Ray(middle, -Vector3.UnitX, 350)!.Value.Distance, 3);
        left.Size = new(4, 4, 16);
        // The centre is now at x = -20, and half of the new width is 2, so the face is at -18.
        Assert.Equal(18, Physics.Ray(middle, -Vector3.UnitX, 350)!.Value.Distance, 3);
        left.Object.On = false;
        Assert.Null(Physics.Ray(middle, -Vector3.UnitX, 350));
    }

    [Theory]
    [InlineData(2, 0.01f, -20)]
    [InlineData(2, 8, -19)]
    [InlineData(4, 12, -17)]
    [InlineData(4, 15.99f, -16)]
    [InlineData(-4, 12, -23)]
    public void A_slanted_wall_face_leads_from_one_width_to_another(float slant, float z, float x)
    {
        foreach (int side in (int[])[1, -1])
        {
            var wall = Wall(side);
            wall.Slant = slant;
            // The slant spreads evenly around the centre: with 4, the face would run from -22 to
            // -18. Moving the centre by half of it lets the face begin at -20, so x = -20 + slant
            // * z / 16, which is -17 for a slant of 4 at z = 12.
            wall.Centre += new Vector3(slant / 2, 0, 0);
            var hit = Physics.Ray(new(0, 0.05f, z), new(-side, 0, 0), 350)!.Value;
            Assert.Equal(x * side, hit.Point.X, 0.01f);
            // A face that comes nearer to the middle with growing z looks back towards smaller z.
            // Mirroring changes the side but not this sign.
            Assert.Equal(-MathF.Sign(slant), MathF.Sign(hit.Normal.Z));
            wall.Object.DestroyNow();
        }
    }

    [Fact]
    public void The_ground_reaches_as_far_as_it_is_wide()
    {
        // The plane covers x from -50 to 50 and z from -500 to 1500, so 49 is on it and 51 is not.
        // It lies 2 below the start of the rays, out of reach for a length of 1.9.
        var ground = Place("ground", new(0, -1, 500), c => { c.Shape = Shape.Plane; c.Size = new(100, 0, 2000); }, Layers.Ground);
        var hit = Physics.Ray(new(49, 1, 1400), -Vector3.UnitY, 3)!.Value;
        Assert.Equal((ground, 2, Vector3.UnitY), (hit.Collider, hit.Distance, hit.Normal));
        Assert.Null(Physics.Ray(new(51, 1, 1400), -Vector3.UnitY, 3));
        Assert.Null(Physics.Ray(new(0, 1, 0), -Vector3.UnitY, 1.9f));
    }

    [Fact]
    public void All_hits_come_nearest_first_and_layers_choose()
    {
        // They are placed from the farthest to the nearest, so the order of placing cannot pass
        // for the order of distance. The fifth begins at 49.5, beyond the ray's 45.
        for (int i = 5; i > 0; i--) Place($"animal {i}", new(0, 0, i * 10), c => c.Shape = Shape.Sphere, i % 2 == 0 ? Layers.Animal : Layers.Obstacle);
        var hits = new List<Hit>();
        Physics.RayAll(Vector3.Zero, Vector3.UnitZ, 45, hits);
        Assert.Equal(["animal 1", "animal 2", "animal 3", "animal 4"], hits.Select(h => h.Object.Name));
        Assert.Equal([9.5f, 19.5f, 29.5f, 39.5f], hits.Select(h => MathF.Round(h.Distance, 3)));
        // The ball flies 2 beside the row and touches because 1.6 + 0.5 is more than 2.
        Physics.BallAll(new(2, 0, 0), 1.6f, Vector3.UnitZ, 45, hits, Layers.Animal);
        Assert.Equal(["animal 2", "animal 4"], hits.Select(h => h.Object.Name));
    }

    [Fact]
    public void In_a_throng_each_is_found_where_its_last_small_step_took_it()
    {
        var throng = Enumerable.Range(0, 100).Select(i => Place("one", new(2, i * 2, 2))).ToList();
        Assert.Equal(throng[0], Physics.Ray(new(2, -5, 2), Vector3.UnitY, 500)?.Collider);
        // With the lower half disabled, the nearest one from below is number 50.
        foreach (var one in throng[..50]) one.Enabled = false;
        throng[70].Position += new Vector3(2, 0, 0);
        Assert.Equal(throng[50], Physics.Ray(new(2, -5, 2), Vector3.UnitY, 500)?.Collider);
        Assert.Equal(throng[70], Physics.Ray(new(4, -5, 2), Vector3.UnitY, 500)?.Collider);
    }

    /// <summary>
    /// Compares the result with many turned, mirrored and stretched shapes: there must be no contact just before the hit, and there must be one just
    /// after it.
    /// </summary>
    [Fact]
    public void A_flying_ball_stops_where_it_touches_first()
    {
        var dice = new Dice(7);
        var crowd = new List<Collider>();
        for (int i = 0; i < 60; i++)
        {
            // Around z = 5000 neighbouring floats are about 0.0005 apart, so rounding matters
            // here. The margins of 0.01 and 0.02 below are well above it.
            var shape = Place("one", dice.InsideSphere * 20 + new Vector3(0, 0, 5000), c =>
            {
                c.Shape = (Shape)dice.Range(0, 4);
                c.Size = new(dice.Range(0.5f, 6), dice.Range(0.5f, 6), dice.Range(0.5f, 6));
                c.Radius = dice.Range(0.2f, 2);
            });
            shape.Object.Euler = new(dice.Range(0, 360), dice.Range(0, 360), dice.Range(0, 360));
            shape.Object.LocalScale = new(dice.Chance(0.5f) ? -1 : 1.5f, 1, dice.Range(0.5f, 2));
            crowd.Add(shape);
        }

        List<Collider> atStart = [], before = [], after = [];
        int hits = 0;
        for (int i = 0; i < 3000; i++)
        {
            Vector3 from = dice.InsideSphere * 30 + new Vector3(0, 0, 5000);
            // Each flight aims at a random point near the middle of the crowd, so that many of
            // them hit something.
            var way = Vector3.Normalize(dice.InsideSphere * 15 + new Vector3(0, 0, 5000) - from);
            float radius = dice.Chance(0.3f) ? 0 : dice.Range(0, 2f);
            // What the ball touches at its start is ignored by the flight, so it may overlap on
            // the way too. The slightly larger radius also catches what is barely touched.
            Physics.OverlapBall(from, radius + 0.01f, atStart);
            var hit = Physics.Ball(from, radius, way, 40);
            // Without a hit the whole way of 40 has to be free. Otherwise the samples end 0.02
            // before the hit, and the slightly smaller ball keeps a mere graze from counting.
            for (float t = 0; t < (hit?.Distance ?? 40) - 0.02f; t += 0.5f)
            {
                Physics.OverlapBall(from + way * t, MathF.Max(0, radius - 0.01f), before);
                Assert.All(before, c => Assert.Contains(c, atStart));
            }
            if (hit is not { } met) continue;
            hits++;
            Physics.OverlapBall(met.Point, 0.01f, after);
            Assert.Contains(met.Collider, after);
            // The point must be on the surface and the normal must lead out of it: 0.02 away, a
            // ball of 0.005 still leaves a gap.
            Physics.OverlapBall(met.Point + met.Normal * 0.02f, 0.005f, after);
            Assert.DoesNotContain(met.Collider, after);
        }
        // Flights without a hit skip the checks above, so too few hits would prove little.
        Assert.InRange(hits, 1000, 3000);
    }

    [Fact]
    public void Overlaps_know_boxes_from_balls_and_capsules()
    {
        var box = Place("box", new(3, 0, 0), c => c.Size = new(2, 2, 2));
        box.Object.Euler = new(0, 45, 0);
        var found = new List<Collider>();
        // Turned by 45 degrees, the box has its edge at 3 - 1.414 = 1.586. Half extents of 1.5 end
        // before it, and 1.6 reach it.
        Physics.OverlapBox(Vector3.Zero, new(1.5f, 1, 0.1f), found);
        Assert.Empty(found);
        Physics.OverlapBox(Vector3.Zero, new(1.6f, 1, 0.1f), found);
        Assert.Single(found);
        // The upright bounds of both boxes overlap here, but the turned box itself does not reach
        // into that corner.
        Physics.OverlapBox(new(1.4f, 0, -1.6f), new(0.5f, 1, 0.5f), found);
        Assert.Empty(found);
        Physics.OverlapCapsule(new(1, -5, 0), new(1, 5, 0), 0.5f, found);
        Assert.Empty(found);
        Physics.OverlapCapsule(new(1, -5, 0), new(1, 5, 0), 0.6f, found);
        Assert.Single(found);
        // Shrunk to nothing, it is not found even by a ball around its very position.
        box.Object.LocalScale = Vector3.Zero;
        Physics.OverlapBall(new(3, 0, 0), 50, found);
        Assert.Empty(found);
    }
}
