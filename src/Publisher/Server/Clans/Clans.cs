/*
 * Answers the game's requests about whole clans: founding and editing one, finding one by name,
 * and showing a clan's page or a list of proposals. Membership and the book come from Town, scores
 * from Honours and Tournaments, and the members' work from Missions. Create and Edit make their
 * checks first, then change the clan and save, so a refusal leaves it as it was. The player's own
 * page is either Page or, without a clan, Recommend, and both carry what he can still fetch.
 */
namespace Publisher;

/// <summary>Founding a clan, searching for one, and the clan's page.</summary>
sealed class Clans(GameServer server) : ServerFeature
{
    /// <summary>
    /// Name and description are measured after cleaning, not as the player typed them.
    /// </summary>
    const int LongestName = 20, LongestDescription = 50, Recommended = 10;

    readonly Town town = new(server);
    readonly Missions missions = new(server);
    readonly Honours honours = new(server);
    readonly Tournaments tournaments = new(server);

    [Action("createClan")]
    object Create(ServerRequest request, string clanName, string avatar, string description)
    {
        // The refusals come before Clan.Found, because that raises the book's counter and a
        // refused request should use up no number.
        string founder = town.Welcome(request);
        var (name, about) = Readable(clanName, avatar, description);
        if (town.ClanOf(founder) is not null) throw new ServerRefusal(ClanCodes.InAnotherClan, "One clan at a time");
        RefuseTaken(name, 0);
        // The number is above both the book's counter and the tournaments' highest. With Founded
        // at 2 and a latest clan of 1005, the counter becomes 5, the clan gets 1006, and the
        // counter moves on to 6.
        var founded = Clan.Found(town.Book, tournaments.LatestClan, request.Language);
        (founded.Name, founded.Avatar, founded.Description, founded.NextKnock) = (name, avatar, about, Town.FirstKnock(request.Now));
        town.Enter(founded, founder, request.Now);
        town.Save();
        return new { ClanId = founded.Id };
    }

    [Action("editClanInfo")]
    object Edit(ServerRequest request, string id, string clanName, string avatar, string description)
    {
        string leader = town.Welcome(request);
        // The id arrives as text and must match the number exactly as it is written out. A wrong
        // id, no clan and not being the leader all get the same refusal.
        if (town.ClanOf(leader) is not { } clan || $"{clan.Id}" != id || !town.Leads(leader, clan)) throw ClanCodes.Gone();
        var (name, about) = Readable(clanName, avatar, description);
        // His own clan is left out of the comparison, otherwise he could not change the picture
        // and keep the name.
        RefuseTaken(name, clan.Id);
        (clan.Name, clan.Avatar, clan.Description) = (name, avatar, about);
        town.Save();
        return new { };
    }

    /// <summary>
    /// Returns the cleaned texts, which are the ones to store. The name must have something left
    /// after folding, while the description may be empty. The avatar is only checked, not changed.
    /// </summary>
    static (string Name, string About) Readable(string clanName, string avatar, string description)
    {
        string name = Words.Clean(clanName), about = Words.Clean(description);
        return Words.Fold(name).Length > 0 && name.Length <= LongestName && about.Length <= LongestDescription && Words.IsPicture(avatar)
            ? (name, about) : throw new ServerRefusal(ClanCodes.Impossible, "A clan needs a name that can be read");
    }

    /// <summary>
    /// Compares folded names, so two names that differ only in what folding removes count as the
    /// same.
    /// </summary>
    void RefuseTaken(string name, int own)
    {
        string same = Words.Fold(name);
        if (town.All.Any(clan => clan.Id != own && Words.Fold(clan.Name) == same)) throw new ServerRefusal(ClanCodes.NameTaken, $"There is a clan \"{name}\"");
    }

    /// <summary>Finds the clan whose name fits best. The game shows only one result.</summary>
    [Action("searchClan")]
    object Search(ServerRequest request, string searchStr)
    {
        string wanted = Words.Fold(searchStr);
        // An empty search must be caught here, because every name contains the empty text.
        // Otherwise the shortest name wins, as it has the least besides the wanted text: "lion"
        // finds "Lions" before "Lion Kings".
        ClanItem[] found = wanted.Length == 0 ? []
            : [.. town.All.Where(clan => Words.Fold(clan.Name).Contains(wanted, StringComparison.Ordinal))
                .OrderBy(static clan => clan.Name.Length).Take(1).Select(clan => Item(clan, request.GameUserId, request.Now))];
        return new { Count = found.Length, List = found };
    }

    [Action("getPlayerClanInfo")]
    object Own(ServerRequest request)
    {
        // Settling comes before the question for his clan, so that the page shows the state after
        // it.
        town.Settle(request.Now, request.GameUserId);
        string me = town.People.Asking(request)?.GameUserId ?? "";
        return town.ClanOf(me) is { } clan ? Page(clan, me, request.Now) : Recommend(request, me);
    }

    /// <summary>What a player has won and no page offers him any more. The game fetches it by itself.</summary>
    object Unclaimed(string player, DateTime now)
    {
        // The contest that was over last is left out only for a player with a clan. Without one,
        // offered is null and nothing is left out.
        var (file, offered) = (server.Neighbours.File, town.ClanOf(player) is null ? null : tournaments.LastOver(now));
        // Only reads: a week leaves Sent when Missions.Claim removes it. PrizeOf counts from 1 and
        // the list from 0, so prize 1 is Prizes[0].
        return new
        {
            Missions = town.Book.Sent.GetValueOrDefault(player, []).Select(week => new { Id = week, Rewards = file.RewardOf(week) }),
            Tournaments = tournaments.ThatOwe(player, now).Where(contest => contest != offered)
                .Select(contest => new { Id = contest.Number + 1, Rewards = file.Prizes[contest.PrizeOf(player, now) - 1] }),
        };
    }

    /// <summary>The clan of another player. The one who asks is treated as a stranger there.</summary>
    [Action("getFriendClanInfo")]
    object OfFriend(ServerRequest request, string friendGameUserId)
    {
        string me = town.Welcome(request);
        // With an empty id for the one who asks, Page reports neither leadership nor messages. His
        // real id serves only to tell whether he has asked to join.
        return town.ClanOf(friendGameUserId) is { } clan ? Page(clan, "", request.Now, town.HasAsked(me, clan)) : new { IsHaveClan = 0 };
    }

    /// <summary>
    /// The answer is 0 both for somebody unknown and for a player without a clan.
    /// </summary>
    [Action("getPlayerClanId")]
    object IdOf(ServerRequest request) => new { ClanId = town.People.Asking(request) is { } me ? town.ClanOf(me.GameUserId)?.Id ?? 0 : 0 };

    /// <summary>
    /// Clans with free places, for a player who has none. Those of real players come first, then those of his language, then others. The choice
    /// changes every hour.
    /// </summary>
    object Recommend(ServerRequest request, string me)
    {
        // Whole hours, rounded down: 14:00 and 14:59 give the same number, so Fate.Of gets the
        // same arguments throughout the hour.
        long hour = request.Now.Ticks / TimeSpan.TicksPerHour;
        // Full clans are dropped after sorting but before Take, so they use up none of the ten
        // places, and members are counted only until ten are found.
        ClanItem[] list = [.. town.All.OrderByDescending(static clan => clan.IsFounded).ThenByDescending(clan => clan.Language == request.Language)
            .ThenBy(clan => Fate.Of(clan.Id, hour, 5))
            .Where(clan => town.Count(clan) < Town.MostMembers).Take(Recommended).Select(clan => Item(clan, me, request.Now))];
        return new { IsHaveClan = 0, Count = list.Length, List = list, Unclaimed = Unclaimed(me, request.Now) };
    }

    object Page(Clan clan, string asking, DateTime now, bool hasAsked = false)
    {
        // Ids for which no rider is found drop out here. MemberCount is the length of this list,
        // whereas the lists of clans and the checks for free places use town.Count.
        MemberItem[] members = [.. town.MembersOf(clan).Select(town.People.Find).OfType<Rider>().Select(rider => Member(rider, clan, now))];
        return new
        {
            IsHaveClan = 1, ClanId = clan.Id, ClanName = clan.Name, ClanAvatar = clan.Avatar, clan.Description,
            MemberCount = members.Length, Limit = Town.MostMembers, Score = honours.ScoreOf(clan.Id, now), ClanRank = honours.RankOf(clan.Id, now),
            TotalPvpScoreContritution = members.Sum(static member => member.PvpScoreContribution),
            IsLeader = asking != "" && town.Leads(asking, clan) ? 1 : 0, IsHaveMessage = asking != "" && HasMessages(clan, asking) ? 1 : 0,
            MemberList = members, HasAsked = hasAsked, Unclaimed = Unclaimed(asking, now),
        };
    }

    /// <summary>
    /// His own messages count for any member, open requests and proposals only for the leader.
    /// MailOf creates an empty entry for a player who has none, so this question can add to the
    /// book.
    /// </summary>
    bool HasMessages(Clan clan, string player) => town.Book.MailOf(player).Messages.Count > 0 || town.Leads(player, clan)
        && (town.Book.Askings.Exists(asking => asking.Clan == clan.Id)
            || town.Book.Invitations.Exists(invitation => invitation.Clan == clan.Id && !invitation.IsAgreed));

    MemberItem Member(Rider rider, Clan clan, DateTime now)
    {
        // The record is filled by position, and its last four values are all whole numbers, so the
        // compiler would not notice if two were swapped.
        var did = missions.DidOf(rider, clan, now);
        return new(rider.Id, rider.Name, rider.Avatar, town.SecondsAway(rider, now), town.Leads(rider.Id, clan) ? 1 : 0, did.Metres, did.Jumps, did.Points);
    }

    ClanItem Item(Clan clan, string asking, DateTime now) =>
        new(clan.Id, clan.Name, clan.Avatar, town.Count(clan), Town.MostMembers, honours.ScoreOf(clan.Id, now), town.HasAsked(asking, clan));

    /// <summary>A clan as it appears in lists.</summary>
    sealed record ClanItem(int ClanId, string ClanName, string ClanAvatar, int MemberCount, int Limit, int Score, bool HasAsked);

    sealed record MemberItem(string GameUserId, string Name, string Avatar, double SecPastSinceLastLogin, int IsLeader,
        int MissionDistanceContribution, int MissionSwitchAnimalContribution, int PvpScoreContribution);
}
