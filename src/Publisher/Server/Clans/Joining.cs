/*
 * Handles the ways into and out of a clan other than by invitation. Ask puts a request in the
 * book, and the clan's leader finds it again through Mine, which also checks his right to it, and
 * has Town answer it. Leaving and removing both end in town.Leave.
 */
namespace Publisher;

/// <summary>Asking to join a clan, admitting somebody, and leaving.</summary>
sealed class Joining(GameServer server) : ServerFeature
{
    /// <summary>
    /// Requests that may wait at one clan at a time. The twenty-first is refused with the same code
    /// as a full clan.
    /// </summary>
    const int MostAsking = 20;

    readonly Town town = new(server);

    [Action("requestToJoinClan")]
    object Ask(ServerRequest request, int clanId)
    {
        string me = town.Welcome(request);
        if (town.Find(clanId) is not { } clan) throw ClanCodes.Gone();
        if (town.ClanOf(me) is not null) throw new ServerRefusal(ClanCodes.InAnotherClan, "One clan at a time");
        if (town.Count(clan) >= Town.MostMembers || town.Book.Askings.Count(asking => asking.Clan == clanId) >= MostAsking)
            throw new ServerRefusal(ClanCodes.Full, "The clan is full");
        // Only this clan's requests matter here, so a player may ask several clans at once.
        if (town.HasAsked(me, clan))
            throw new ServerRefusal(ClanCodes.AskedAlready, "The leader thinks about it");
        int id = ++town.Book.Numbered;
        town.Book.Askings.Add(new() { Id = id, Clan = clanId, Who = me, Answer = Town.Soon(request.Now, id) });
        town.Save();
        return new { };
    }

    [Action("agreeRequestToJoinClan")]
    object Agree(ServerRequest request, int requestId)
    {
        var asking = Mine(request, requestId);
        // He may have asked elsewhere too and been admitted there in the meantime. The request
        // stays in the book when this refuses.
        if (server.Neighbours.Find(asking.Who) is null && town.ClanOf(asking.Who) is { } other)
            throw new ServerRefusal(other.Id == asking.Clan ? ClanCodes.InThisClan : ClanCodes.InAnotherClan, "He has a clan by now");
        // Counted again, because others may have come in since he asked.
        if (town.Count(town.Find(asking.Clan)!) >= Town.MostMembers) throw new ServerRefusal(ClanCodes.TooManyToAdmit, "The clan is full");
        town.Answer(asking, yes: true, request.Now);
        town.Save();
        return new { };
    }

    [Action("denyRequestToJoinClan")]
    object Deny(ServerRequest request, int requestId)
    {
        town.Answer(Mine(request, requestId), yes: false, request.Now);
        town.Save();
        return new { };
    }

    /// <summary>
    /// A request to another clan, an unknown number and a player who does not lead all end in the
    /// same refusal.
    /// </summary>
    Asking Mine(ServerRequest request, int id)
    {
        string me = town.Welcome(request);
        return town.ClanOf(me) is { } clan && town.Leads(me, clan) && town.Book.Askings.Find(asking => asking.Id == id && asking.Clan == clan.Id) is { } found
            ? found : throw ClanCodes.Gone();
    }

    /// <summary>Leaves the clan. For a player who has none this does nothing.</summary>
    [Action("leaveClan")]
    object Leave(ServerRequest request)
    {
        string me = town.Welcome(request);
        if (town.ClanOf(me) is { } clan) town.Leave(clan, me, request.Now);
        town.Save();
        return new { };
    }

    [Action("removeClanMember")]
    object Remove(ServerRequest request, string targetGameUserId)
    {
        string me = town.Welcome(request);
        // A leader cannot remove himself this way and has to use leaveClan.
        if (town.ClanOf(me) is not { } clan || !town.Leads(me, clan) || targetGameUserId == me) throw ClanCodes.Gone();
        // Somebody who is not in this clan is passed over and the answer is still a success, so a
        // repeated request does no harm. Without the comparison he could be taken out of a clan he
        // is not in.
        if (town.ClanOf(targetGameUserId)?.Id == clan.Id) town.Leave(clan, targetGameUserId, request.Now);
        town.Save();
        return new { };
    }
}
