namespace Engine.Sound;

/// <summary>What one instrument plays in a piece, and how.</summary>
/// <param name="Level">The volume in decibels.</param>
/// <param name="Pan">From -1, left, to 1, right.</param>
/// <param name="Lowest">The lowest and the highest key for chords and roots.</param>
/// <param name="Joins">After how many passages it joins in. So the music grows while a ride goes on.</param>
/// <param name="Bus">The bus on which it plays. One of its own lets the game mute it, for instance while the zoo has no guests.</param>
sealed record Staff(Entry Written, string Name, string Instrument, float Level,
    float Pan, float Send, int Octave, int Lowest, int Highest, int Joins, string Bus)
{
    public static Staff Read(Entry entry, string name, string instrument)
    {
        const int octave = 12;
        int lowest = (int)entry.Number("lo", 55), highest = (int)entry.Number("hi", 74);
        if (highest < lowest + octave - 1) throw entry.Wrong("hi", $"not every note lies between {lowest} and {highest}; did you mean {lowest + octave - 1}?");
        return new(entry, name, instrument, entry.Number("vol", 0), entry.Number("pan", 0), entry.Number("send", .15f), (int)entry.Number("oct", 0),
            lowest, highest, (int)entry.Number("joins", 0), entry.Text("bus", "music"));
    }
}
