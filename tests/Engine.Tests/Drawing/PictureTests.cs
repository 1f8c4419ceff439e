/*
 * Renders boxes into pictures and asks whether the pixel at a given place is red or blue. The
 * constructor sets a screen of 360 by 640, balanced quality, no fog and a camera ten units in
 * front of the origin. Box adds a coloured box, SeenAt steps one frame, renders and reads the
 * pixel where Camera.ToViewport puts the place, so drawing and camera are checked against each
 * other. The test of photos uses the window's hidden painter and a component that takes its
 * picture at the end of the frame.
 */
using Engine.Desktop;

namespace Engine.Tests.Drawing;

/// <summary>Checks what a player would see, by the pixels of drawn pictures.</summary>
public class PictureTests : Fresh
{
    static readonly Mesh box = MakeBox();
    readonly Camera camera;

    public PictureTests()
    {
        VirtualScreen.Need();
        Screen.Resize(360, 640);
        Quality.Mode = QualityMode.Balanced;
        Environment.Current = new Lighting { FogDensity = 0 };
        camera = Scene.Add<Camera>("camera");
        camera.Position = new(0, 0, -10);
    }

    static Mesh MakeBox()
    {
        var builder = new MeshBuilder();
        builder.Box(default, new(1, 1, 1), 0);
        return builder.Build("box");
    }

    static MeshRenderer Box(string colour, Vector3 at, Action<MeshRenderer>? setup = null)
    {
        var renderer = Scene.Add<MeshRenderer>("box", r => (r.Mesh, r.Skin) = (box, Skin.Of("box", colour)));
        renderer.Position = at;
        // Runs last, so a case can replace mesh, scale or layer.
        setup?.Invoke(renderer);
        return renderer;
    }

    Colour SeenAt(Vector3 place)
    {
        // Steps the game by one frame, so two calls never look at the same moment.
        Loop.Frame();
        var point = camera.ToViewport(place);
        return At(Offscreen.Render(camera, 360, 640), point.X, point.Y);
    }

    static Colour At(Picture picture, float x, float y)
    {
        // The viewport's y grows upwards but rows are stored from the top, hence 1 - y. The middle
        // of a 360 by 640 picture is row 320, column 180, so byte (320 * 360 + 180) * 4 = 461,520.
        // X must be below 1 and y above 0, or the index leaves the row or the picture.
        int at = ((int)((1 - y) * picture.Height) * picture.Width + (int)(x * picture.Width)) * 4;
        return new(picture.Pixels[at] / 255f, picture.Pixels[at + 1] / 255f, picture.Pixels[at + 2] / 255f, picture.Pixels[at + 3] / 255f);
    }

    /// <summary>
    /// Compares channels with each other, so shading does not matter. Black is not red, since 0 is
    /// not greater than 0.
    /// </summary>
    static bool IsRed(Colour colour) => colour.R > 1.5f * colour.G && colour.R > 1.5f * colour.B;
    static bool IsBlue(Colour colour) => colour.B > 1.5f * colour.R;

    [Theory]
    [InlineData(QualityMode.Full)]
    [InlineData(QualityMode.Balanced)]
    [InlineData(QualityMode.Cheap)]
    public void Things_are_where_the_camera_says_and_the_nearer_one_hides_the_other(QualityMode mode)
    {
        Quality.Mode = mode;
        Box("#ff2010", new(1.5f, 2, 0));
        // On the same spot but 4 farther away, so blue would show here if the nearer box did not
        // hide it.
        Box("#1020ff", new(1.5f, 2, 4));
        // In the opposite corner, which tells a picture that is upside down or mirrored from a
        // right one.
        Box("#1020ff", new(-1.5f, -2, 0));
        Assert.True(IsRed(SeenAt(new(1.5f, 2, -1))));
        Assert.True(IsBlue(SeenAt(new(-1.5f, -2, -1))));
    }

    /// <summary>
    /// A scale of -1 reverses the way round of the triangles, so the mirrored box would lose its
    /// front if that were not allowed for.
    /// </summary>
    public static readonly TheoryData<string, Action<MeshRenderer>, bool> Switches = new()
    {
        { "as made", static _ => { }, true },
        { "mirrored", static r => r.Object.LocalScale = new(-1, 1, 1), true },
        { "invisible", static r => r.Visible = false, false },
        { "on a layer that the camera leaves out", static r => r.Object.Layer = Layers.UI, false },
        { "faded out", static r => r.Alpha = 0, false },
        { "tinted black", static r => r.Tint = Colour.Black, false },
    };

    [Theory, MemberData(nameof(Switches))]
    public void A_red_box_is_red_unless_something_speaks_against_it(string how, Action<MeshRenderer> set, bool red)
    {
        // Makes the case with the UI layer count, as the camera has to leave that layer out.
        camera.Sees = Layers.All & ~Layers.UI;
        Box("#ff2010", default, set);
        Assert.True(IsRed(SeenAt(new(0, 0, -1))) == red, how);
    }

    [Fact]
    public void A_joint_moves_the_corners_that_hang_on_it()
    {
        var rig = Scene.Add<Rig>("rig");
        Box("#ff2010", default, r => r.Rig = rig);
        rig.Move(Joint.Root, new(2, 0, 0));
        // The box reaches 1 to each side, so it now lies between 1 and 3, and -0.5 is empty.
        Assert.True(IsRed(SeenAt(new(2, 0, -1))));
        Assert.False(IsRed(SeenAt(new(-0.5f, 0, -1))));
    }

    [Theory]
    [InlineData(QualityMode.Full)]
    [InlineData(QualityMode.Cheap)]
    public void Light_moves_on_water_whose_shores_stay_where_they_are(QualityMode mode)
    {
        Quality.Mode = mode;
        (camera.Position, camera.Object.Euler) = (new(0, 12, -7), new(60, 0, 0));
        var builder = new MeshBuilder { Softness = 0, Grain = 0, Binding = static _ => JointShare.Waves(0.3f) };
        // The pond ends at x = 1, so 0.9 has to be water and 1.1 has to be background.
        builder.Box(default, new(1, 0.1f, 1), 0);
        Box("#a02010", default, r => r.Mesh = builder.Build("pond"));

        // Sets keep only different values: of four looks at the water at least three must differ
        // in brightness, while the shore may yield nothing but true.
        var (lit, shore) = (new HashSet<float>(), new HashSet<bool>());
        for (int second = 0; second < 4; second++)
        {
            lit.Add(MathF.Round(SeenAt(new(0.2f, 0.1f, 0)).R, 2));
            shore.Add(IsRed(SeenAt(new(0.9f, 0.1f, 0))) && !IsRed(SeenAt(new(1.1f, 0.1f, 0))));
            for (int frame = 0; frame < 60; frame++) Loop.Frame();
        }
        Assert.InRange(lit.Count, 3, 4);
        Assert.Equal([true], shore);
    }

    [Fact]
    public void Leaving_out_what_is_beside_the_picture_changes_no_pixel()
    {
        Window.HiddenPainter.Begin();
        // Without this ability both pictures would be drawn the same way and the comparison would
        // prove nothing.
        Assert.SkipUnless(DrawList.AtOnce, "This driver always draws whole meshes");
        var builder = new MeshBuilder();
        // The posts run from -20 to almost 100, far beyond the right edge, so there is much to
        // leave out.
        for (int i = 0; i < 400; i++) builder.Box(new(i * 0.3f - 20, MathF.Sin(i) * 3, 0), new(0.1f), 0);
        var fence = builder.Build("fence");
        Box("#ff2010", default, r => r.Mesh = fence);
        // A mirrored copy behind the first, so that trimming is also tried with a negative scale.
        Box("#1020ff", new(0, 1, 2), r => (r.Mesh, r.Object.LocalScale) = (fence, new(-1, 1, 1)));
        Box("#10ff20", new(1, 0, 4));
        Loop.Frame();

        // The left side of the tuple is evaluated first, so the triangles counted are those of the
        // trimmed frame.
        var (trimmed, fewer) = (Offscreen.Frame(360, 640), FrameCost.Triangles);
        DrawList.AtOnce = false;
        var whole = Offscreen.Frame(360, 640);
        // The switch is static and is put back before the checks, so a failing one does not leave
        // it off for other tests.
        DrawList.AtOnce = true;
        Assert.True(whole.Pixels.AsSpan().SequenceEqual(trimmed.Pixels));
        Assert.InRange(fewer, 1, FrameCost.Triangles / 2);
    }

    /// <summary>
    /// Seen from 12 high with 52 degrees and from 200 with 4, the picture takes in about 14 and 16
    /// units, so both cases show the same scene at very different distances.
    /// </summary>
    [Theory]
    [InlineData(12, 52)]
    [InlineData(200, 4)] // farther away than shadows usually reach, as in the zoo
    public void What_stands_between_the_sun_and_the_ground_throws_a_shadow(float height, float fieldOfView)
    {
        camera.FieldOfViewDegrees = fieldOfView;
        Environment.Current = new Lighting { SunDirection = Vector3.UnitY, FogDensity = 0 };
        (camera.Position, camera.Object.Euler) = (new(0, height, -height * 0.55f), new(60, 0, 0));
        // Its middle lies at -1 and it reaches 1 upwards, so the surface is at height 0, where the
        // colours are read.
        var ground = Box("#ffffff", new(0, -1, 0), r => (r.Object.LocalScale, r.CastsShadow) = (new(20, 1, 20), false));
        var caster = Box("#ffffff", new(2, 6, 0.5f));
        // The sun stands straight overhead, so the shadow falls right under the caster at x = 2,
        // and x = -2 stays lit.
        var (shaded, lit) = (SeenAt(new(2, 0, 0.5f)), SeenAt(new(-2, 0, 0.5f)));
        Assert.True(shaded.R < lit.R * 0.8f, $"{shaded} is not darker than {lit}");

        // Either switch alone must take the shadow away, the one on the ground or the one on the
        // caster.
        ground.ReceivesShadow = false;
        Assert.Equal(lit.R, SeenAt(new(2, 0, 0.5f)).R, 0.02);
        (ground.ReceivesShadow, caster.CastsShadow) = (true, false);
        Assert.Equal(lit.R, SeenAt(new(2, 0, 0.5f)).R, 0.02);
    }

    [Fact]
    public void A_photo_shows_the_middle_of_the_frame_that_was_drawn_last_without_the_marks_for_the_player()
    {
        // With a painter in place Loop.Frame really draws, so there is a frame to take the photo
        // from. It is static, hence the finally.
        Cameras.Painter = Window.HiddenPainter;
        try
        {
            Box("#ff2010", new(1.2f, 0, 0));
            // Nearer to the camera than the red box and in front of it, so a photo that kept the
            // mark would show blue there.
            var mark = Box("#1020ff", new(1.2f, 0, -3));
            mark.Object.Layer = Layers.Mark;
            var photo = new List<byte[]>();
            Scene.Add<Photographer>("photographer", p => (p.Camera, p.Photos) = (camera, photo));
            Loop.Frame();

            var texture = Texture.FromBytes(Assert.Single(photo));
            Assert.Equal((512, 512), (texture.Width, texture.Height));
            var pixels = PictureFile.Unpack(photo[0]);
            // The picture is as wide as the window's, but cut off above and below.
            Assert.True(IsRed(At(pixels, camera.ToViewport(new(1.2f, 0, -1)).X, 0.5f)));
            Assert.False(IsRed(At(pixels, 0.2f, 0.5f)));
            // Proves that the mark was in view at all, and that only the photo leaves it out.
            Assert.True(IsBlue(SeenAt(mark.Position)));
        }
        finally
        {
            Cameras.Painter = null;
        }
    }

    sealed class Photographer : Component
    {
        public Camera Camera = null!;
        public List<byte[]> Photos = [];

        public override void OnStart() => Run(TakeOne());

        Steps TakeOne()
        {
            // The photo is cut from the frame drawn last, so it has to wait until this one is
            // finished.
            yield return Waits.FrameEnd;
            // Engine.Photos is written out because the list above has the same name and would hide
            // the class.
            Photos.Add(Engine.Photos.Take(Camera, 512).ToJpeg(75));
        }
    }
}
