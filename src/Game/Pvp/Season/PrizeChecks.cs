namespace Trovano;

/// <summary>Checks the prizes of the server, which hands on their names just as they are written.</summary>
static class PrizeChecks
{
    const string File = "Publisher/Server/Races";

    sealed record Ladder(Rank[] Ranks, Places[] Places);
    sealed record Rank(int NeedScore, string Rewards);
    sealed record Places([Between(1, 1_000_000)] int StartRank, [Between(1, 1_000_000)] int EndRank, string Rewards);

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        var ladder = Content.Read<Ladder>(path);
        if (!ladder.Ranks.Select(static rank => rank.NeedScore).SequenceEqual(PVPUIController.Ranks))
            throw Content.Wrong(ladder, "ranks", $"the ranks of the game begin at {string.Join(", ", PVPUIController.Ranks)} points");
        foreach (var rank in ladder.Ranks) Require(rank.Rewards, rank);
        int next = 1;
        foreach (var places in ladder.Places)
        {
            if (places.StartRank != next || places.EndRank < next) throw Content.Wrong(places, "startRank", $"place {next} would have no prize, or two");
            next = places.EndRank + 1;
            Require(places.Rewards, places);
        }
    }

    /// <summary>Whether this is really a prize of the rank that it has as its price: "pvp_r450".</summary>
    public static bool Gives(string byRank, string goods) => Content.Read<Ladder>(File).Ranks.Any(rank =>
        byRank == PVPOnlineData.PVPShopItem.ByRank + rank.NeedScore && rank.Rewards.Split(',').Any(reward => reward.Split(RewardInfo.Or)[0] == goods));

    static void Require(string rewards, object record)
    {
        foreach (string reward in rewards.Split(',')) RewardChecks.Require(reward, record);
    }
}
