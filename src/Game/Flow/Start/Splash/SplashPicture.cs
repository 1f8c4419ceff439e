/*
 * Paints the evening from back to front: sky, sun, clouds and birds, then two pairs of hills, the
 * dark ridge and the figures on it. Later shapes cover earlier ones, so the order of the calls is
 * the depth of the picture. Everything but the sky's outer edges is placed from the top of the
 * ridge, so moving that point moves the whole scene. Movement comes from the clock alone; nothing
 * is remembered between two drawings.
 */
namespace Trovano;

/// <summary>A savannah in the evening, drawn with a few plain shapes, so that it can be shown before any model or icon is made.</summary>
public sealed class SplashPicture : Graphic
{
    /// <summary>
    /// RidgeRadius also says how far the figures stand below the top of the ridge, so hill and feet
    /// change together.
    /// </summary>
    const float SunRadius = 205, RidgeRadius = 2600;

    static readonly Colour skyTop = Colour.Hex("46389a"), skyMiddle = Colour.Hex("e0708a"), skyBottom = Colour.Hex("ffc47a"),
        sun = Colour.Hex("fff6c8"), sunBelow = Colour.Hex("ffcf6a"), cloud = Colour.Hex("ffc4b0"),
        far = Colour.Hex("f08a62"), middle = Colour.Hex("c4566a"), ink = Colour.Hex("43204c");

    // Positions from the middle of the ridge.
    static readonly (float X, float Y, float Size)[] clouds = [(-270, 400, 52), (290, 330, 40), (-640, 520, 64), (700, 470, 58)];
    static readonly (float X, float Y, float Size)[] birds = [(170, 440, 20), (215, 415, 15), (130, 410, 13)];
    /// <summary>
    /// X is measured from the top of the ridge; the height of the foot follows from it in Draw.
    /// </summary>
    static readonly (Silhouette Who, float X, float Size)[] onTheRidge =
    [
        (Silhouettes.Acacia, -330, 300), (Silhouettes.Rider, -35, 205), (Silhouettes.Giraffe, 215, 290),
        (Silhouettes.Giraffe, 420, 170), (Silhouettes.Acacia, 720, 340), (Silhouettes.Elephant, -620, 190), (Silhouettes.Elephant, -830, 100),
        (Silhouettes.Grass, -215, 34), (Silhouettes.Grass, 85, 26), (Silhouettes.Grass, 335, 36), (Silhouettes.Grass, -450, 30), (Silhouettes.Grass, 560, 32),
    ];

    public SplashPicture() => TakesTouches = false;

    protected override void Draw(Pen pen)
    {
        var ridge = new Vector2(pen.Box.Centre.X, pen.Box.Centre.Y - 330);
        DrawSky(pen, ridge);
        Hill(pen, ridge + new Vector2(-430, 105), 1100, far);
        Hill(pen, ridge + new Vector2(520, 95), 1300, far);
        Hill(pen, ridge + new Vector2(-900, 60), 2200, middle);
        Hill(pen, ridge + new Vector2(760, 50), 2400, middle);
        Hill(pen, ridge, RidgeRadius, ink);
        // The ridge falls away by about x² / 2r. At x = 720 that is 518400 / 5200 = 99.7, where
        // the exact circle gives 101.7, so the feet stay close to the ground.
        foreach (var (who, x, size) in onTheRidge) who.Draw(pen, ridge + new Vector2(x, -x * x / (2 * RidgeRadius)), new(size), ink);
    }

    static void DrawSky(Pen pen, Vector2 ridge)
    {
        var window = pen.Window;
        // Starting again every 600 seconds keeps the number small, so that a float still resolves
        // the step of one frame.
        float seconds = (float)(Time.Real % 600), glow = ridge.Y + 480;
        // Reaches one unit below the glow, so that no gap shows between the two halves of the sky.
        // Both have the same colour there.
        pen.Plain(new(window.Min with { Y = glow - 1 }, new(window.Width, window.Max.Y - glow + 1)), skyTop, skyMiddle);
        pen.Plain(new(window.Min, new(window.Width, glow - window.Min.Y)), skyMiddle, skyBottom);
        // The sun's centre is 150 above the ridge and its radius 205, so the ridge, drawn later,
        // hides the lowest 55.
        var light = ridge + new Vector2(0, 150);
        pen.Rays(light, 800, 14, seconds * 0.03f, sun with { A = 0.2f }, sun with { A = 0 });
        pen.Fill(new(light - new Vector2(SunRadius), new(SunRadius * 2)), SunRadius, sun, sunBelow);
        foreach (var (x, y, size) in clouds) Silhouettes.Cloud.Draw(pen, ridge + new Vector2(x + 30 * Wave.Sin(seconds / 60), y), new(size), cloud);
        // Adding x shifts each bird's wave, so that they don't bob in step.
        foreach (var (x, y, size) in birds) Silhouettes.Bird.Draw(pen, ridge + new Vector2(x, y + 4 * Wave.Sin(seconds / 2 + x)), new(size), ink);
        // Where the picture is moved up, the airship fades out at the upper edge of the window.
        var ship = ridge + new Vector2(190, 790 + 6 * Wave.Sin(seconds / 5));
        const float belowTheEdge = 120;
        // Opaque from 120 below the upper edge, half visible at 60 and gone at the edge itself.
        Silhouettes.Airship.Draw(pen, ship, new(105), cloud with { A = Math.Clamp((window.Max.Y - ship.Y) / belowTheEdge, 0, 1) });
    }

    /// <summary>A hill is a large circle. Only its top is in the window.</summary>
    static void Hill(Pen pen, Vector2 top, float radius, Colour colour) =>
        pen.Fill(new(top - new Vector2(radius, 2 * radius), new(2 * radius)), radius, colour, colour);
}
