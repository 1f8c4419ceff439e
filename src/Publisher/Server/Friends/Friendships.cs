namespace Publisher;

/// <summary>Begins and ends friendships, for the friends screen and for rivals who meet in a race.</summary>
sealed class Friendships(GameServer server)
{
    const int Already = 5001, TooManyWait = 5002, TooMany = 5003, AskedAlready = 5004, Himself = 5005;
    public const int MostFriends = 50;
    const int MostWishes = 20, FewWait = 3;

    static readonly TimeSpan longestThought = TimeSpan.FromMinutes(10);

    readonly Kept<FriendBook> book = server.Keep<FriendBook>("friends");

    public FriendBook Book => book.Value;
    public void Save() => book.Save();

    bool IsFull(string id) => server.Neighbours.Find(id) is null && Book.Of(id).Count >= MostFriends;

    public void Ask(string from, string to, DateTime now)
    {
        if (from == to) throw new ServerRefusal(Himself, "Everybody is his own friend");
        if (Book.Of(from).Contains(to)) throw new ServerRefusal(Already, "They are friends");
        if (IsFull(from)) throw new ServerRefusal(TooMany, "So many friends");
        if (Book.Wishes.RemoveAll(wish => wish.From == to && wish.To == from) > 0) Befriend(from, to);
        else if (Book.Wishes.Exists(wish => wish.From == from && wish.To == to)) throw new ServerRefusal(AskedAlready, "He was asked");
        else if (Book.Wishes.Count(wish => wish.To == to) >= MostWishes) throw new ServerRefusal(TooManyWait, "Too many ask him");
        else Book.Wishes.Add(new() { From = from, To = to, Answer = now + AfterThought(to, now) });
        Save();
    }

    /// <summary>
    /// How long somebody takes to answer. One who is online needs about a minute, and others answer when they next come. Players answer
    /// themselves.
    /// </summary>
    TimeSpan AfterThought(string id, DateTime now)
    {
        if (server.Neighbours.Find(id) is not var (_, person)) return TimeSpan.Zero;
        const double here = 0.15;
        return longestThought * (person.Away(now) == TimeSpan.Zero ? here : Math.Max(here, Fate.Of(person.Number, now.Ticks / TimeSpan.TicksPerDay, 50)));
    }

    /// <summary>A rival asks for friendship because he liked the race, unless several others are already waiting for an answer.</summary>
    public void Like(string rival, string player, DateTime now)
    {
        if (server.Neighbours.Find(rival) is null || Book.Of(player).Contains(rival) || Book.Wishes.Exists(wish => wish.From == rival && wish.To == player)
            || Book.Wishes.Count(wish => wish.To == player) >= FewWait) return;
        Book.Wishes.Add(new() { From = rival, To = player, Answer = now });
        Save();
    }

    public void Agree(string me, string from)
    {
        if (IsFull(me) || IsFull(from)) throw new ServerRefusal(TooMany, "So many friends");
        if (Book.Wishes.RemoveAll(wish => wish.From == from && wish.To == me) == 0) return;
        Befriend(me, from);
        Save();
    }

    public void Settle(DateTime now)
    {
        var due = Book.Wishes
            .Where(wish => server.Neighbours.Find(wish.To) is not null && (wish.Answer <= now || wish.Answer - now > longestThought)).ToArray();
        foreach (var wish in due)
        {
            Book.Wishes.Remove(wish);
            if (!IsFull(wish.From)) Befriend(wish.From, wish.To);
        }
        if (due.Length > 0) Save();
    }

    /// <summary>Who knows the player: his friends, and rivals who have asked for his friendship because they liked a race.</summary>
    public IEnumerable<string> WhoKnows(string player) =>
        Book.Friends.GetValueOrDefault(player, []).Concat(Book.Wishes.Where(wish => wish.To == player).Select(static wish => wish.From));

    void Befriend(string one, string other)
    {
        foreach (var (whose, friend) in ((string, string)[])[(one, other), (other, one)])
            if (server.Neighbours.Find(whose) is null && !Book.Of(whose).Contains(friend)) Book.Of(whose).Add(friend);
    }

    public void End(string one, string other)
    {
        if (!Book.Of(one).Remove(other)) return;
        if (Book.Friends.TryGetValue(other, out var friends)) friends.Remove(one);
        Save();
    }

    /// <summary>Removes a player who deletes his account from all lists.</summary>
    public void Forget(string player)
    {
        Book.Friends.Remove(player);
        foreach (var friends in Book.Friends.Values) friends.Remove(player);
        Book.Wishes.RemoveAll(wish => wish.From == player || wish.To == player);
        Save();
    }
}
