namespace Publisher;

/// <summary>Whoever deletes his account leaves his clan, and nobody misses him among his friends.</summary>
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
