namespace Engine.Sound;

/// <summary>Some bars with a name, of which intro, loop and outro are put together.</summary>
sealed class Passage(Entry heading, int bars, string harmony)
{
    public Entry Heading => heading;
    public int Bars => bars;

    /// <summary>Chords, one or more a bar.</summary>
    public string Harmony => harmony;

    /// <summary>What each staff plays, in the order of writing.</summary>
    public Dictionary<string, Entry> Lines { get; } = [];
}
