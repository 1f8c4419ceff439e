namespace Publisher;

// How much invented members ride, and who comes for a ride because somebody wrote to him.
sealed partial class Town
{
    const double MinutesOfACalledRide = 1.5;

    static readonly TimeSpan comesWithin = TimeSpan.FromHours(2);

    /// <summary>How many minutes an invented person has ridden in this time.</summary>
    public double Rode(Person person, DateTime from, DateTime to) =>
        person.Rode(from, to) + MinutesOfACalledRide * Book.Visits.Count(visit => visit.Number == person.Number && visit.Came >= from && visit.Came < to);

    /// <summary>
    /// What an invented person has done for a clan's goal since he joined. If the goal is in a certain world, or in races, only a part of his
    /// riding counts.
    /// </summary>
    public int Did(Person person, Aim aim, DateTime from, DateTime to)
    {
        const double minutes = 20, inOneLand = 0.45, inRaces = 0.4;
        if (Book.Moved.GetValueOrDefault(person.Number)?.Since is { } since && since > from) from = since;
        double pace = 0.7 + 0.6 * Fate.Of(person.Number, 0, 44), part = aim.Measure == Measure.Points ? inRaces : aim.Land.Length > 0 ? inOneLand : 1;
        return from < to ? (int)(Rode(person, from, to) / minutes * server.Neighbours.File.Evening.Of(aim.Measure) * pace * part) : 0;
    }

    /// <summary>Keeps what an invented member has done for the missions when he leaves, so that the others do not lose it.</summary>
    void KeepWhatHeDid(Clan clan, Person person, DateTime now)
    {
        foreach (var week in clan.Weeks)
            for (int i = 0; i < week.Kept.Length; i++)
                if (MissionWeek.AimsOf(server.Neighbours.File, week.Number)[i] is { InOneRide: false } aim)
                    week.Kept[i] += Did(person, aim, week.Begin, now < week.End ? now : week.End);
    }

    public double SecondsAway(Rider rider, DateTime now)
    {
        double away = Everybody.SecondsAway(rider, now);
        return rider.Invented is { } person
            && Book.Visits.FindLast(visit => visit.Number == person.Number && visit.Came <= now) is { } visit
            ? Math.Min(away, (now - visit.Came).TotalSeconds) : away;
    }

    /// <summary>Lets an invented person come for a ride within two hours, at most once a day.</summary>
    public void Call(string id, DateTime now)
    {
        if (server.Neighbours.Find(id) is not var (_, person)
            || Book.Visits.Exists(visit => visit.Number == person.Number && (now - visit.Came).Duration() < TimeSpan.FromDays(1)))
            return;
        Book.Visits.Add(new() { Number = person.Number, Came = now + comesWithin * Fate.Of(person.Number, now.Ticks / TimeSpan.TicksPerDay, 43) });
    }

    /// <summary>The invented member who was online last.</summary>
    public string Somebody(Clan clan, DateTime now) => Neighbours.IdOf(FellowsIn(clan).MinBy(person => person.Away(now)));
}
