using System.Diagnostics;

namespace Trovano;

/// <summary>Measures how many pictures a second the player sees in each place, and the longest time for which the game stuttered there.</summary>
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

    /// <summary>Called after each picture.</summary>
    public void Note(string name)
    {
        long now = Stopwatch.GetTimestamp();
        // The time before the first picture is reported separately.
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
