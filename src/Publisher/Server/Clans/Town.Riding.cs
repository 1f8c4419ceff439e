namespace Publisher;

// What invented fellows ride, and who rides because somebody wrote to him.
sealed partial class Town
{
    const double MinutesOfACalledRide = 1.5;

    static readonly TimeSpan comesWithin = TimeSpan.FromHours(2);

    /// <summary>In minutes in the saddle.</summary>
    public double Rode(Person person, DateTime from, DateTime to) =>
        person.Rode(from, to) + MinutesOfACalledRide * Book.Visits.Count(visit => visit.Number == person.Number && visit.Came >= from && visit.Came < to);

    /// <summary>What he has done towards a clan's goal, since he came into it. Not everybody rides where the goal lies.</summary>
    public int Did(Person person, Aim aim, DateTime from, DateTime to)
    {
        const double minutes = 20, inOneLand = 0.45, inRaces = 0.4;
        if (Book.Moved.GetValueOrDefault(person.Number)?.Since is { } since && since > from) from = since;
        double pace = 0.7 + 0.6 * Fate.Of(person.Number, 0, 44), part = aim.Measure == Measure.Points ? inRaces : aim.Land.Length > 0 ? inOneLand : 1;
        return from < to ? (int)(Rode(person, from, to) / minutes * server.Neighbours.File.Evening.Of(aim.Measure) * pace * part) : 0;
    }

    /// <summary>Who goes takes nothing away from those who stay.</summary>
    void KeepWhatHeDid(Clan clan, Person person, DateTime now)
    {
        foreach (var week in clan.Weeks)
            for (int i = 0; i < week.Kept.Length; i++)
                if (MissionWeek.AimsOf(server.Neighbours.File, week.Number)[i] is { InOneRide: false } aim) week.Kept[i] += Did(person, aim, week.Begin, now < week.End ? now : week.End);
    }

    public double SecondsAway(Rider rider, DateTime now)
    {
        double away = Everybody.SecondsAway(rider, now);
        return rider.Invented is { } person
            && Book.Visits.FindLast(visit => visit.Number == person.Number && visit.Came <= now) is { } visit
            ? Math.Min(away, (now - visit.Came).TotalSeconds) : away;
    }

    /// <summary>He comes for a ride soon, once a day.</summary>
    public void Call(string id, DateTime now)
    {
        if (server.Neighbours.Find(id) is not var (_, person) || Book.Visits.Exists(visit => visit.Number == person.Number && (now - visit.Came).Duration() < TimeSpan.FromDays(1))) return;
        Book.Visits.Add(new() { Number = person.Number, Came = now + comesWithin * Fate.Of(person.Number, now.Ticks / TimeSpan.TicksPerDay, 43) });
    }

    /// <summary>The invented fellow who was here last.</summary>
    public string Somebody(Clan clan, DateTime now) => Neighbours.IdOf(FellowsIn(clan).MinBy(person => person.Away(now)));
}
