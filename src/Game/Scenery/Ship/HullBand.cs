namespace Trovano;

/// <summary>
/// A line round the hull, from the rail down: its height, its width as a share of the deck's width, and the colour from here to
/// the next line, as in `"-1.2 0.99 hull"`.
/// </summary>
sealed record HullBand(float Height, float Girth, int Slot)
{
    [Example("-1.2 0.99 hull")]
    public static HullBand Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries), names = PaintNames.Of(Paint.Ship);
        if (words.Length != 3 || !Written.IsNumber(words[0], out float height) || !Written.IsNumber(words[1], out float girth) || girth < 0)
            throw new FormatException("a band has a height, a width and a colour, like \"-1.2 0.99 hull\"");
        int slot = Array.IndexOf(names, words[2]);
        return slot >= 0 ? new(height, girth, slot) : throw new FormatException($"no ship colour \"{words[2]}\"{Nearest.Question(words[2], names)}");
    }
}
