namespace Publisher;

/// <summary>The invented clans, and the missions and tournaments of all clans. It is the editable file Server/Clans.json.</summary>
public sealed class ClansFile
{
    public People[] Peoples = [];

    /// <summary>What a player does in twenty minutes of riding. Goals and the results of other clans are based on it.</summary>
    public Evening Evening = new();

    /// <summary>The missions and their rewards. Each week uses the next ones.</summary>
    public Aim[][] Missions = [];
    public string[] Rewards = [];
    public string RewardOf(int week) => Rewards[week % Rewards.Length];

    /// <summary>What counts in each week's tournament, and the prizes of its first four places.</summary>
    public Aim[] Tournaments = [];
    public string[] Prizes = [];

    /// <summary>What the tournament's shop sells each week, and the offer that it replaces.</summary>
    public Ware[] Shop = [];

    public sealed class People
    {
        public string Language = "";

        /// <summary>How many hours their clocks are ahead of universal time, from 0 to 23.</summary>
        public int Hours;

        public string[] Clans = [];

        /// <summary>The descriptions of the clans. They are used one after another.</summary>
        public string[] About = [];
    }
}

public enum Measure { Metres, Jumps, Points }

public sealed class Evening
{
    public int Kilometres, Jumps, Points;

    public int Of(Measure measure) => measure switch { Measure.Metres => 1000 * Kilometres, Measure.Jumps => Jumps, _ => Points };

    /// <summary>The most that anybody can do in this time. Larger numbers in a report of the game are wrong.</summary>
    public int MostIn(TimeSpan time, Measure measure)
    {
        const int atOnce = 2, anHour = 8;
        return (int)(Of(measure) * (atOnce + anHour * Math.Max(0, time.TotalHours)));
    }
}

/// <summary>A goal of a clan: metres, jumps or race points, in total or in a single ride, anywhere or in one world.</summary>
public sealed class Aim
{
    public Measure Measure;
    public string Land = "";
    public bool InOneRide;

    // The form in which the game reads it.
    public int Type => 1 + 2 * (int)Measure + (InOneRide ? 1 : 0);
    public int Mode => Measure == Measure.Points ? 2 : 1;
    public string Scene => Land.Length > 0 ? Land : "None";
}

public sealed class Ware
{
    public string Product = "", InPlaceOf = "";
}
