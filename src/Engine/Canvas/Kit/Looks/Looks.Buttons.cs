/*
 * Draws buttons, bars, badges and small controls as layers of filled boxes from back to front. A
 * later fill hides all but the margin of the one before, so the order of the calls matters.
 * Looks.Draw picks the method and hands it the panel's box, whose Y is the lower edge and grows
 * upwards. Shrunk takes left, top, right and bottom, and negative values enlarge the box. An
 * enamel button takes two panels: a body, and a face that ButtonLook moves over it.
 */
namespace Engine;

static partial class Looks
{
    /// <summary>How far a button's face stands above its lower edge. When it is pressed it sinks by all but two of these units.</summary>
    public const float ButtonEdge = 8;

    /// <summary>
    /// Three tenths of the shorter side, kept between 16 and 40: a wide box 76 high gets 22.8.
    /// </summary>
    static float ButtonRadius(Rectangle box) => Math.Clamp(MathF.Min(box.Height, box.Width) * 0.3f, 16, 40);

    /// <summary>The body of a screen's main button, which has a white rim.</summary>
    static void MainButtonBody(Pen pen, Rectangle box, float radius, Hue hue)
    {
        pen.Shadow(box.Shrunk(-8).Moved(0, -14), radius + 8, 16, Colour.Hex("2a12465c"));
        // Box and radius grow by the same amount, so the corners stay parallel. Rings 11, 8 and 2
        // units outwards leave 3 of ink, 6 of white and ButtonBody's 2 of ink in sight.
        pen.Fill(box.Shrunk(-11), radius + 11, Theme.Ink);
        pen.Fill(box.Shrunk(-8), radius + 8, white, Colour.Hex("ffe9bd"));
        ButtonBody(pen, box, radius, hue);
    }

    static void ButtonBody(Pen pen, Rectangle box, float radius, Hue hue)
    {
        pen.Shadow(box.Shrunk(2, 8, 2, -6), radius, 8, shade, radius * 0.3f + 12);
        pen.Fill(box.Shrunk(-2), radius + 2, hue.Ink);
        // Stays visible below the face, which ButtonLook holds 8 units higher at rest and 2 when
        // pressed.
        pen.Fill(box, radius, hue.Edge);
    }

    /// <param name="light">How much of white is mixed into the face, from 0 to 1. Above 0 it looks lit.</param>
    static void ButtonFace(Pen pen, Rectangle box, float radius, Hue hue, float glint, float light)
    {
        bool off = hue == Hue.Grey;
        pen.Fill(box, radius, Lit(hue.Top), Lit(hue.Bottom), shine: new(4, off ? 0.35f : 0.75f, 1));
        // The gloss begins 7 units below the upper edge and takes 0.4 of the height, at most 34:
        // 27.2 on a face 68 high.
        pen.Fill(new(box.X + 8, box.Y + box.Height - 7 - MathF.Min(34, box.Height * 0.4f), box.Width - 16, MathF.Min(34, box.Height * 0.4f)),
            radius - 7, Colour.Hex("ffffff38"), Colour.Hex("ffffff06"));
        // A negative glint means that there is none.
        if (glint >= 0) pen.Glint(box, radius, glint, 22, Colour.Hex("ffffff70"));

        Colour Lit(Colour enamel) => light > 0 ? Colour.Lerp(enamel, white, light) : enamel;
    }

    static void Glass(Pen pen, Rectangle box, float radius)
    {
        pen.Fill(box.Moved(0, -3), radius, shade);
        pen.Fill(box, radius, Colour.Hex("3b2352e6"), Colour.Hex("553674e6"), Colour.Hex("ffffff40"), 2);
    }

    static void Badge(Pen pen, Rectangle box, Hue? hue)
    {
        // A single digit makes the badge a circle, not a narrow oval.
        if (box.Width < box.Height) box = box.Inner(Anchor.Centre, box.Height, box.Height);
        float rim = box.Height > 60 ? 5 : 3;
        pen.Fill(box.Shrunk(-rim, -rim, -rim, -rim - 1), box.Height, Theme.Ink);
        pen.Fill(box, box.Height, hue?.Top ?? Colour.Hex("ff7a6c"), hue?.Bottom ?? Colour.Hex("e23349"), white, rim);
    }

    static void Flag(Pen pen, Rectangle box, Hue hue)
    {
        pen.Fill(box.Shrunk(-3), box.Height, Theme.Ink);
        pen.Fill(box, box.Height, hue.Top, hue.Bottom);
    }

    static void Disc(Pen pen, Rectangle box, Hue hue)
    {
        pen.Fill(box, box.Height / 2, hue.Edge);
        // Leaves the lowest 3 units of the edge colour in sight.
        pen.Fill(box.Shrunk(0, 0, 0, 3), box.Height / 2, hue.Top, hue.Bottom, shine: new(2, 0.7f));
    }

    static void Bubble(Pen pen, Rectangle box)
    {
        pen.Shadow(box.Moved(0, -6), 20, 10, Colour.Hex("2a12465c"));
        // The tip is a square turned by 45 degrees and centred on the lower edge. The body covers
        // its upper half, and at most 18.4 units stick out below.
        pen.Turned(new(box.Centre.X, box.Y), new(26), 5, MathF.PI / 4, white);
        pen.Fill(box, 20, white);
    }

    static void Track(Pen pen, Rectangle box)
    {
        pen.Fill(box, box.Height / 2, Theme.Ink);
        pen.Fill(box.Shrunk(3), box.Height / 2 - 3, Colour.Hex("5b4272"), Colour.Hex("745a8c"));
    }

    static void Filling(Pen pen, Rectangle box, Hue hue)
    {
        // At height 20, a box from 0 to 6 becomes 0 to 20, and one from -6 to 0 becomes -20 to 0.
        float radius = box.Height / 2, width = MathF.Max(box.Width, box.Height);
        // Its ends are round, so it is never narrower than high. A bar that fills from the right has its pivot there, and keeps to that side.
        box = box with { X = box.Max.X <= 0 ? box.Max.X - width : box.X, Width = width };
        pen.Fill(box, radius, hue.Top, hue.Bottom);
        if (box.Width > box.Height)
            pen.Fill(new(box.X + 6, box.Y + box.Height * 0.6f, box.Width - 12, box.Height * 0.3f), 5, Colour.Hex("ffffff80"), Colour.Hex("ffffff30"));
    }

    static void RunningFilling(Pen pen, Rectangle box, Hue hue)
    {
        Filling(pen, box, hue);
        // Comes after Filling, which would otherwise cover the stripes.
        pen.Stripes(box, box.Height / 2, 34, Panel.Moment * 30, Colour.Clear, Colour.Hex("ffffff3c"));
    }

    static void Groove(Pen pen, Rectangle box) =>
        pen.Fill(box, box.Height / 2, Colour.Hex("d9bd94"), Colour.Hex("f3dcb8"), Colour.Hex("c79f68"), 2);

    static void Switch(Pen pen, Rectangle box, Hue hue) =>
        pen.Fill(box, box.Height / 2, hue.Edge, hue.Bottom, hue.Ink, 2.5f, new(5, 0.35f, 3, Colour.Hex("201020")));

    static void Knob(Pen pen, Rectangle box, Hue hue)
    {
        pen.Shadow(box.Shrunk(3, 6, 3, -2), box.Height / 2, 7, Colour.Hex("2a12465c"));
        pen.Fill(box.Shrunk(0, 0, 0, -2), box.Height / 2, hue.Ink);
        pen.Fill(box.Shrunk(2), box.Height / 2, white, Colour.Hex("e8def2"), shine: new(3, 1));
    }

    static void Field(Pen pen, Rectangle box) =>
        pen.Fill(box, 18, Colour.Hex("fffdf8"), white, Colour.Hex("cfa26a"), 3, new(5, 0.4f, 3, Colour.Hex("d8c0a0")));
}
