namespace Engine.Sound;

/// <summary>How a sound is made: a heading for the whole sound, and layers that play together.</summary>
/// <param name="Turn">The line that connects it to a number of the game. Null if it has none.</param>
sealed record Recipe(Entry Heading, IReadOnlyList<Entry> Layers, Entry? Turn = null)
{
    public string Name => Heading.Name;

    /// <summary>How many variants of the sound are made. The game never plays the same one twice in a row.</summary>
    public int Takes => (int)Heading.Number("takes", 1);

    /// <summary>Whether only other recipes use it. The game cannot play it by itself.</summary>
    public bool IsPart => Heading.Has("part");

    public bool IsInstrument => Heading.Has("inst");
    public bool Loops => Heading.Has("loop");
    public string Bus => Heading.Text("bus", "sfx");

    /// <summary>The loudness of the loudest tenth of a second, in decibels. Sounds are balanced by this number and not by ear.</summary>
    public float Loudness => Heading.Number("loud", -20);
}
