/*
 * Turns a panel's Look into drawing: Draw reads the box from the pen and the hue, radius and other
 * settings from the panel, fills in defaults, and calls the one method for that look. Nothing is
 * kept between calls; what moves by itself is worked out from Panel.Moment each time. Plate and
 * Foot are the shared base of the raised surfaces. Shades and veils take their extent from the
 * window, not just from the panel's box.
 */
namespace Engine;

/// <summary>How the styled boxes are drawn. Numbers are canvas units.</summary>
static partial class Looks
{
    static readonly Colour shade = Colour.Hex("2a124650");

    public static void Draw(Pen pen, Panel panel)
    {
        var box = pen.Box;
        var hue = panel.Hue;
        // A look without a case draws nothing. The defaults replace only null, so a radius of 0 is
        // kept and gives square corners. Where the hue is passed on as it is, null has a meaning
        // of its own, such as the cream card.
        switch (panel.Look)
        {
            case Look.Plain: pen.Fill(box, panel.Radius ?? 0, panel.Colour); break;
            case Look.Cloth: Cloth(pen, box, panel.Radius ?? 40, seam: true); break;
            case Look.PlainCloth: Cloth(pen, box, panel.Radius ?? 40, seam: false); break;
            case Look.Sheet: Sheet(pen, box); break;
            case Look.Tab: Tab(pen, box); break;
            case Look.PickedTab: PickedTab(pen, box); break;
            case Look.Card: Card(pen, box, panel.Radius ?? 26, hue); break;
            case Look.Well: Well(pen, box, panel.Radius ?? 24); break;
            case Look.Picture: PictureGround(pen, box, panel.Radius ?? 20, hue); break;
            // Banner and Showcase differ only in their light: a fixed reach of 300 from a point
            // 110 units from the left, or 0.6 of the width from the centre.
            case Look.Banner: Banner(pen, box, panel.Radius ?? 30, hue ?? Hue.Violet, new(box.X + 110, box.Centre.Y), 300); break;
            case Look.Showcase: Banner(pen, box, panel.Radius ?? 30, hue ?? Hue.Violet, box.Centre, box.Width * 0.6f); break;
            case Look.Ribbon: Ribbon(pen, box, hue ?? Hue.Blue); break;
            case Look.ButtonBody: ButtonBody(pen, box, panel.Radius ?? ButtonRadius(box), hue ?? Hue.Green); break;
            case Look.MainButtonBody: MainButtonBody(pen, box, panel.Radius ?? ButtonRadius(box), hue ?? Hue.Green); break;
            // A red value above 1 carries the light: 1.2 mixes in 0.2 of white, while 1 or less
            // leaves the face as it is.
            case Look.ButtonFace: ButtonFace(pen, box, panel.Radius ?? ButtonRadius(box), hue ?? Hue.Green, panel.Glint, light: panel.Colour.R - 1); break;
            case Look.Glass: Glass(pen, box, panel.Radius ?? box.Height / 2); break;
            case Look.Badge: Badge(pen, box, hue); break;
            case Look.Flag: Flag(pen, box, hue ?? Hue.Red); break;
            case Look.Chosen: pen.Fill(box, panel.Radius ?? 26, (hue ?? Hue.Gold).Top, (hue ?? Hue.Gold).Bottom, white, 4); break;
            case Look.Bubble: Bubble(pen, box); break;
            case Look.Disc: Disc(pen, box, hue ?? Hue.Green); break;
            case Look.Track: Track(pen, box); break;
            case Look.Filling: Filling(pen, box, hue ?? Hue.Gold); break;
            case Look.RunningFilling: RunningFilling(pen, box, hue ?? Hue.Gold); break;
            case Look.Groove: Groove(pen, box); break;
            case Look.Switch: Switch(pen, box, hue ?? Hue.Green); break;
            case Look.Knob: Knob(pen, box, hue ?? Hue.Grey); break;
            case Look.Field: Field(pen, box); break;
            case Look.LowerBar: LowerBar(pen, box, panel.Object); break;
            case Look.UpperShade: UpperShade(pen, box); break;
            case Look.Veil: Veil(pen, hue); break;
            case Look.KeyFrame: KeyFrame(pen, box); break;
            case Look.Rays: Rays(pen, box, hue?.Top ?? Colour.Hex("a884ff")); break;
        }
    }

    /// <summary>The frame round the chosen control: dark, light and dark again, so that it can be seen on any ground. It pulses a little.</summary>
    static void KeyFrame(Pen pen, Rectangle box)
    {
        // The sine runs from -1 to 1, so the frame swings between 2 units inside the box and 2
        // outside.
        var around = box.Shrunk(-2 * MathF.Sin(Panel.Moment * 5));
        float radius = Math.Clamp(MathF.Min(around.Width, around.Height) * 0.32f, 16, 46);
        // The dark frame is 10 wide and begins 2 units further out. The yellow one, 6 wide, goes
        // over it and leaves 2 units of dark on either side, so it must come second.
        pen.Frame(around.Shrunk(-2), radius + 2, 10, Theme.Ink);
        pen.Frame(around, radius, 6, Colour.Hex("ffe14d"));
    }

    static void Rays(Pen pen, Rectangle box, Colour light) =>
        pen.Rays(box.Centre, box.Width / 2, 14, Panel.Moment * 0.02f, light.WithAlpha(0.53f), light.WithAlpha(0.125f));

    /// <summary>A raised plate, drawn as its shadow, its thick lower edge and its face.</summary>
    static void Plate(Pen pen, Rectangle box, float radius, Colour below, Colour top, Colour bottom, Colour edge = default, float edgeWidth = 0)
    {
        const float thick = 5;
        pen.Shadow(box.Moved(0, -thick - 2).Shrunk(2, 0, 2, 0), radius, 9, Colour.Hex("8a4d1e3c"), radius * 0.3f + thick + 4);
        // Must come before the face, which hides all of it but the lowest strip.
        pen.Fill(Foot(box, radius, thick), radius, below);
        pen.Fill(box, radius, top, bottom, edge, edgeWidth);
    }

    /// <summary>The thick lower edge of a plate. It is only as high as needed, because the face covers the rest.</summary>
    static Rectangle Foot(Rectangle box, float radius, float thick) => box with { Y = box.Y - thick, Height = MathF.Min(box.Height, 2 * radius) + thick };

    /// <summary>Darkens the window from the box up to the upper edge.</summary>
    static void UpperShade(Pen pen, Rectangle box)
    {
        var window = pen.Window;
        // Only the box's lower edge counts here: the shade is clear there and strongest at the
        // top, 2 units beyond the window.
        pen.Plain(new(window.X, box.Y, window.Width, window.Y + window.Height - box.Y + 2), Colour.Hex("1c3f8a70"), Colour.Hex("1c3f8a00"));
    }

    static void Veil(Pen pen, Hue? hue)
    {
        // Two units larger on each side, so that no bright line is left at the window's edge.
        var window = pen.Window.Shrunk(-2);
        if (hue is null) pen.Plain(window, Colour.Hex("2a1a6cc4"), Colour.Hex("1c1048d8"));
        else pen.Plain(window, hue.Ink.WithAlpha(0.92f), Colour.Lerp(hue.Ink, Colour.Hex("140c50"), 0.75f).WithAlpha(0.9f));
    }
}
