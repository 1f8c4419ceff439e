/*
 * Paints stripes, spots and patches onto surfaces that were remembered by name while the body and
 * its parts were built, so it has to run after them. Each kind of mark goes through On, which
 * finds the surface, sets its binding and repeats the work on a left twin.
 */
namespace Trovano;

sealed partial class Sculptor
{
    void AddMarks(Parts parts)
    {
        foreach (var marks in parts.Stripes)
            On(marks.On, marks, surface =>
            {
                for (int i = 0; i < marks.At.Length; i++)
                    // Every second stripe is shorter. Equal stripes would look printed.
                    if (marks.Bands) clay.Band(surface, marks.At[i], marks.Width, (int)marks.Colour);
                    else
                        clay.Stripe(surface, marks.At[i], marks.Width, marks.From,
                            marks.To * (i % 2 == 0 ? 1 : 0.82f), (int)marks.Colour, marks.Slant, marks.Bow);
            });
        foreach (var marks in parts.Spots)
            On(marks.On, marks, surface =>
            {
                foreach (var spot in marks.At)
                    foreach (int side in Sides(marks.Pair))
                        clay.Spot(surface, spot.At.X * side, spot.At.Y, spot.HalfSize.X, spot.HalfSize.Y, (int)marks.Colour, marks.Corners);
            });
        foreach (var mark in parts.Patches)
            On(mark.On, mark, surface =>
            {
                foreach (int side in Sides(mark.Pair))
                    clay.Mark(surface, Array.ConvertAll(mark.Outline.Corners, p => new Vector2(p.X * side, p.Y)), (int)mark.Colour);
            });
    }

    /// <summary>
    /// Mirrors a mark across the middle of one surface, by the sign of x. A separate left limb is
    /// the business of On.
    /// </summary>
    static ReadOnlySpan<int> Sides(bool pair) => pair ? [1, -1] : [1];

    void On(string name, object marks, Action<Surface> add)
    {
        (var surface, clay.Binding) = Known(name, marks);
        add(surface);
        // Limbs made in pairs have a second surface: marks on "Hind leg" also go to "Hind leg
        // left". A missing twin is normal, whereas Known throws for an unknown first name.
        if (!surfaces.TryGetValue(name + " left", out var other)) return;
        (surface, clay.Binding) = other;
        add(surface);
    }
}
