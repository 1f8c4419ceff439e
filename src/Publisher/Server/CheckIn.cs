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
        long Beginning(DateTime day) => Clock.SecondsOf(day - Ahead(ahead));
        return new
        {
            StartTimestamp = Beginning(card.First) - 1, EndTimestamp = Beginning(card.First.AddDays(plan.Days.Length)),
            SecToTomorrow = Beginning(today.AddDays(1)) - Clock.SecondsOf(request.Now),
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
        book.SaveAtOnce();
        return new { };
    }

    /// <summary>
    /// The calendar hangs in the zoo from the second day on, whether its player has logged in or not, so it knows him by his device. A clock that
    /// is wrong for a day begins another card, and the one before is kept until it has ended as well: the one with more stamps is his.
    /// </summary>
    Card CardOf(ServerRequest request, DateTime today)
    {
        var last = book.Value.Players.GetValueOrDefault(request.DeviceId);
        if (Card.Best(last, last?.Before, card => card.Holds(today, plan.Days.Length)) is { } valid) return valid;
        var card = new Card { First = today, Before = Card.Best(last, last?.Before, static _ => true) };
        card.Before?.Before = null;
        book.Value.Players[request.DeviceId] = card;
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

        public Card? Before;

        public int DayAt(DateTime today) => (today - First).Days + 1;

        /// <summary>On the day before its first it is still closed: the clock is a little behind, or its player has flown west.</summary>
        public bool Holds(DateTime today, int days) => DayAt(today) is var day && day >= 0 && day <= days;

        public static Card? Best(Card? last, Card? before, Func<Card, bool> isRight) =>
            before is not null && isRight(before) && (last is null || !isRight(last) || before.Taken.Count >= last.Taken.Count) ? before : last is not null && isRight(last) ? last : null;
    }
}
