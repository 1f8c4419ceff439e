namespace Engine.Sound;

/// <summary>A named part of a piece, some bars long. Intro, loop and outro consist of passages.</summary>
sealed class Passage(Entry heading, int bars, string harmony)
{
    public Entry Heading => heading;
    public int Bars => bars;

    /// <summary>The chords, one or more for each bar.</summary>
    public string Harmony => harmony;

    /// <summary>What each staff plays, in the order of the file.</summary>
    public Dictionary<string, Entry> Lines { get; } = [];
}
