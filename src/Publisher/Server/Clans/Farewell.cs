namespace Publisher;

/// <summary>When a player deletes his account, removes him from his clan and from the lists of his friends.</summary>
sealed class Farewell : ServerFeature
{
    public Farewell(GameServer server)
    {
        Town town = new(server);
        Tournaments tournaments = new(server);
        Friendships friendships = new(server);
        server.Leaving += player =>
        {
            if (town.ClanOf(player) is { } clan) town.Leave(clan, player, server.Now);
            town.Book.Mail.Remove(player);
            town.Book.Sent.Remove(player);
            town.Book.Askings.RemoveAll(asking => asking.Who == player);
            town.Book.Invitations.RemoveAll(invitation => invitation.To == player);
            town.Save();
            tournaments.Forget(player);
            friendships.Forget(player);
        };
    }
}
