using System.Globalization;

namespace Publisher;

/// <summary>All players who have ever logged in. Features use it to find out who sent a request.</summary>
sealed class PlayerBook(GameServer server)
{
    const int Unknown = 4, FirstId = 20_000_001, MostDevices = 5, ShortestName = 5, LongestName = 16;

    readonly Kept<Register> register = server.Keep<Register>("players");
    readonly KeptEach<PlayerCard> cards = server.KeepEach<PlayerCard>("players");

    /// <summary>The player who sent the request. Everybody can know his id, so the device has to be one of his too. Others are refused.</summary>
    public PlayerCard Of(ServerRequest request) => Known(request) ?? throw new ServerRefusal(Unknown, "Who asks has not logged in");

    /// <summary>Like <see cref="Of"/>, but null for strangers, since some requests are answered for everybody.</summary>
    public PlayerCard? Known(ServerRequest request) => Find(request.GameUserId) is { } card && card.Devices.Contains(request.DeviceId) ? card : null;

    /// <summary>Notes that the player is still online.</summary>
    public void See(ServerRequest request)
    {
        var card = Of(request);
        card.LastSeen = request.Now;
        Save(card);
    }

    /// <summary>The player with this id. Null if it is the id of an invented person.</summary>
    public PlayerCard? Find(string gameUserId)
    {
        ShareOut();
        return int.TryParse(gameUserId, CultureInfo.InvariantCulture, out int id) && id >= FirstId && id < FirstId + register.Value.Given
            ? cards.Find(gameUserId) : null;
    }

    public void Save(PlayerCard card) => cards.Save(card.GameUserId);

    public PlayerCard Welcome(string account, ServerRequest request)
    {
        ShareOut();
        var card = register.Value.Ids.TryGetValue(account, out string? id) ? cards.Of(id) : Enrol(account, request.DeviceId, out id);
        (card.GameUserId, card.Account) = (id, account);
        card.Devices.Remove(request.DeviceId);
        card.Devices.Insert(0, request.DeviceId);
        if (card.Devices.Count > MostDevices) card.Devices.RemoveAt(MostDevices);
        (card.Language, card.LastSeen) = (request.Language, request.Now);
        Save(card);
        return card;
    }

    /// <summary>If the register was lost, or is an old copy, the cards still tell which numbers are given, and to whom.</summary>
    PlayerCard Enrol(string account, string device, out string id)
    {
        var all = register.Value;
        foreach (var card in cards.All) all.Given = Math.Max(all.Given, int.Parse(card.Id, CultureInfo.InvariantCulture) - FirstId + 1);
        // The register is searched last, because that takes longest, and hardly any card comes so far.
        id = cards.All.FirstOrDefault(card => (card.Value.Account == "" ? card.Value.Devices.Contains(device) : card.Value.Account == account)
            && !all.Ids.ContainsValue(card.Id)).Id ?? $"{FirstId + all.Given++}";
        all.Ids[account] = id;
        register.Save();
        return cards.Of(id);
    }

    public void Forget(string gameUserId)
    {
        foreach (string account in register.Value.Ids.Where(known => known.Value == gameUserId).Select(static known => known.Key).ToArray())
            register.Value.Ids.Remove(account);
        register.Save();
        cards.Remove(gameUserId);
    }

    void ShareOut()
    {
        if (register.Value.Cards is not { Count: > 0 } all) return;
        foreach (var (account, card) in all) register.Value.Ids[account] = card.GameUserId;
        cards.TakeOver(all.Values.Select(static card => (card.GameUserId, card)));
        register.Value.Cards = null;
        register.Save();
    }

    /// <summary>Checks a name that a player has chosen. It has the language in front, as in "[de]Krümel".</summary>
    public static string Readable(string written, string language)
    {
        string tag = $"[{language}]", name = Words.Clean(written.StartsWith(tag, StringComparison.Ordinal) ? written[tag.Length..] : written);
        return name.Length is >= ShortestName and <= LongestName && Words.Fold(name).Length > 0 ? tag + name
            : throw new ServerRefusal(GameServer.Failed, $"A name has {ShortestName} to {LongestName} letters");
    }

    /// <summary>The player's id for each account.</summary>
    sealed class Register
    {
        public int Given;
        public Dictionary<string, string> Ids = [];

        /// <summary>All cards, from the time when they were in this one file.</summary>
        public Dictionary<string, PlayerCard>? Cards;
    }
}

/// <summary>What other players see of a player.</summary>
sealed class PlayerCard
{
    public string GameUserId = "", Name = "", Avatar = "", Language = "";

    /// <summary>Whose card it is. Nobody else is told, because it is all that one needs to log in. Empty on the cards of older servers.</summary>
    public string Account = "";

    public DateTime LastSeen;

    /// <summary>His race points in the month in which he last got any.</summary>
    public int Points;
    public DateTime PointsOf;

    public int PointsIn(DateTime now) => (PointsOf.Year, PointsOf.Month) == (now.Year, now.Month) ? Points : 0;

    /// <summary>The devices on which he has played, the last one first.</summary>
    public List<string> Devices = [];
}
