/*
 * Notes the minute at which each goal is first seen reached, in a tally that goes into the play
 * report. Watch looks every 300 frames once the managers it needs exist, and Note keeps the first
 * entry.
 */
namespace Trovano;

/// <summary>Records after how many minutes a new player reaches important goals.</summary>
static class Milestones
{
    const int FramesBetweenLooks = 300;

    static readonly PerGame<Tally> reached = new(static () => []);

    [Reported] static Tally MinutesTo => reached.Value;

    public static void Watch()
    {
        if (Time.Frame % FramesBetweenLooks != 0 || ZooAirshipUpgradeManager.Existing is null || AnimalManager.Existing is null) return;
        int level = ZooFigures.AirshipLevel;
        Note("the second pen", ZooFigures.PensBuilt >= 2);
        Note("the third pen", ZooFigures.PensBuilt >= 3);
        for (int each = 1; each <= level; each++) Note($"level {each:00}", true);
    }

    static void Note(string what, bool isReached)
    {
        // Rounded up: 61 seconds count as 2 minutes.
        if (isReached && !reached.Value.ContainsKey(what)) reached.Value.Add(what, (int)Math.Ceiling(Time.Real / SecondsIn.Minute));
    }
}
