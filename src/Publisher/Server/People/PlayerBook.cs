namespace Publisher;

/// <summary>Everybody who has ever logged in, by account. Features read it to know who asks.</summary>
sealed class PlayerBook
{
    const int Unknown = 4, FirstId = 20_000_001, MostDevices = 5, ShortestName = 5, LongestName = 16;

    /// <summary>By their ids. Forgotten whenever somebody comes or goes.</summary>
    Dictionary<string, PlayerCard>? known;

    public int Given;
    public Dictionary<string, PlayerCard> Cards = [];

    /// <summary>Whoever asks. Nobody else may speak in his name, though his id is known to all.</summary>
    public PlayerCard Of(ServerRequest request) => Known(request) ?? throw new ServerRefusal(Unknown, "Who asks has not logged in");

    /// <summary>None for a stranger: some things are told to everybody.</summary>
    public PlayerCard? Known(ServerRequest request) => Find(request.GameUserId) is { } card && card.Devices.Contains(request.DeviceId) ? card : null;

    public PlayerCard? Find(string gameUserId)
    {
        known ??= Cards.Values.DistinctBy(static card => card.GameUserId).ToDictionary(static card => card.GameUserId);
        return known.GetValueOrDefault(gameUserId);
    }

    public PlayerCard Welcome(string account, ServerRequest request)
    {
        if (!Cards.TryGetValue(account, out var card))
        {
            Cards[account] = card = new() { GameUserId = $"{FirstId + Given++}" };
            known = null;
        }
        card.Devices.Remove(request.DeviceId);
        card.Devices.Insert(0, request.DeviceId);
        if (card.Devices.Count > MostDevices) card.Devices.RemoveAt(MostDevices);
        (card.Language, card.LastSeen) = (request.Language, request.Now);
        return card;
    }

    public void Forget(string gameUserId)
    {
        foreach (string account in Cards.Where(card => card.Value.GameUserId == gameUserId).Select(static card => card.Key).ToArray()) Cards.Remove(account);
        known = null;
    }

    /// <summary>A name comes with its language in front, as "[de]Krümel".</summary>
    public static string Readable(string written, string language)
    {
        string tag = $"[{language}]", name = Words.Clean(written.StartsWith(tag, StringComparison.Ordinal) ? written[tag.Length..] : written);
        return name.Length is >= ShortestName and <= LongestName && Words.Fold(name).Length > 0 ? tag + name
            : throw new ServerRefusal(GameServer.Failed, $"A name has {ShortestName} to {LongestName} letters");
    }
}

/// <summary>What others see of a player.</summary>
sealed class PlayerCard
{
    public string GameUserId = "", Name = "", Avatar = "", Language = "";
    public DateTime LastSeen;

    /// <summary>Of races, in the month in which he last won any.</summary>
    public int Points;
    public DateTime PointsOf;

    public int PointsIn(DateTime now) => (PointsOf.Year, PointsOf.Month) == (now.Year, now.Month) ? Points : 0;

    /// <summary>From which he has played, the last one first.</summary>
    public List<string> Devices = [];
}
