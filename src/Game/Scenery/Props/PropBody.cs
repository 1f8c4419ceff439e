/*
 * Parses the text of a solid body: the first word picks the kind, the numbers up to "at" are its
 * size, and three numbers after it are its middle.
 */
namespace Trovano;

/// <summary>
/// A solid part of a prop: `"box 3 2 2.5"` or `"ball 1.5"`. It stands on the ground, unless the row names the place of
/// its middle: `"box 4 1 1 at 0 3 0"`.
/// </summary>
sealed record PropBody(Shape Shape, Vector3 Size, Vector3 Centre)
{
    static readonly string[] kinds = ["box", "ball"];

    [Example("box 3 2 2.5")]
    public static PropBody Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string kind = words.FirstOrDefault("");
        // An empty text has the kind "" and is refused here, before the slice below could fail on
        // an empty array.
        if (!kinds.Contains(kind)) throw new FormatException($"no body \"{kind}\"{Nearest.Question(kind, kinds)}");
        int at = Array.IndexOf(words, "at");
        float[] size = Array.ConvertAll(words[1..(at < 0 ? words.Length : at)], static word => Written.Number(word, "a size", 0));
        float[]? place = at < 0 ? null : Array.ConvertAll(words[(at + 1)..], Written.Number);
        if (place is not (null or { Length: 3 })) throw new FormatException("a body stands \"at\" three numbers");
        var centre = place is null ? (Vector3?)null : new(place[0], place[1], place[2]);
        // Without "at", the middle is raised by half the height, so that the body rests on the
        // ground: "ball 1.5" gets 0.75.
        return (kind, size.Length) switch
        {
            ("box", 3) => new(Shape.Box, new(size[0], size[1], size[2]), centre ?? new(0, size[1] / 2, 0)),
            ("ball", 1) => new(Shape.Sphere, new(size[0]), centre ?? new(0, size[0] / 2, 0)),
            _ => throw new FormatException("a body is a \"box\" with width, height and depth or a \"ball\" with its width"),
        };
    }
}
