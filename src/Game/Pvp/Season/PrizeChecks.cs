namespace Trovano;

/// <summary>The server hands the names of its prizes on as they are written.</summary>
static class PrizeChecks
{
    sealed record Ladder(Rank[] Ranks, Places[] Places);
    sealed record Rank(int NeedScore, string Rewards);
    sealed record Places([Between(1, 1_000_000)] int StartRank, [Between(1, 1_000_000)] int EndRank, string Rewards);

    [ContentCheck("Publisher/Server/Races.json")]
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

    static void Require(string rewards, object record)
    {
        foreach (string reward in rewards.Split(',')) RewardChecks.Require(reward, record);
    }
}
