namespace Publisher;

/// <summary>
/// A calendar with a gift for each day. It begins when a player first looks at it, and again after it has ended: nobody finds days that he
/// missed before he came, or while he was away for long. The game says how many seconds his own clock is ahead, so that his days are his.
/// </summary>
sealed class CheckIn(GameServer server) : ServerFeature
{
    const int NoSuchDay = 101, TakenAlready = 102, Hour = 3600;

    readonly Kept<Book> book = server.Keep<Book>("check-in");
    readonly Plan plan = server.Read<Plan>("CheckIn");

    [Action("getCheckinInfo")]
    object Info(ServerRequest request, int ahead = 0)
    {
        var today = Today(request, ahead);
        var card = CardOf(request, today);
        int Beginning(DateTime day) => (int)(day - DateTime.UnixEpoch - Ahead(ahead)).TotalSeconds;
        return new
        {
            StartTimestamp = Beginning(card.First) - 1, EndTimestamp = Beginning(card.First.AddDays(plan.Days.Length)),
            SecToTomorrow = Beginning(today.AddDays(1)) - (int)(request.Now - DateTime.UnixEpoch).TotalSeconds,
            CurDay = card.DayAt(today),
            CheckinList = plan.Days.Select((reward, i) => new { Id = i + 1, Day = i + 1, IsClaimed = card.Taken.Contains(i + 1), Reward = reward }),
        };
    }

    [Action("checkinToday")] object TakeToday(ServerRequest request, int id, int ahead = 0) => Take(request, id, ahead, static (day, today) => day == today);
    [Action("checkinMissedDay")] object TakeMissed(ServerRequest request, int id, int ahead = 0) => Take(request, id, ahead, static (day, today) => day < today);

    object Take(ServerRequest request, int day, int ahead, Func<int, int, bool> isRight)
    {
        var today = Today(request, ahead);
        var card = CardOf(request, today);
        if (day < 1 || !isRight(day, card.DayAt(today))) throw new ServerRefusal(NoSuchDay, "That is not the day");
        if (!card.Taken.Add(day)) throw new ServerRefusal(TakenAlready, "That gift was taken already");
        book.Save();
        return new { };
    }

    /// <summary>
    /// The calendar hangs in the zoo from the second day on, whether its player has logged in or not, so it knows him by his device. A card
    /// of the future comes from a clock that was ahead, and is begun anew like one that has ended.
    /// </summary>
    Card CardOf(ServerRequest request, DateTime today)
    {
        if (book.Value.Players.TryGetValue(request.DeviceId, out var card) && card.DayAt(today) is var day && day >= 1 && day <= plan.Days.Length) return card;
        book.Value.Players[request.DeviceId] = card = new() { First = today };
        book.Save();
        return card;
    }

    static DateTime Today(ServerRequest request, int ahead) => (request.Now + Ahead(ahead)).Date;

    /// <summary>Nobody on earth lives further from universal time, whatever his game says.</summary>
    static TimeSpan Ahead(int seconds) => TimeSpan.FromSeconds(Math.Clamp(seconds, -12 * Hour, 14 * Hour));

    sealed class Plan
    {
        public string[] Days = [];
    }

    sealed class Book
    {
        public Dictionary<string, Card> Players = [];
    }

    sealed class Card
    {
        public DateTime First;
        public HashSet<int> Taken = [];

        public int DayAt(DateTime today) => (today - First).Days + 1;
    }
}
