/*
 * Turns a line of text into a part that IconPainter can measure and colour. Before the colon stand
 * one or more shapes joined by "+", behind it colours and options. Parse runs the constructor,
 * which builds the shapes through Shape and reads values through Number; an unknown word or a
 * missing number ends in a FormatException. Afterwards nothing changes, and Distance treats all
 * shapes as one.
 */
namespace Engine;

/// <summary>One coloured part of an icon, read from a line of its file such as "circle 50 48 42 : ffe46a f79a1c grow 2".</summary>
sealed class IconPart : IShape
{
    /// <summary>
    /// These two lists only serve the suggestions in error messages. The switches decide what is
    /// accepted, so a new name belongs in both places.
    /// </summary>
    static readonly string[] shapeNames = ["circle", "ellipse", "box", "star", "path", "line"];
    static readonly string[] options = ["inside", "free", "cut", "grow", "see", "puff"];

    readonly IShape[] shapes;
    readonly float grow;

    public Colour Upper { get; } = Colour.White;
    public Colour Lower { get; }

    /// <summary>Visible only where the part before it is.</summary>
    public bool Inside { get; }

    /// <summary>Has no outline: the icon's outline leaves this part out.</summary>
    public bool Free { get; }

    /// <summary>Cuts a hole instead of adding a shape.</summary>
    public bool Cut { get; }

    public float Opacity { get; } = 1;

    /// <summary>How round it looks: how strongly light and shade run along its edge.</summary>
    public float Puff { get; } = 1;

    [Example("circle 50 48 42 : ffe46a f79a1c")]
    public static IconPart Parse(string text) => new(text);

    /// <summary>
    /// The colon may be missing: the part is then white, with the default options.
    /// </summary>
    IconPart(string text)
    {
        string[] halves = text.Split(':');
        shapes = [.. halves[0].Split('+', StringSplitOptions.TrimEntries).Select(Shape)];
        string[] words = halves.Length > 1 ? halves[1].Split(' ', StringSplitOptions.RemoveEmptyEntries) : [];
        Colour? lower = null;
        for (int i = 0, colours = 0; i < words.Length; i++)
        {
            // Colours are tried before options, so an option's name must not be readable as a
            // colour.
            if (Colour.TryHex(words[i], out var colour))
            {
                // The first colour is the upper one. Of any further colours the last becomes the
                // lower one.
                if (colours++ == 0) Upper = colour;
                else lower = colour;
                continue;
            }
            switch (words[i])
            {
                case "inside": Inside = true; break;
                case "free": Free = true; break;
                case "cut": Cut = true; break;
                // The option takes the next word as its number, and moving i on keeps the loop
                // from reading that word as an option.
                case "grow": grow = Number(words, ++i); break;
                case "see": Opacity = Number(words, ++i); break;
                case "puff": Puff = Number(words, ++i); break;
                default: throw new FormatException($"no option \"{words[i]}\"{Nearest.Question(words[i], options)}");
            }
        }
        // With a single colour both ends are equal, so there is no gradient.
        Lower = lower ?? Upper;
    }

    public float Distance(Vector2 point)
    {
        float nearest = float.MaxValue;
        foreach (var shape in shapes) nearest = MathF.Min(nearest, shape.Distance(point));
        // The smallest distance joins the shapes into one. Subtracting grow moves the edge
        // outwards: with "grow 2", a point 2 units outside lies on the edge.
        return nearest - grow;
    }

    static IShape Shape(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The shape's name is word 0, so numbers count from 1: "circle 50 48 42" has its centre at
        // 50, 48 and the radius 42.
        float N(int place) => Number(words, place);
        float Or(int place, float otherwise) => place < words.Length ? N(place) : otherwise;
        return words.FirstOrDefault("") switch
        {
            "circle" => new EllipseShape(new(N(1), N(2)), new(N(3)), 0),
            "ellipse" => new EllipseShape(new(N(1), N(2)), new(N(3), N(4)), Or(5, 0)),
            "box" => new BoxShape(new(N(1), N(2)), new(N(3), N(4)), Or(5, 0), Or(6, 0)),
            "star" => new LineShape([Star(new(N(1), N(2)), (int)N(3), N(4), N(5), Or(6, 0))]),
            "path" => new LineShape(PathText.Read(text["path".Length..])),
            "line" => new LineShape(PathText.Read(string.Join(' ', words[2..])), N(1)),
            var other => throw new FormatException($"no shape \"{other}\"{Nearest.Question(other, shapeNames)}"),
        };
    }

    static List<Vector2> Star(Vector2 centre, int points, float outer, float inner, float turnDegrees)
    {
        var line = new List<Vector2>();
        for (int i = 0; i < points * 2; i++)
        {
            // Corners alternate between the outer and inner radius. Five points give ten corners,
            // 36 degrees apart, and the quarter turn taken off puts the first at the top, because
            // y grows downwards.
            var (sine, cosine) = MathF.SinCos(turnDegrees * Angles.ToRadians + i * MathF.PI / points - MathF.PI / 2);
            line.Add(centre + new Vector2(cosine, sine) * (i % 2 == 0 ? outer : inner));
        }
        return line;
    }

    /// <summary>
    /// The message quotes the words before the gap: "circle 50 48" lacks its radius and is quoted
    /// whole.
    /// </summary>
    static float Number(string[] words, int place) =>
        place < words.Length && Written.IsNumber(words[place], out float number)
            ? number
            : throw new FormatException($"a number is missing behind \"{string.Join(' ', words.Take(place))}\"");
}
