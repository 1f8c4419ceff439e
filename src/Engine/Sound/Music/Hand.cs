namespace Engine.Sound;

/// <summary>Chooses which keys of an instrument play a chord, as near as possible to those of the chord before.</summary>
static class Hand
{
    const int Fingers = 4;

    public static int[] Hold(Chord chord, int[]? last, int lowest, int highest)
    {
        int[]? best = null;
        double least = double.MaxValue;
        for (int start = lowest; start <= highest - 7; start++)
        {
            if (!chord.Holds(start) || Above(chord, start, highest + 5) is not { } held) continue;
            double effort = Math.Abs((held[0] + held[^1]) / 2.0 - (lowest + highest) / 2.0) * .5;
            if (last is not null) effort += held.Zip(last, (a, b) => Math.Abs(a - b)).Sum();
            if (effort < least) (least, best) = (effort, held);
        }
        return best ?? chord.Tones;
    }

    /// <summary>Whether the keys held for the last chord also play this one.</summary>
    public static bool Fits(int[] held, Chord chord) =>
        held.All(chord.Holds) && chord.Tones.All(tone => held.Any(key => (key - tone) % 12 == 0));

    static int[]? Above(Chord chord, int start, int highest)
    {
        var held = new List<int>();
        for (int key = start; key <= highest && held.Count < Fingers; key++)
            if (chord.Holds(key) && (held.Count == 0 || key - held[^1] > 1)) held.Add(key);
        return held.Count == Fingers ? [.. held] : null;
    }
}
