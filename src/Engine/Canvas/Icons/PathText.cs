/*
 * Turns path text into lists of points, one list for each M. Read splits the text into words and
 * walks through them with one index, which Number and Point move on as they take coordinates. The
 * pen holds the last point reached, from which H, V and the curves continue. Bend replaces curves
 * by short straight pieces, so callers get only points.
 */
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Reads outlines written like "M8 22 L36 12 C…", with the commands M, L, H, V, Q, C and Z and absolute coordinates.</summary>
static partial class PathText
{
    const int BendSteps = 10;

    [GeneratedRegex(@"[A-Za-z]|-?[\d.]+")]
    private static partial Regex Words();

    public static List<List<Vector2>> Read(string text)
    {
        string[] words = [.. Words().Matches(text).Select(m => m.Value)];
        var lines = new List<List<Vector2>>();
        Vector2 pen = default;
        char command = 'M';
        int at = 0;
        // The test at++ >= 0 always holds; it is there to step past the word, and only once that
        // has been read as a number.
        float Number() => at < words.Length && Written.IsNumber(words[at], out float n) && at++ >= 0
            ? n
            : throw new FormatException($"a number is missing behind {command} in \"{text}\"");
        Vector2 Point() => new(Number(), Number());

        while (at < words.Length)
        {
            // Without a new letter the last command goes on, and M goes on as L: "M0 0 10 0 10 10"
            // is one line of three points.
            if (char.IsLetter(words[at][0])) command = words[at++][0];
            if (command == 'M') { lines.Add([pen = Point()]); command = 'L'; continue; }
            if (lines.Count == 0) throw new FormatException($"a path begins with M, not with {command}");
            var line = lines[^1];
            switch (command)
            {
                case 'Z':
                    line.Add(line[0]);
                    command = 'M';
                    break;
                case 'L': line.Add(pen = Point()); break;
                case 'H': line.Add(pen = pen with { X = Number() }); break;
                case 'V': line.Add(pen = pen with { Y = Number() }); break;
                case 'Q':
                    var bend = Point();
                    var to = Point();
                    // A curve with one control point becomes one with two, each two thirds of the
                    // way from an end to the bend. With ends at 0 and 60 and the bend at 30, they
                    // are 20 and 40.
                    Bend(line, ref pen, pen + (bend - pen) * 2 / 3, to + (bend - to) * 2 / 3, to);
                    break;
                case 'C': Bend(line, ref pen, Point(), Point(), Point()); break;
                default: throw new FormatException($"no path command {command}; there are M L H V Q C Z");
            }
        }
        return lines;
    }

    static void Bend(List<Vector2> line, ref Vector2 pen, Vector2 first, Vector2 second, Vector2 to)
    {
        // The start is copied because the loop moves the pen at each step. Counting begins at 1,
        // as the start is already in the line.
        var from = pen;
        for (int i = 1; i <= BendSteps; i++)
        {
            float t = i / (float)BendSteps, s = 1 - t;
            line.Add(pen = s * s * s * from + 3 * t * s * s * first + 3 * t * t * s * second + t * t * t * to);
        }
    }
}
