using System.Globalization;

namespace Trovano;

/// <summary>A prize of the board. Rows with ids from 2000 on belong to the second round.</summary>
/// <param name="type">The number of a <see cref="ChessboardRewardType"/>.</param>
sealed record ChessboardRewardItemData([Between(1000, 2999)] int id, [Between(1, 5)] int type, string heading = "", [Filled] string reward = "")
{
    const string Table = "Ostrix/Config/ChessboardConfig";
    const int SecondRound = 2000;

    public ChessboardRewardType cb_rewardType => (ChessboardRewardType)type;
    public bool IsForARound => cb_rewardType is ChessboardRewardType.Round1_Reward or ChessboardRewardType.Round2_Reward;

    /// <summary>Of several possible things the first that the player does not have yet, so this may change.</summary>
    public RewardInfo? rewardInfo => RewardManager.Instance.GetReward(reward);

    public static ChessboardRewardItemData[] ReadAll() => [.. ConfigTable.Rows<ChessboardRewardItemData>(Table)];

    public bool BelongsTo(int round) => round == 0 == id < SecondRound;

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<ChessboardRewardItemData>(path);
        Content.RequireOnce(rows, static row => row.id.ToString(CultureInfo.InvariantCulture));
        foreach (var row in rows)
        {
            RewardChecks.Require(row.reward, row);
            if (!row.IsForARound) Content.Require("text", row.heading, Texts.Terms, row);
        }
        for (int round = 0; round < ChessboardRoundRewardCtr.totalRound; round++)
            if (rows.Where(row => row.BelongsTo(round)).Select(static row => row.IsForARound ? 0 : row.type).Distinct().Count() < 4)
                throw Content.Wrong(rows[^1], "type", "each round has a prize of its own, and one for lines, for diagonals and for all sixteen");
    }
}
