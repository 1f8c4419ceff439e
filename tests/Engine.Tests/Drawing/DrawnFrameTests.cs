/*
 * Draws small scenes through OpenGL and judges them by a few pixels, the driver's error code and
 * the number of logged errors. The constructor asks for a virtual screen, makes it 200 by 200 and
 * turns off fog and rim light. A test usually sets up a camera with Eye and a cube with Show,
 * holds Offscreen.DrawEveryFrame in a using so that frames are really drawn, and then steps with
 * NextFrame. Some tests look at the making of meshes instead, which may happen on another thread.
 */
using Engine.Desktop;

namespace Engine.Tests.Drawing;

/// <summary>Mistakes that a software renderer forgives and a graphics card does not, and frames in which something throws.</summary>
public class DrawnFrameTests : Fresh
{
    const int Size = 200;

    static readonly Colour red = new(1, 0, 0);

    public DrawnFrameTests()
    {
        VirtualScreen.Need();
        Screen.Resize(Size, Size);
        Quality.Mode = QualityMode.Full;
        Environment.Current = new Lighting { FogDensity = 0, RimPower = 0 };
    }

    static Camera Eye(Colour background) => Scene.Add<Camera>("camera", c => (c.Clear, c.Background) = (ClearMode.Colour, background));

    static Mesh Cube()
    {
        var builder = new MeshBuilder { Softness = 0, Grain = 0 };
        // The size is measured from the middle, so the cube is 2 wide.
        builder.Box(default, new(1, 1, 1), 0);
        return builder.Build("cube");
    }

    static MeshRenderer Show(Mesh mesh, Vector3 at) =>
        Scene.Add(new GameObject(mesh.Name) { Position = at }).Add<MeshRenderer>(r => (r.Mesh, r.Skin) = (mesh, Skin.Of("grey", "#a0a0a0")));

    /// <summary>
    /// Returns four bytes a pixel, red first. Size 1 gives the pixel at 99, 99, and size 20 the
    /// square from 90 to 109.
    /// </summary>
    static byte[] Middle(Picture picture, int size = 1) => picture.Cut((Size - size) / 2, (Size - size) / 2, size, size).Pixels;

    static Picture NextFrame()
    {
        Loop.Frame();
        // OpenGL keeps an error until it is asked for, so one question after the frame catches a
        // mistake made anywhere in it.
        Assert.Equal(0u, DriverError());
        return Photos.TakeScreen();
    }

    static unsafe uint DriverError() => Gl.GetError();

    [Theory]
    [InlineData(QualityMode.Full)]
    [InlineData(QualityMode.Balanced)]
    public void A_flat_face_is_evenly_lit_at_the_end_of_a_long_run(QualityMode mode)
    {
        Quality.Mode = mode;
        var camera = Eye(Colour.Black);
        (camera.Position, camera.FieldOfViewDegrees) = (new(0, 0, 6000), 5);
        // At 6000 neighbouring floats lie about 0.0005 apart, which would show as noise in light
        // worked out from rough positions. The narrow field of 5 degrees lets one face fill the
        // middle of the picture.
        Show(Cube(), camera.Position + new Vector3(0, 0, 10)).Object.Euler = new(20, 20, 0);
        using var unseen = Offscreen.DrawEveryFrame();
        // Every fourth byte is a red one; the 400 of them may differ by no more than one step.
        var reds = Middle(NextFrame(), size: 20).Where(static (_, i) => i % 4 == 0).ToArray();
        Assert.InRange(reds.Max() - reds.Min(), 0, 1);
    }

    /// <summary>A piece of track that is decorated for a festival may have more corners than the 65,536 that an index of 16 bits can tell apart.</summary>
    [Fact]
    public void A_mesh_is_drawn_however_many_corners_it_has()
    {
        const int others = 70_000;
        var (corners, triangles) = Cube().Data;
        Eye(Colour.Black);
        // 70,000 copies of the first corner come before the real ones, and each index is moved up
        // by as many. Cut to 16 bits, 70,000 would become 4,464, one of the copies, so all
        // triangles would shrink to a point and the middle would stay black.
        Show(new("large", [.. Enumerable.Repeat(corners[0], others), .. corners], Array.ConvertAll(triangles, static corner => corner + others)), new(0, 0, 10));
        using var unseen = Offscreen.DrawEveryFrame();
        Assert.InRange(Middle(NextFrame())[0], 40, 255);
        Assert.Equal(0, Log.Errors);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Fine_lines_in_a_photo_are_seen_wherever_they_are_when_it_is_shown_small(int line)
    {
        const int smaller = 3;
        var photo = new Picture(Size * smaller, Size * smaller);
        // Every third column is white, the rest black, and alpha is always 255. The columns line
        // up in all rows because the width, 600, can be divided by 3.
        for (int i = 0; i < photo.Pixels.Length; i++) photo.Pixels[i] = (byte)(i % 4 == 3 || i / 4 % smaller == line ? 255 : 0);
        Eye(Colour.Black);
        Scene.Add(Kit.Box("page").And<Engine.Canvas>().With(Kit.Box("photo").Fill().And<RawImage>(i => i.Texture = Texture.FromPicture(photo))));
        using var unseen = Offscreen.DrawEveryFrame();
        // One pixel on the screen covers three columns, one of them white, so the mean is 255 / 3
        // = 85. Picking a single column instead would give 0 or 255.
        Assert.InRange(Middle(NextFrame())[0], 60, 130);
    }

    [Fact]
    public void A_picture_that_no_camera_has_drawn_yet_is_clear_and_what_follows_it_is_drawn()
    {
        Eye(Colour.Black);
        Scene.Add(Kit.Box("page").And<Engine.Canvas>().With(
            Kit.Box("waiting").Fill().And<RawImage>(static i => i.Texture = new(8, 8)),
            Kit.Box("red").Fill().And<RawImage>(static i => i.Texture = Texture.FromPicture(new(1, 1, [255, 0, 0, 255]))),
            Kit.Box("waiting too").Fill().And<RawImage>(static i => i.Texture = new(8, 8))));
        using var unseen = Offscreen.DrawEveryFrame();
        // Red lies between two pictures nobody has drawn. It is seen only if the first does not
        // stop the drawing and the last does not cover it.
        Assert.Equal([255, 0, 0, 255], Middle(NextFrame()));
    }

    /// <summary>The texture with all letters is cleared when it is full, which can happen in the middle of a frame.</summary>
    [Fact]
    public void New_letters_on_one_canvas_leave_the_words_on_another_as_they_are()
    {
        Eye(Colour.Black);
        Scene.Add(Kit.Box("page").And<Engine.Canvas>().With(Kit.Text("Words", "Zoo", Theme.Hero).Fill()));
        // Far outside the picture, so its letters fill the atlas but never show.
        var unseen = Kit.Text("Unseen", "", Theme.Body).At(Anchor.Top, 0, 5000);
        Scene.Add(Kit.Box("far page").And<Engine.Canvas>(static c => c.SortingOrder = 1).With(unseen));
        using var frames = Offscreen.DrawEveryFrame();
        byte[] words = NextFrame().Pixels;
        const int some = 100;
        int before = LetterAtlas.Version;
        // Each round asks for 100 new characters until a change of Version tells that the atlas
        // was cleared. The frame in which that happens is still compared, because the condition is
        // checked only after the body.
        for (int letter = 0x4e00; LetterAtlas.Version == before; letter += some)
        {
            unseen.Get<Text>()!.Value = string.Concat(Enumerable.Range(letter, some).Select(static code => (char)code));
            Assert.InRange(NextFrame().Pixels.Zip(words, static (now, then) => Math.Abs(now - then)).Max(), 0, 3);
        }
    }

    [Fact]
    public void A_frame_that_no_camera_fills_shows_nothing_of_an_older_one()
    {
        var camera = Eye(red);
        using var unseen = Offscreen.DrawEveryFrame();
        NextFrame();
        // Clearing only the depth leaves the colours alone, so without a clean start the red of
        // the frame before would still be there.
        camera.Clear = ClearMode.Depth;
        Assert.Equal([0, 0, 0, 255], Middle(NextFrame()));
    }

    /// <summary>Otherwise a piece of track that returns after a while would be missing in its first frames.</summary>
    [Fact]
    public void What_nobody_has_seen_for_long_leaves_the_graphics_card_and_is_made_anew_when_it_is_expected()
    {
        int made = 0;
        var corners = Cube().Data;
        var mesh = new Mesh("counted", () =>
        {
            made++;
            return corners;
        });
        Eye(Colour.Black);
        var cube = Show(mesh, new(0, 0, 10));
        using var unseen = Offscreen.DrawEveryFrame();
        NextFrame();
        // The mesh was drawn just now, so it has to stay.
        GpuMesh.LeaveUnused();
        Assert.NotNull(mesh.Uploaded);

        cube.Visible = false;
        // A single frame of 40 seconds in which the cube is hidden makes it long unseen.
        Loop.Frame(40);
        GpuMesh.LeaveUnused();
        Assert.Null(mesh.Uploaded);
        mesh.Expect();
        // The first making was for the first frame, the second is for Expect. It may run on
        // another thread, hence the waiting with a limit.
        Assert.True(SpinWait.SpinUntil(() => made == 2, TimeSpan.FromSeconds(20)));
    }

    /// <summary>After "Surprise me" the hat used to be drawn without its rider, and a hunt began over empty ground.</summary>
    [Fact]
    public void Who_changes_his_clothes_wears_the_old_ones_until_the_new_ones_are_made_and_the_picture_says_that_it_is_not_whole()
    {
        using var made = new ManualResetEventSlim();
        var corners = Cube().Data;
        var camera = Eye(Colour.Black);
        var dressed = Show(Cube(), new(0, 0, 10));
        dressed.Rig = dressed.Object.Add<Rig>();
        using var unseen = Offscreen.DrawEveryFrame();
        NextFrame();
        Assert.True(Screen.IsWhole);

        var scene = new SceneBatches();
        dressed.Mesh = new Mesh("new clothes", () =>
        {
            // Holds the new mesh back until the test allows it, so both looks below find it
            // unfinished. Gathering must not wait for it, or the test would hang.
            made.Wait();
            return corners;
        });
        Assert.True(IsSeen());
        Assert.False(Screen.IsWhole);
        // Without the rig and the worn mesh nothing is left to show in place of the new clothes.
        dressed.Rig = null;
        dressed.Worn = null;
        Assert.False(IsSeen());
        made.Set();

        bool IsSeen()
        {
            // Gathers what would be drawn without drawing it; the cube counts as seen when the
            // sunlit pass has something in it.
            scene.Gather(camera, new(camera, 1), Limits.Of(Quality.Mode), default, hurried: true);
            scene.GatherSolids(null);
            return !scene[Pass.Sunlit].IsEmpty;
        }
    }

    [Fact]
    public void What_comes_into_view_far_away_is_made_once_for_both_of_its_forms()
    {
        Quality.Mode = QualityMode.Balanced;
        var builder = new MeshBuilder();
        // Round and finely divided, so that there is something to simplify at a distance of 60.
        builder.Gem(default, Vector3.One, 0, around: 24, rows: 16);
        var corners = builder.Build("ball").Data;
        int made = 0;
        var ball = new Mesh("counted", () =>
        {
            made++;
            return corners;
        });
        Eye(Colour.Black);
        Show(ball, new(0, 0, 60));
        using var unseen = Offscreen.DrawEveryFrame();
        NextFrame();
        Assert.True(GpuMesh.Of(ball).HasSimplerForms(ball, hurried: false));
        // The full and the simpler form must both come from one call of the maker, which can be
        // costly.
        Assert.Equal(1, made);
    }

    [Fact]
    public void A_mesh_that_cannot_be_made_spoils_only_the_frames_that_it_is_in()
    {
        var camera = Eye(red);
        int turns = 0;
        camera.Drawn += () => turns++;
        var dust = Scene.Add(new GameObject("dust") { Position = new(0, 0, 10) })
            .Add<Particles>(static p => p.Style = new() { Burst = 20, Size = 3, Lifetime = 9 });
        Scene.Add(new GameObject("trail") { Position = new(2, 2, 10) }).Add<Trail>();
        var broken = Show(new Mesh("broken", static () => throw new InvalidOperationException()), default);
        using var unseen = Offscreen.DrawEveryFrame();
        // Calls Loop.Frame directly, since this frame is meant to fail and its picture is not
        // looked at.
        Loop.Frame();
        Assert.Equal(1, Log.Errors);

        broken.Visible = false;
        // The dust was part of the failed frame. Were anything of that frame left over, it would
        // stand in the middle of the next one in front of the red.
        dust.Clear();
        Assert.Equal([255, 0, 0, 255], Middle(NextFrame()));
        // Still one error, and Drawn was raised only for the whole frame, not for the broken one.
        Assert.Equal((1, 1), (Log.Errors, turns));
    }

    [Fact]
    public void A_photo_is_taken_in_the_light_of_its_camera()
    {
        var camera = Eye(red);
        camera.Light = new() { SunPower = 0, SkyLightPower = 0, GroundLightPower = 0, RimPower = 0 };
        Show(Cube(), new(0, 0, 10));
        Loop.Frame();
        // Black means that the cube was drawn without any light; red would mean that it is
        // missing.
        Assert.Equal([0, 0, 0, 255], Middle(Offscreen.Render(camera, Size, Size)));
    }
}
