namespace Publisher;

/// <summary>Clans: founding one, and finding one.</summary>
sealed class Clans(GameServer server) : ServerFeature
{
    const int NameTaken = 6002, InAnotherClan = 6003, Impossible = 6007;
    const int LongestName = 20, LongestDescription = 50, MostMembers = 20, FirstFounded = 1001, Recommended = 10;

    readonly Kept<ClanBook> book = server.Keep<ClanBook>("clans");
    readonly Kept<PlayerBook> players = server.Keep<PlayerBook>("players");

    [Action("createClan")]
    object Create(ServerRequest request, string clanName, string avatar, string description)
    {
        string founder = players.Value.Of(request).GameUserId, name = Words.Clean(clanName), about = Words.Clean(description), same = Words.Fold(name);
        if (same.Length == 0 || name.Length > LongestName || about.Length > LongestDescription || !Words.IsPicture(avatar)) throw new ServerRefusal(Impossible, "A clan needs a name that can be read");
        if (ClanOf(founder) is not null) throw new ServerRefusal(InAnotherClan, "One clan at a time");
        if (All.Any(clan => Words.Fold(clan.Name) == same)) throw new ServerRefusal(NameTaken, $"There is a clan \"{name}\"");
        var founded = new Clan { Id = FirstFounded + book.Value.Founded++, Name = name, Avatar = avatar, Description = about, Members = [founder] };
        book.Value.Clans.Add(founded);
        book.Save();
        return new { ClanId = founded.Id };
    }

    /// <summary>The game shows the first one only, so that is the one whose name fits best.</summary>
    [Action("searchClan")]
    object Search(string searchStr)
    {
        string wanted = Words.Fold(searchStr);
        ClanItem[] found = wanted.Length == 0 ? [] : [.. All.Where(clan => Words.Fold(clan.Name).Contains(wanted, StringComparison.Ordinal)).OrderBy(static clan => clan.Name.Length).Take(1)];
        return new { Count = found.Length, List = found };
    }

    /// <summary>Whoever has no clan hears of some that have room: those of real players, those that speak his language, and others; new ones each hour.</summary>
    [Action("getPlayerClanInfo")]
    object Own(ServerRequest request)
    {
        if (ClanOf(request.GameUserId) is { } clan) return new { IsHaveClan = 1, ClanId = clan.Id, ClanName = clan.Name, ClanAvatar = clan.Avatar, clan.Description };
        long hour = request.Now.Ticks / TimeSpan.TicksPerHour;
        var speaking = server.Neighbours.Clans.Where(old => old.Language == request.Language).Select(static old => old.Id).ToHashSet();
        var list = All.Where(static item => item.MemberCount < MostMembers)
            .OrderByDescending(static item => item.ClanId >= FirstFounded).ThenByDescending(item => speaking.Contains(item.ClanId)).ThenBy(item => Fate.Of(item.ClanId, hour, 5)).Take(Recommended).ToArray();
        return new { IsHaveClan = 0, Count = list.Length, List = list };
    }

    [Action("getPlayerClanId")]
    object IdOf(ServerRequest request) => new { ClanId = ClanOf(request.GameUserId)?.Id ?? 0 };

    IEnumerable<ClanItem> All => book.Value.Clans.Select(static clan => new ClanItem(clan.Id, clan.Name, clan.Avatar, clan.Members.Count, MostMembers))
        .Concat(server.Neighbours.Clans.Select(static old => new ClanItem(old.Id, old.Name, old.Avatar, old.Members.Length, MostMembers)));

    Clan? ClanOf(string player) => book.Value.Clans.Find(clan => clan.Members.Contains(player));

    /// <summary>A clan as lists show it.</summary>
    sealed record ClanItem(int ClanId, string ClanName, string ClanAvatar, int MemberCount, int Limit)
    {
        internal string Name => ClanName;
    }

    sealed class ClanBook
    {
        public int Founded;
        public List<Clan> Clans = [];
    }

    sealed class Clan
    {
        public int Id;
        public string Name = "", Avatar = "", Description = "";
        public List<string> Members = [];
    }
}
