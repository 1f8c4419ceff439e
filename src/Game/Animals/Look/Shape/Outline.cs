/*
 * Reads a flat shape from pairs of numbers; commas only separate, as spaces do.
 */
namespace Trovano;

/// <summary>A flat shape, given by its corners, as in "-0.6 0, 0.6 0, 0 1".</summary>
public readonly record struct Outline(Vector2[] Corners)
{
    [Example("-0.6 0, 0.6 0, 0 1")]
    public static Outline Parse(string text)
    {
        var row = new Row(text, "-0.6 0, 0.6 0, 0 1");
        var corners = new List<Vector2>();
        while (row.HasNumber) corners.Add(new(row.Number(), row.Number()));
        // The loop stops at the first word, which is refused here; an x without a y already fails
        // in Number.
        row.End();
        return corners.Count >= 3 ? new([.. corners]) : throw new FormatException("an outline needs three corners");
    }
}
