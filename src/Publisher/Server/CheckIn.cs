namespace Publisher;

/// <summary>
/// A calendar with a gift for each day. It begins when a player first looks at it, and again after its end, so that he never finds days that he
/// has missed. The game reports how many seconds the player's clock is ahead, so that his days change at his midnight.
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
    [Action("checkinMissedDay")]
    object TakeMissed(ServerRequest request, int id, int ahead = 0) => Take(request, id, ahead, static (day, today) => day < today);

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
    /// The player's current card of gifts. He is known by his device, because the calendar is there even if he has not logged in. If his clock
    /// is wrong for a day, a second card begins. The first one is kept until it has ended too, and the one with more gifts taken counts.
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

    /// <summary>The difference between clocks, limited to what exists on earth, whatever the game reports.</summary>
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

        /// <summary>
        /// Whether the card is valid on this day. The day before its first also counts, because the clock may be a little behind, or the player
        /// has flown west.
        /// </summary>
        public bool Holds(DateTime today, int days) => DayAt(today) is var day && day >= 0 && day <= days;

        public static Card? Best(Card? last, Card? before, Func<Card, bool> isRight) =>
            before is not null && isRight(before) && (last is null || !isRight(last) || before.Taken.Count >= last.Taken.Count) ? before
            : last is not null && isRight(last) ? last
            : null;
    }
}
