namespace Engine.Sound;

/// <summary>How one sound is made: a heading with its place in the mix, and layers that sound together.</summary>
/// <param name="Turn">The line that ties it to a number of the game.</param>
sealed record Recipe(Entry Heading, IReadOnlyList<Entry> Layers, Entry? Turn = null)
{
    public string Name => Heading.Name;

    /// <summary>How many takes are made. No take is heard twice running.</summary>
    public int Takes => (int)Heading.Number("takes", 1);

    /// <summary>Only other recipes use it; it answers to no event.</summary>
    public bool IsPart => Heading.Has("part");

    public bool IsInstrument => Heading.Has("inst");
    public bool Loops => Heading.Has("loop");
    public string Bus => Heading.Text("bus", "sfx");

    /// <summary>The loudest tenth of a second, in decibels. Set by number, so that no two sounds have to be balanced by ear.</summary>
    public float Loudness => Heading.Number("loud", -20);
}
