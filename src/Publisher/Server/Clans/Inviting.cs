/*
 * Takes an invitation from its making to its answer. It is one entry in the book with two stages:
 * until it is agreed only the clan's leader can decide about it, through Agree or Deny, and
 * afterwards only the invited player, through Accept or Decline. What a leader makes starts in the
 * second stage. Proposed and ToMe find the entry and check the right to it in one step, and Town
 * carries out the decision before the book is saved.
 */
namespace Publisher;

/// <summary>Invitations to a clan. The leader can invite directly, and what other members propose needs his agreement.</summary>
sealed class Inviting(GameServer server) : ServerFeature
{
    readonly Town town = new(server);

    [Action("inviteToClan")]
    object Invite(ServerRequest request, string inviteGameUserId)
    {
        string me = town.Welcome(request);
        if (town.ClanOf(me) is not { } clan) throw new ServerRefusal(ClanCodes.InNoClan, "Who is in no clan cannot invite");
        if (town.People.Find(inviteGameUserId) is null) throw ClanCodes.Gone();
        if (town.ClanOf(inviteGameUserId)?.Id == clan.Id) throw new ServerRefusal(ClanCodes.InThisClan, "He is here");
        // Proposals that wait for the leader count too, whoever made them. Invitations from other
        // clans do not.
        if (town.Book.Invitations.Exists(invitation => invitation.Clan == clan.Id && invitation.To == inviteGameUserId))
            throw new ServerRefusal(ClanCodes.InvitedAlready, "He was asked");
        // Open invitations reserve no place, so more people can be invited than fit. That is why
        // Agree and Accept count again.
        if (town.Count(clan) >= Town.MostMembers) throw new ServerRefusal(ClanCodes.TooManyToInvite, "The clan is full");
        // Requests to join draw from the same counter, so an invitation and a request never share
        // a number.
        int id = ++town.Book.Numbered;
        town.Book.Invitations.Add(new()
        {
            Id = id, Clan = clan.Id, From = me, To = inviteGameUserId, IsAgreed = town.Leads(me, clan), Made = request.Now, Answer = Town.Soon(request.Now, id)
        });
        town.Save();
        return new { };
    }

    [Action("agreeSendInvitation")]
    object Agree(ServerRequest request, int applyId)
    {
        var proposal = Proposed(request, applyId);
        // Whoever Neighbours.Find knows may pass even with a clan. For others the clan decides the
        // code: for a proposal of clan 1004, being in 1004 gives InThisClan and being in 1007
        // InAnotherClan.
        if (server.Neighbours.Find(proposal.To) is null && town.ClanOf(proposal.To) is { } other)
            throw new ServerRefusal(other.Id == proposal.Clan ? ClanCodes.InThisClan : ClanCodes.InAnotherClan, "He has a clan by now");
        // Find cannot come back empty for this clan, because Proposed has just matched it with the
        // leader's own.
        if (town.Count(town.Find(proposal.Clan)!) >= Town.MostMembers) throw new ServerRefusal(ClanCodes.TooManyToAdmit, "The clan is full");
        town.Approve(proposal, request.Now);
        town.Save();
        return new { };
    }

    [Action("denySendInvitation")]
    object Deny(ServerRequest request, int applyId)
    {
        var proposal = Proposed(request, applyId);
        town.Book.Invitations.Remove(proposal);
        // The member who made the proposal is told, not the person proposed, who had not been
        // invited yet.
        town.Tell(proposal.From, Message.Rejected, proposal.To, request.Now);
        town.Save();
        return new { };
    }

    Invitation Proposed(ServerRequest request, int id)
    {
        string me = town.Welcome(request);
        return town.ClanOf(me) is { } clan && town.Leads(me, clan)
            && town.Book.Invitations.Find(one => one.Id == id && one.Clan == clan.Id && !one.IsAgreed) is { } found
            ? found : throw ClanCodes.Gone();
    }

    [Action("acceptInvitation")]
    object Accept(ServerRequest request, int inviteId)
    {
        var invitation = ToMe(request, inviteId);
        // The refusal leaves the invitation in the book, so he can leave his clan and accept then.
        if (town.ClanOf(invitation.To) is { } other)
            throw new ServerRefusal(other.Id == invitation.Clan ? ClanCodes.InThisClan : ClanCodes.InAnotherClan, "One clan at a time");
        if (town.Count(town.Find(invitation.Clan)!) >= Town.MostMembers) throw new ServerRefusal(ClanCodes.TooManyToInvite, "The clan is full");
        town.Answer(invitation, yes: true, request.Now);
        town.Save();
        return new { };
    }

    [Action("denyInvitation")]
    object Decline(ServerRequest request, int inviteId)
    {
        // Needs no check for a clan or free places, since nobody moves in.
        town.Answer(ToMe(request, inviteId), yes: false, request.Now);
        town.Save();
        return new { };
    }

    /// <summary>
    /// A proposal that the leader has not agreed to looks to the invited player as if it did not
    /// exist.
    /// </summary>
    Invitation ToMe(ServerRequest request, int id)
    {
        string me = town.Welcome(request);
        return town.Book.Invitations.Find(invitation => invitation.Id == id && invitation.To == me && invitation.IsAgreed) ?? throw ClanCodes.Gone();
    }
}
