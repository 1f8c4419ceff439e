namespace Publisher;

/// <summary>The prizes of races. It is the editable file Server/Races.json.</summary>
sealed class RacesFile
{
    public ScorePrize[] Ranks = [];
    public FinalPrize[] Places = [];

    public FinalPrize? PrizeOf(int place) => Array.Find(Places, prize => prize.StartRank <= place && place <= prize.EndRank);
}

/// <summary>The rewards for reaching this many points in a season. Their ids are separated by commas.</summary>
sealed record ScorePrize(int NeedScore, string Rewards);

/// <summary>The reward for a range of places on the leaderboard.</summary>
sealed record FinalPrize(int StartRank, int EndRank, string Rewards);
