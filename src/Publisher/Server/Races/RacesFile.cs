namespace Publisher;

/// <summary>What races pay: the editable file Server/Races.json.</summary>
sealed class RacesFile
{
    public ScorePrize[] Ranks = [];
    public FinalPrize[] Places = [];

    public FinalPrize? PrizeOf(int place) => Array.Find(Places, prize => prize.StartRank <= place && place <= prize.EndRank);
}

/// <summary>Ids of rewards, with commas between them, for so many points of a season.</summary>
sealed record ScorePrize(int NeedScore, string Rewards);

/// <summary>The same for all places of the leaderboard from one to another.</summary>
sealed record FinalPrize(int StartRank, int EndRank, string Rewards);
