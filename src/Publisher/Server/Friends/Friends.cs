/*
 * Answers the requests of the friends screen from the record that Friendships keeps. Each action
 * first calls Begin, which finds out who asks and settles due answers, so that what follows works
 * on the current lists. Rules broken in Friendships come back as a ServerRefusal, which GameServer
 * turns into the code of the reply.
 */
namespace Publisher;

/// <summary>The friends screen: the player's friends, requests from others, and searching by id.</summary>
sealed class Friends(GameServer server) : ServerFeature
{
    readonly Everybody people = new(server);
    readonly Town town = new(server);
    /// <summary>
    /// Town has a Friendships of its own, but both get the same record from server.Keep, so a
    /// change here is seen there too.
    /// </summary>
    readonly Friendships friendships = new(server);

    [Action("getFriendList")]
    object List(ServerRequest request)
    {
        string me = Begin(request);
        // Ids for which nobody is found drop out here but still count towards the limit in
        // Friendships: with 50 stored and one not found, the screen shows 49 and a new request is
        // still refused.
        var list = friendships.Book.Of(me).Select(people.Find).OfType<Rider>().Select(rider => new
        {
            FriendGameUserId = rider.Id, rider.Name, rider.Avatar, Score = people.PointsOf(rider, request.Now),
            SecPastSinceLastLogin = town.SecondsAway(rider, request.Now),
            ClanId = town.ClanOf(rider.Id)?.Id ?? 0, ClanName = town.ClanOf(rider.Id)?.Name ?? "", ClanAvatar = town.ClanOf(rider.Id)?.Avatar ?? "",
        }).OrderBy(static friend => friend.SecPastSinceLastLogin).ToArray();
        return new { Total = list.Length, List = list, Limit = Friendships.MostFriends };
    }

    [Action("getApplyFriendList")]
    object Wishes(ServerRequest request)
    {
        string me = Begin(request);
        var list = friendships.Book.Wishes.Where(wish => wish.To == me).Select(wish => people.Find(wish.From)).OfType<Rider>().Select(rider => new
        {
            ApplyGameUserId = rider.Id, rider.Name, rider.Avatar, Score = people.PointsOf(rider, request.Now),
            ClanId = town.ClanOf(rider.Id)?.Id ?? 0, ClanName = town.ClanOf(rider.Id)?.Name ?? "", ClanAvatar = town.ClanOf(rider.Id)?.Avatar ?? "",
        }).ToArray();
        return new { Total = list.Length, List = list };
    }

    [Action("searchPlayerByGameUserId")]
    object Search(ServerRequest request, string searchGameUserId)
    {
        Begin(request);
        // An unknown id is answered with an empty one and code 0, not with a refusal.
        if (people.Find(searchGameUserId.Trim()) is not { } rider) return new { GameUserid = "" };
        var clan = town.ClanOf(rider.Id);
        return new
        {
            GameUserid = rider.Id,
            rider.Name,
            rider.Avatar,
            Score = people.PointsOf(rider, request.Now),
            ClanId = clan?.Id ?? 0,
            ClanName = clan?.Name ?? "",
            ClanAvatar = clan?.Avatar ?? ""
        };
    }

    [Action("applyForFriend")]
    object Ask(ServerRequest request, string friendGameUserId)
    {
        string me = Begin(request);
        // Friendships.Ask does not check that the id exists, and would store a wish that nobody
        // can answer.
        if (people.Find(friendGameUserId) is null) throw new ServerRefusal(GameServer.Failed, "Nobody has this id");
        friendships.Ask(me, friendGameUserId, request.Now);
        return new { };
    }

    [Action("agreeApplyFriend")]
    object Agree(ServerRequest request, string applyGameUserId)
    {
        friendships.Agree(Begin(request), applyGameUserId);
        return new { };
    }

    [Action("denyApplyFriend")]
    object Deny(ServerRequest request, string applyGameUserId)
    {
        string me = Begin(request);
        // Denying a wish that is already gone succeeds without saving.
        if (friendships.Book.Wishes.RemoveAll(wish => wish.From == applyGameUserId && wish.To == me) > 0) friendships.Save();
        return new { };
    }

    [Action("removeFriend")]
    object Remove(ServerRequest request, string friendGameUserId)
    {
        friendships.End(Begin(request), friendGameUserId);
        return new { };
    }

    string Begin(ServerRequest request)
    {
        string me = people.Me(request);
        // An answer due at 12:05 takes effect with the first request from then on. Settled before
        // Ask, it gives 5001 for a new friend instead of 5004.
        friendships.Settle(request.Now);
        return me;
    }
}
