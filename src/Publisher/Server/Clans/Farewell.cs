namespace Publisher;

/// <summary>Removes players who delete their accounts from their clans and from the friends of others.</summary>
sealed class Farewell : ServerFeature
{
    public Farewell(GameServer server)
    {
        Town town = new(server);
        Friendships friendships = new(server);
        server.Leaving += player =>
        {
            if (town.ClanOf(player) is { } clan) town.Leave(clan, player, server.Now);
            town.Book.Mail.Remove(player);
            town.Book.Askings.RemoveAll(asking => asking.Who == player);
            town.Book.Invitations.RemoveAll(invitation => invitation.To == player);
            town.Save();
            friendships.Forget(player);
        };
    }
}
