namespace Publisher;

/// <summary>The clans that were there before anybody founded one, and what clans ride for: the editable file Server/Clans.json.</summary>
public sealed class ClansFile
{
    public People[] Peoples = [];

    /// <summary>What somebody does in twenty minutes in the saddle; goals and other clans are measured by it.</summary>
    public Evening Evening = new();

    /// <summary>Each week the next set, and the next reward.</summary>
    public Aim[][] Missions = [];
    public string[] Rewards = [];

    /// <summary>What each week's tournament measures, and what its first four win.</summary>
    public Aim[] Tournaments = [];
    public string[] Prizes = [];

    /// <summary>What the tournament's shop sells each week, and the offer whose place it takes.</summary>
    public Ware[] Shop = [];

    public sealed class People
    {
        public string Language = "";

        /// <summary>How far their clocks are ahead of universal time, from 0 to 23.</summary>
        public int Hours;

        public string[] Clans = [];

        /// <summary>What they say of themselves, in turn.</summary>
        public string[] About = [];
    }
}

public enum Measure { Metres, Jumps, Points }

public sealed class Evening
{
    public int Kilometres, Jumps, Points;

    public int Of(Measure measure) => measure switch { Measure.Metres => 1000 * Kilometres, Measure.Jumps => Jumps, _ => Points };

    /// <summary>More than anybody can do in so much time, whatever his game says.</summary>
    public int MostIn(TimeSpan time, Measure measure)
    {
        const int atOnce = 2, anHour = 8;
        return (int)(Of(measure) * (atOnce + anHour * Math.Max(0, time.TotalHours)));
    }
}

/// <summary>What a clan rides for: so many metres, jumps or points of races, together or in a single ride, anywhere or in one land.</summary>
public sealed class Aim
{
    public Measure Measure;
    public string Land = "";
    public bool InOneRide;

    // What the game reads.
    public int Type => 1 + 2 * (int)Measure + (InOneRide ? 1 : 0);
    public int Mode => Measure == Measure.Points ? 2 : 1;
    public string Scene => Land.Length > 0 ? Land : "None";
}

public sealed class Ware
{
    public string Product = "", InPlaceOf = "";
}
