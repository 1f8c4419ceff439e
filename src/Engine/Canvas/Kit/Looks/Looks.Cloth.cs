/*
 * Draws the cloth surfaces: panels, the lower bar, sheets with their tabs, cards, banners and
 * ribbons. Looks.Draw calls one method per panel, and each paints from back to front, so what
 * should peep out below or around is drawn first and reaches a little further. Cards and banners
 * leave their raised shape to Plate, and Cloth shares Foot with it. Tabs and banners also clip
 * with pen.Within, which holds only inside its using.
 */
namespace Engine;

static partial class Looks
{
    /// <summary>
    /// Shared by all parts of Looks. The order in which static fields in different files of a
    /// partial class are set is not defined, so none of these may be built from one declared
    /// elsewhere, such as shade.
    /// </summary>
    static readonly Colour white = Colour.White, cream = Colour.Hex("fffaf0"), lowerCream = Colour.Hex("ffeed3");
    static readonly Colour stitch = Colour.Hex("dcb57fb0"), sheetEdge = Colour.Hex("c08a4e"), tan = Colour.Hex("e2bb86");

    static void Cloth(Pen pen, Rectangle box, float radius, bool seam)
    {
        pen.Shadow(box.Moved(0, -14), radius, 26, Colour.Hex("2a12465c"), radius * 0.4f + 16);
        pen.Fill(Foot(box, radius, 9), radius, Colour.Hex("d9a869"), Colour.Hex("c78f50"));
        pen.Fill(box, radius, cream, lowerCream, white, 9);
        // Frame and seam lie 9 and 19 units inside, with radii smaller by as much, so they run
        // parallel to the edge: 40 gives 31 and 21. A seam therefore needs a radius of at least
        // 19.
        pen.Frame(box.Shrunk(9), radius - 9, 2, Colour.Hex("ecd0a2"));
        if (seam) pen.Seam(box.Shrunk(19), radius - 19, 3, 13, 11, stitch);
    }

    /// <summary>
    /// The bar along the lower edge. In a wide window it is on one side, as a sheet of its own. A panel that lies on another bar draws nothing.
    /// </summary>
    static void LowerBar(Pen pen, Rectangle box, GameObject panel)
    {
        if (WidePlace.Of(panel) is { } place)
        {
            if (place.Object == panel) Cloth(pen, box, 40, seam: true);
            return;
        }
        // The search begins at the parent, because the panel itself has this look too.
        if (panel.Parent?.GetInParents<Panel>(hidden: true) is { Look: Look.LowerBar }) return;
        var window = pen.Window;
        // Reaches 20 units past the window at the left, right and bottom, which keeps those edges
        // out of sight; its top is the box's top. With window.Y -900 and a box from -880 to -720,
        // it runs from -920, 200 high.
        var bar = new Rectangle(window.X - 20, window.Y - 20, window.Width + 40, box.Y + box.Height - window.Y + 20);
        pen.Shadow(bar.Moved(0, 8), 0, 22, Colour.Hex("2a12465c"), 40);
        pen.Fill(bar, 0, cream, lowerCream, white, 9);
        pen.Seam(bar.Shrunk(-10, 20, -10, -60), 20, 3, 13, 11, stitch);
    }

    static void Sheet(Pen pen, Rectangle box)
    {
        // Only the lowest part is needed: the sheet covers all but the last 3 units.
        pen.Fill(box.Shrunk(-3, box.Height - 60, -3, -6), 31, sheetEdge);
        pen.Fill(box.Shrunk(-3), 31, Colour.Hex("fffdf8"), Colour.Hex("fff1da"), sheetEdge, 3);
    }

    static void Tab(Pen pen, Rectangle box)
    {
        // The fill runs 30 units below the box and is clipped there, so the tab has no rounded
        // corners or edge at its foot.
        using (pen.Within(box.Shrunk(-4, -4, -4, 0), 0))
            pen.Fill(box.Shrunk(0, 5, 0, -30), 20, Colour.Hex("f0cf9d"), Colour.Hex("dfb072"), sheetEdge, 3);
    }

    // The tab reaches over the upper edge of the sheet, so that both look like one piece of cloth.
    static void PickedTab(Pen pen, Rectangle box)
    {
        using (pen.Within(box.Shrunk(-4, -12, -4, 0), 0)) pen.Fill(box.Shrunk(-3, -9, -3, -30), 24, sheetEdge);
        // This clip ends 3 units lower than the one for the edge, so no line closes the tab at its
        // foot.
        using (pen.Within(box.Shrunk(0, -12, 0, -3), 0)) pen.Fill(box.Shrunk(0, -6, 0, -40), 21, white, Colour.Hex("fffdf8"));
    }

    static void Card(Pen pen, Rectangle box, float radius, Hue? hue)
    {
        // Null must be tested first, since the last branch reads the hue's colours. That branch
        // mixes in white, 62% at the top and 36% at the bottom, which gives a pale card.
        if (hue is null) Plate(pen, box, radius, tan, white, Colour.Hex("fff3de"), white, 3);
        else if (hue == Hue.Grey) Plate(pen, box, radius, tan, Colour.Hex("f3ead8"), Colour.Hex("e6d6ba"), white, 3);
        else
            Plate(pen, box, radius, hue.Edge, Colour.Lerp(hue.Top, white, 0.62f),
                Colour.Lerp(Colour.Lerp(hue.Top, hue.Bottom, 0.6f), white, 0.36f), white, 3.5f);
    }

    static void Well(Pen pen, Rectangle box, float radius) =>
        pen.Fill(box, radius, Colour.Hex("f3dcb8"), Colour.Hex("f8e6c8"), Colour.Hex("e3c394"), 2, new(5, 0.55f, 3, Colour.Hex("c99f66")));

    static void PictureGround(Pen pen, Rectangle box, float radius, Hue? hue)
    {
        var (top, bottom) = hue is null ? (Colour.Hex("bdeaff"), Colour.Hex("7fcaf6"))
            : hue == Hue.Grey ? (Colour.Hex("d9d0e2"), Colour.Hex("b9adc8"))
            : (hue.Bottom, Colour.Lerp(hue.Bottom, hue.Edge, 0.4f));
        pen.Fill(box, radius, top, bottom);
        const float roomForDots = 120;
        if (box.Height > roomForDots) pen.Dots(box, radius, 24, 4, Colour.Hex("ffffff40"));
    }

    static void Banner(Pen pen, Rectangle box, float radius, Hue hue, Vector2 light, float reach)
    {
        Plate(pen, box, radius, hue.Edge, hue.Top, hue.Bottom, Colour.Lerp(hue.Top, white, 0.4f), 3.5f);
        // The rim is 3.5 units wide, so a clip 4 units inside keeps the rays off it.
        using (pen.Within(box.Shrunk(4), radius - 4))
            pen.Rays(light, reach, 12, 0.1f, Colour.Hex("ffffff34"), Colour.Hex("ffffff00"), 0.1f);
    }

    static void Ribbon(Pen pen, Rectangle box, Hue hue)
    {
        // The two tails lie behind the middle piece, a little lower.
        const float behind = 20;
        var tail = new Rectangle(0, box.Y - 8, 46 + behind, box.Height - 12);
        foreach (bool right in (ReadOnlySpan<bool>)[false, true])
        {
            // Each tail is 66 wide, 20 of it hidden. For a box from 0 to 300 they span -46 to 20
            // and 280 to 346.
            var own = tail with { X = right ? box.X + box.Width - behind : box.X - 46 };
            pen.Tail(own, 26, right, hue.Ink);
            pen.Tail(own.Shrunk(right ? 1 : 5, 3, right ? 5 : 1, 5), 24, right, hue.Bottom, hue.Edge);
        }
        pen.Shadow(box.Shrunk(4, 12, 4, -8), 18, 10, Colour.Hex("2a124660"));
        pen.Fill(box.Shrunk(-3, -3, -3, -5), 21, hue.Ink);
        pen.Fill(box, 18, hue.Edge);
        var face = box.Shrunk(0, 0, 0, 6);
        pen.Fill(face, 18, hue.Top, hue.Bottom, shine: new(4, 0.7f, 1));
        pen.Seam(face.Shrunk(11, 10, 11, 10), 11, 2.5f, 12, 10, Colour.Hex("ffffff78"));
    }
}
