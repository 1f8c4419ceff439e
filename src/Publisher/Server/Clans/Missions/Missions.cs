namespace Publisher;

/// <summary>
/// Four goals a week that a clan reaches together. Its invented members do about half of the work. With one player who rides now and then the
/// goals are reached.
/// </summary>
sealed class Missions(GameServer server) : ServerFeature
{
    const int FewestMembers = 2, IdsAWeek = 10, MostEveningsAtOnce = 2;

    readonly Town town = new(server);

    ClansFile Plan => server.Neighbours.File;

    [Action("getClanMissionList")]
    object List(ServerRequest request)
    {
        string me = town.People.Me(request);
        var now = request.Now;
        town.Settle(now, me);
        if (Current(me, now) is not var (clan, week)) return new { IsHaveMission = false, List = Array.Empty<object>() };
        bool isLast = week.Number < MissionWeek.At(now);
        var end = isLast ? week.End + Town.RewardsStay : week.End;
        var mine = DidOf(town.People.Find(me)!, clan, now);
        return new
        {
            IsHaveMission = true, EventId = week.Number, Count = week.Goals.Length, IsClaimedRewards = town.IsPaid(me, week.Number), Rewards = Plan.RewardOf(week.Number),
            List = Rows(clan, week, now), Next = isLast ? Rows(clan, ThisWeek(clan, now), now) : [],
            DistanceContribution = mine.Metres, SwitchAnimalContribution = mine.Jumps, PvpScoreContribution = mine.Points,
            StartTimestamp = Clock.SecondsOf(week.Begin), EndTimestamp = Clock.SecondsOf(end),
            TimeToStart = (int)(week.Begin - now).TotalSeconds, TimeToEnd = (int)(end - now).TotalSeconds,
        };
    }

    object[] Rows(Clan clan, MissionWeek week, DateTime now) => [.. MissionWeek.AimsOf(Plan, week.Number)
        .Select((aim, i) => new
        {
            MissionId = week.Number * IdsAWeek + i,
            ModeValue = aim.Mode,
            TypeValue = aim.Type,
            aim.Scene,
            Goal = week.Goals[i],
            Progress = town.Progress(clan, week, i, now)
        })];

    [Action("updateClanMissionProgress")]
    object Update(ServerRequest request, int missionId, int progress)
    {
        string me = town.Welcome(request);
        int i = missionId % IdsAWeek;
        if (progress < 1 || ClanOf(me) is not { } clan
            || ThisWeek(clan, request.Now) is var week && (missionId / IdsAWeek != week.Number || i < 0 || i >= week.Goals.Length))
            throw new ServerRefusal(ClanCodes.NotDone, "There is no such mission now");
        var aim = MissionWeek.AimsOf(Plan, week.Number)[i];
        int evening = Plan.Evening.Of(aim.Measure);
        // Nobody can ride more than this between two reports. After a long time offline a game may still report this much.
        progress = Math.Min(progress, MostEveningsAtOnce * evening);
        var given = week.GivenBy(me);
        // However many reports come, nobody can have ridden for longer than the week has lasted.
        int most = Plan.Evening.MostIn(request.Now - week.Begin, aim.Measure);
        given[i] = aim.InOneRide ? Math.Max(given[i], progress) : Math.Max(given[i], Math.Min(given[i] + progress, most));
        var mail = town.Book.MailOf(me);
        if (aim.Measure == Measure.Metres) mail.Rode(progress, week.Number);
        if (!aim.InOneRide) mail.Thanks += (double)progress / evening;
        town.Save();
        return new { };
    }

    [Action("claimClanMissionReward")]
    object Claim(ServerRequest request, int eventId)
    {
        string me = town.Welcome(request);
        if (town.Book.Sent.GetValueOrDefault(me)?.Remove(eventId) == true)
        {
            town.SaveAtOnce();
            return new { };
        }
        if (town.IsPaid(me, eventId)) throw new ServerRefusal(ClanCodes.PaidAlready, "That was paid already");
        if (Current(me, request.Now) is not var (clan, week) || week.Number != eventId || !town.IsDone(clan, week, request.Now))
            throw new ServerRefusal(ClanCodes.NotDone, "There is more to ride");
        town.NotePaid(me, eventId);
        town.SaveAtOnce();
        return new { };
    }

    /// <summary>What a member has done this week, for the clan's page.</summary>
    public (int Metres, int Jumps, int Points) DidOf(Rider rider, Clan clan, DateTime now)
    {
        int number = MissionWeek.At(now);
        if (rider.Invented is { } person)
        {
            var begin = new MissionWeek { Number = number }.Begin;
            int Did(Measure measure, string land) => town.Did(person, new() { Measure = measure, Land = land }, begin, now);
            return (Did(Measure.Metres, ""), Did(Measure.Jumps, "Savannah"), Did(Measure.Points, ""));
        }
        if (clan.Weeks.Find(week => week.Number == number)?.Given.GetValueOrDefault(rider.Id) is not { } given) return default;
        var aims = MissionWeek.AimsOf(Plan, number);
        // The same ride may count for two missions, so the greatest number is taken instead of the sum.
        int Most(Measure measure) => given.Where((_, i) => aims[i].Measure == measure).DefaultIfEmpty().Max();
        return (Most(Measure.Metres), Most(Measure.Jumps), Most(Measure.Points));
    }

    Clan? ClanOf(string player) => town.ClanOf(player) is { } clan && town.Count(clan) >= FewestMembers ? clan : null;

    /// <summary>The missions of this week, or those of last week while the player can still take their reward.</summary>
    (Clan, MissionWeek)? Current(string player, DateTime now) => ClanOf(player) is { } clan ? (clan, ToClaim(clan, player, now) ?? ThisWeek(clan, now)) : null;

    MissionWeek? ToClaim(Clan clan, string player, DateTime now) =>
        clan.Weeks.Find(week => week.Number == MissionWeek.At(now) - 1) is { } last
            && town.HasWon(player, clan, last, now) ? last : null;

    MissionWeek ThisWeek(Clan clan, DateTime now)
    {
        int number = MissionWeek.At(now);
        if (clan.Weeks.Find(week => week.Number == number) is { } known) return known;
        var next = Begin(clan, number, now);
        // Of the weeks before it only the last one is needed. Later ones stay, because the clock may be behind for a moment.
        int last = clan.Weeks.Select(static week => week.Number).Where(earlier => earlier < number).DefaultIfEmpty(number).Max();
        clan.Weeks.RemoveAll(week => week.Number < last);
        clan.Weeks.Add(next);
        town.Save();
        return next;
    }

    /// <summary>
    /// Sets the goals: half of what the invented members will do, and some evenings of a player. If the week has begun already, the goals are
    /// lower.
    /// </summary>
    MissionWeek Begin(Clan clan, int number, DateTime now)
    {
        const double evenings = 3, eveningsAMember = 0.1, leastRest = 0.15;
        const int easyRide = 600, step = 50;
        var week = new MissionWeek { Number = number };
        var fellows = town.FellowsIn(clan).ToArray();
        double rest = Math.Clamp((week.End - now) / (week.End - week.Begin), leastRest, 1), wanted = (evenings + eveningsAMember * town.Count(clan)) * rest;
        int best = clan.Players.Max(player => town.Book.MailOf(player).BestRideSince(number - 1));
        var aims = MissionWeek.AimsOf(Plan, number);
        week.Kept = new int[aims.Length];
        week.Goals = [.. aims.Select(aim => aim.InOneRide ? Math.Max(easyRide, best * 4 / 5 / step * step)
            : Round(fellows.Sum(person => town.Did(person, aim, week.Begin, week.End)) / 2 + wanted * Plan.Evening.Of(aim.Measure)))];
        return week;
    }

    /// <summary>Rounds a goal to two digits and zeros, so that it is easy to remember.</summary>
    static int Round(double goal)
    {
        double unit = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, goal))) - 1));
        return Math.Max(1, (int)(Math.Round(goal / unit) * unit));
    }
}
