/*
 * Checks how Camera maps places in the world to the screen and the viewport and back, and in which
 * order cameras draw. Apart from the last, the tests look through the one camera that Make sets
 * up, from the same spot towards the same point. The expected numbers rest on a screen of 720 by
 * 1280 whose y grows upwards.
 */
namespace Engine.Tests.Drawing;

public class CameraTests : Fresh
{
    /// <summary>
    /// The setup runs while the camera is being added, before it is placed, so it can change the
    /// lens but not the position or the direction.
    /// </summary>
    static Camera Make(Action<Camera>? setup = null)
    {
        var camera = Scene.Add("camera", setup);
        camera.Position = new(3, 12, -15);
        camera.Object.LookAt(new(0, 2, 12));
        return camera;
    }

    public static readonly TheoryData<string, Action<Camera>> Lenses = new()
    {
        { "as made", static _ => { } },
        { "without perspective", static c => c.Orthographic = true },
        { "shifted", static c => c.Shift = new(0.3f, -0.5f) },
        { "shifted without perspective", static c => (c.Orthographic, c.Shift) = (true, new(0.3f, -0.5f)) },
        { "on a round world", static c => c.GroundDrop = 0.0005f },
        { "into a square picture", static c => c.Target = new Texture(512, 512) },
    };

    [Theory, MemberData(nameof(Lenses))]
    public void A_point_on_the_screen_leads_back_to_where_it_lies(string lens, Action<Camera> setup)
    {
        // The name only labels the case; it is used here because xUnit's analyser complains about
        // a theory parameter that is not.
        Assert.NotEmpty(lens);
        var camera = Make(setup);
        foreach (var place in (Vector3[])[new(0, 2, 12), new(-8, 0, 40), new(5, 6, 3)])
        {
            // Z carries the depth. Without it a point on the screen would stand for a whole line
            // in the world, and FromScreen could not find the one place.
            var screen = camera.ToScreen(place);
            Assert.True(screen.Z > 0);
            Assert.True(Vector3.Distance(place, camera.FromScreen(screen)) < 0.01f, $"{place} came back as {camera.FromScreen(screen)}");
        }
    }

    [Fact]
    public void The_right_of_the_world_is_the_right_of_the_screen_and_what_it_looks_at_is_its_middle()
    {
        var camera = Make();
        var middle = camera.ToScreen(new(0, 2, 12));
        Assert.Equal(360, middle.X, 0.01);
        Assert.Equal(640, middle.Y, 0.01);
        Assert.True(camera.ToScreen(new(1, 2, 12)).X > 360);
        Assert.True(camera.ToScreen(new(0, 3, 12)).Y > 640);
    }

    [Theory]
    [InlineData(720, 1560, false)]
    [InlineData(720, 1560, true)]
    [InlineData(960, 1280, false)]
    [InlineData(1280, 720, false)]
    public void Whatever_the_window_all_of_the_upright_picture_is_in_it(int width, int height, bool orthographic)
    {
        var camera = Make(c => c.Orthographic = orthographic);
        // Must be found before the window is resized: it is a place just inside the upper right
        // corner of the upright picture, at 718 of 720 and 1278 of 1280.
        var corner = camera.FromScreen(new(718, 1278, 20));
        Screen.Resize(width, height);
        var seen = camera.ToViewport(corner);
        Assert.InRange(seen.X, 0.5f, 1);
        Assert.InRange(seen.Y, 0.5f, 1);
        // At least one side has to fit tightly, 718 / 720 being 0.997, so the picture is not made
        // smaller than the window demands.
        Assert.True(MathF.Max(seen.X, seen.Y) > 0.99f);
    }

    [Fact]
    public void What_lies_behind_comes_out_mirrored_with_a_depth_below_zero()
    {
        var camera = Make();
        // Ten behind the camera and one to its right. Dividing by the negative depth turns right
        // into left, hence an X below one half.
        var behind = camera.Position - camera.Object.Forward * 10 + camera.Object.Right;
        var point = camera.ToViewport(behind);
        Assert.Equal(-10, point.Z, 0.01);
        Assert.True(point.X < 0.5f);
    }

    [Fact]
    public void A_ray_meets_what_stands_under_the_finger()
    {
        var camera = Make();
        var place = new Vector3(-4, 1, 20);
        var (from, way) = camera.RayAt(new(camera.ToScreen(place).X, camera.ToScreen(place).Y));
        // The length of this cross product is the distance of the place from the ray, times the
        // length of the way, so it is near zero when the ray passes through.
        Assert.True(Vector3.Cross(place - from, way).Length() < 0.01f);
    }

    [Fact]
    public void Cameras_draw_from_the_lowest_depth_up_also_without_a_window()
    {
        var drawn = new List<string>();
        // "hud" and "second" share depth 5, so cameras of equal depth must keep the order in which
        // they were added.
        foreach (var (name, depth) in new[] { ("hud", 5f), ("world", 0f), ("sky", -1f), ("second", 5f) })
            Scene.Add<Camera>(name, c => c.Depth = depth).Drawn += () => drawn.Add(name);
        Loop.Frame();
        Assert.Equal(["sky", "world", "hud", "second"], drawn);
    }
}
