namespace Engine.Sound;

/// <summary>One instrument's line through a piece.</summary>
/// <param name="Level">Decibels.</param>
/// <param name="Pan">From -1, left, to 1, right.</param>
/// <param name="Lowest">The keys between which it plays chords and roots.</param>
/// <param name="Joins">After so many passages it comes in: music grows while a run goes on.</param>
/// <param name="Bus">A line may have a fader of its own, for what is only heard while there are guests.</param>
sealed record Staff(Entry Written, string Name, string Instrument, float Level, float Pan, float Send, int Octave, int Lowest, int Highest, int Joins, string Bus)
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
