using System.Diagnostics;

namespace Trovano;

/// <summary>How many pictures a second the player saw in each place, and how long the game stumbled there at worst.</summary>
sealed class Rhythm
{
    const double SlowestGood = 1 / 30.0;

    sealed class Place
    {
        public int Pictures;
        public double Seconds, Stumble;
    }

    readonly Dictionary<string, Place> places = [];
    long last;
    double stumble;

    /// <summary>After each picture.</summary>
    public void Note(string name)
    {
        long now = Stopwatch.GetTimestamp();
        // What came before the first picture has a figure of its own.
        if (last == 0) last = now;
        double passed = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
        last = now;
        stumble = passed > SlowestGood ? stumble + passed : 0;
        if (!places.TryGetValue(name, out var place)) places[name] = place = new();
        place.Pictures++;
        place.Seconds += passed;
        place.Stumble = Math.Max(place.Stumble, stumble);
    }

    public Dictionary<string, PlaceReport> Close() => places.ToDictionary(
        static place => place.Key,
        static place => new PlaceReport(Math.Round(place.Value.Pictures / place.Value.Seconds, 1), Math.Round(place.Value.Stumble * 1000)));
}
