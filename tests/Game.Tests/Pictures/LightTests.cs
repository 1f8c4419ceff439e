/*
 * Checks the renderer by the colour of a single pixel. A test sets the lighting and the camera,
 * puts up a black wall or a striped sky where it needs one, and lets Middle run a frame and read
 * the centre of a small offscreen picture. The lighting and the quality are static and tests
 * change them, so the constructor, which xUnit runs before each test case, sets both anew.
 */
using Engine.Desktop;

namespace Game.Tests.Pictures;

/// <summary>A camera that looks horizontally at a black wall or the sky, with a light that does not change colours.</summary>
public class LightTests : FreshGame
{
    /// <summary>
    /// Odd, so that Size / 2 = 16 is the exact centre, with 16 pixels on either side.
    /// </summary>
    const int Size = 33;

    static readonly Lighting plain = new()
    {
        Fog = Colour.White, SkyTop = Colour.White, SkyHorizon = Colour.White, SunDisc = Colour.Black,
        RimPower = 0, Contrast = 0, Corners = Colour.White, FogStart = 10, FogDensity = 0.01f,
    };

    readonly Camera camera;

    public LightTests()
    {
        VirtualScreen.Need();
        Quality.Mode = QualityMode.Balanced;
        Environment.Current = plain;
        camera = Scene.Add(new GameObject("camera")).Add<Camera>();
    }

    [Theory]
    [InlineData(FogMode.Squared, 0.22f)]
    [InlineData(FogMode.Exponential, 0.39f)]
    [InlineData(FogMode.Linear, 0.5f)]
    public void Fog_thickens_by_its_mode_in_every_quality(FogMode mode, float share)
    {
        // The wall is 50 units beyond FogStart, which at a density of 0.01 makes 0.5. Linear fog
        // takes that as its share, exponential fog 1 - e^-0.5 = 0.39, and squared fog 1 - e^-0.25
        // = 0.22.
        Environment.Current = plain with { FogMode = mode };
        camera.Clear = ClearMode.Colour; // a white sky would shine over the wall
        BlackWall(new(0, 0, 60));
        foreach (var quality in Enum.GetValues<QualityMode>())
        {
            Quality.Mode = quality;
            // White fog over a black wall makes the brightness the fog's share. Squaring undoes
            // the picture's square root: a share of 0.5 is seen as about 0.71.
            Assert.Equal(share, MathF.Pow(Middle().X, 2), tolerance: 0.03f);
        }
    }

    [Theory]
    [InlineData(0, 1, 0.5f, 0, 0)]
    [InlineData(0, 0.25f, 0.25f, 0, 0)]
    [InlineData(90, 1, 0, 0.5f, 0)]
    [InlineData(-90, 1, 0, 0, 0.5f)]
    public void The_picture_of_the_sky_is_turned_tinted_and_exposed(float degrees, float exposure, float red, float green, float blue)
    {
        // Green at the left, red in the middle, and blue at the right.
        byte[][] stripes = [[0, 255, 0, 255], [255, 0, 0, 255], [0, 0, 255, 255]];
        var wide = new Picture(48, 1) { Pixels = [.. Enumerable.Range(0, 48).SelectMany(x => stripes[x / 16])] };
        Resources.Register(path => path == "Test/Stripes" ? Texture.FromPicture(wide) : null);
        Environment.Current = plain with
        {
            SkyPicture = new() { Texture = "Test/Stripes", Tint = new(0.5f, 0.5f, 0.5f), Exposure = exposure, RotationDegrees = degrees }
        };
        // An exposure of 0.25 halves the colour that is seen, as its square root is 0.5. The tint
        // halves it again, so full red ends at 0.25.
        Near(new(red, green, blue), Middle());
    }

    [Fact]
    public void An_image_effect_changes_the_picture_and_a_wrong_one_is_reported_once_and_left_out()
    {
        (camera.Clear, camera.Background) = (ClearMode.Colour, new(1, 0.5f, 0));
        // With red and blue swapped, (1, 0.5, 0) becomes (0, 0.5, 1). Three quarters of that and
        // one quarter of the background give (0.25, 0.5, 0.75).
        camera.Effect = new("mix(colour, colour.bgra, values.x)") { Values = new(0.75f, 0, 0, 0) };
        Near(new(0.25f, 0.5f, 0.75f), Middle());

        camera.Effect = new("no such thing");
        Near(new(1, 0.5f, 0), Middle());
        // Drawn twice, because only a further frame can show that the error is not reported again.
        Near(new(1, 0.5f, 0), Middle());
        Assert.Equal(1, Log.Errors);
    }

    [Theory]
    [InlineData(10, 5, true)]
    [InlineData(18, 5, false)]
    [InlineData(30, 5, false)]
    // An object beside the line to the subject is only made transparent if it is right in front of the camera.
    [InlineData(4, -5, true)]
    [InlineData(15, -5, false)]
    public void A_wall_opens_only_well_before_the_subject(float wallAt, float subjectHeight, bool opens)
    {
        (camera.Clear, camera.Background) = (ClearMode.Colour, Colour.White);
        (camera.Position, camera.Subject) = (new(0, 5, 0), new(0, subjectHeight, 20));
        BlackWall(new(0, 5, wallAt));
        foreach (var quality in Enum.GetValues<QualityMode>())
        {
            Quality.Mode = quality;
            // White lies behind the black wall, so a bright pixel means that the wall has opened.
            Assert.Equal(opens, Middle().X > 0.9f);
        }
    }

    static void BlackWall(Vector3 at)
    {
        var wall = new MeshBuilder();
        wall.Box(at + new Vector3(0, 0, 0.5f), new(4, 4, 0.5f), 0);
        Scene.Add(new GameObject("wall")).Add<MeshRenderer>(r => (r.Mesh, r.Tint) = (wall.Build("wall"), Colour.Black));
    }

    Vector3 Middle()
    {
        Loop.Frame();
        var pixel = Offscreen.Render(camera, Size, Size).Cut(Size / 2, Size / 2, 1, 1).Pixels;
        return new Vector3(pixel[0], pixel[1], pixel[2]) / 255;
    }

    static void Near(Vector3 expected, Vector3 seen) => Assert.True(Vector3.Distance(expected, seen) < 0.02f, $"{seen} instead of {expected}");
}
