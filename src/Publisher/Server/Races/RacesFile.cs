namespace Publisher;

/// <summary>What races pay: the editable file Server/Races.json.</summary>
sealed class RacesFile
{
    public ScorePrize[] Ranks = [];
    public FinalPrize[] Places = [];

    /// <summary>For somebody who has been given an animal or a hat in an earlier season.</summary>
    public string InsteadOfASecond = "";
}

/// <summary>Ids of rewards, with commas between them, for so many points of a season.</summary>
sealed record ScorePrize(int NeedScore, string Rewards);

/// <summary>The same for all places of the leaderboard from one to another.</summary>
sealed record FinalPrize(int StartRank, int EndRank, string Rewards);
