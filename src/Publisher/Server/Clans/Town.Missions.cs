namespace Publisher;

// How far a clan is with its missions, and who has won their reward.
sealed partial class Town
{
    /// <summary>How long after the end of a week its reward can be taken. Then it is sent to whoever has won it.</summary>
    public static readonly TimeSpan RewardsStay = TimeSpan.FromDays(2);

    public bool HasWon(string player, Clan clan, MissionWeek week, DateTime now) =>
        week.Given.ContainsKey(player) && !IsPaid(player, week.Number) && IsDone(clan, week, now);

    /// <summary>Whether the player has got the reward of this week.</summary>
    public bool IsPaid(string player, int week) => Book.PaidWeeks.GetValueOrDefault(player)?.Contains(week) == true;

    public void NotePaid(string player, int week)
    {
        if (!Book.PaidWeeks.TryGetValue(player, out var weeks)) Book.PaidWeeks[player] = weeks = [];
        weeks.Add(week);
    }

    public bool IsDone(Clan clan, MissionWeek week, DateTime now) => !week.Goals.Where((goal, i) => Progress(clan, week, i, now) < goal).Any();

    public int Progress(Clan clan, MissionWeek week, int i, DateTime now)
    {
        if (now > week.End) now = week.End;
        var aim = MissionWeek.AimsOf(server.Neighbours.File, week.Number)[i];
        var given = week.Given.Values.Select(given => given[i]);
        int fellows = FellowsIn(clan).Sum(person => Did(person, aim, week.Begin, now));
        if (!aim.InOneRide) return week.Kept[i] + given.Sum() + fellows;
        // The bar shows a part of the goal as the others' best ride, so that it moves even before a player rides farther.
        double best = fellows > 0 ? 0.3 + 0.4 * ((now - week.Begin) / (week.End - week.Begin)) : 0;
        return Math.Max(given.DefaultIfEmpty().Max(), (int)(week.Goals[i] * best));
    }

    /// <summary>
    /// Sends what was won in weeks whose reward can no longer be taken, so that nobody loses it by staying away. The weeks themselves stay, because
    /// the clock of whoever asks may be ahead.
    /// </summary>
    void EndWeeks(DateTime now)
    {
        foreach (var clan in Book.Clans)
            foreach (var week in clan.Weeks.Where(week => now >= week.End + RewardsStay))
                foreach (string player in week.Given.Keys) SendWhatHeWon(player, clan, week, now);
    }

    /// <summary>Notes the reward as one that the game fetches by itself, because the clan's page does not offer it any more.</summary>
    void SendWhatHeWon(string player, Clan clan, MissionWeek week, DateTime now)
    {
        if (!HasWon(player, clan, week, now)) return;
        NotePaid(player, week.Number);
        if (!Book.Sent.TryGetValue(player, out var weeks)) Book.Sent[player] = weeks = [];
        weeks.Add(week.Number);
        Save();
    }
}
