using System.Globalization;

namespace Trovano;

/// <summary>
/// A task of the board. Its total is a number, or the name of a reward: then the player has to collect as many coins as that reward would bring.
/// </summary>
/// <param name="counts">The number of an <see cref="EventMissionCalculationType"/>.</param>
/// <param name="limit">The only thing that counts: the number of a piece, or the animal to land on. A task for coins takes its picture from it.</param>
sealed record ChessboardMissionRow([Between(1001, 1016)] int id, EventMissionType type, [Between(0, 3)] int counts,
    [Filled] string total, string limit = "", [Filled] string text = "", string place = "")
{
    const string Table = "Ostrix/Config/ChessboardMission";

    /// <summary>The animal's id: "zebra" for "chessboard_zebra".</summary>
    public string Animal => limit[(limit.IndexOf('_') + 1)..];

    public bool HasTarget => type is EventMissionType.Transfer or EventMissionType.CollectProps;

    public static IEnumerable<ChessboardMissionRow> ReadAll() => ConfigTable.Rows<ChessboardMissionRow>(Table).Select(static row => row.WithoutFilms());

    /// <summary>Replaces tasks that need films by tasks that ask for revives, where the publisher has switched films off.</summary>
    ChessboardMissionRow WithoutFilms() => OnlineParameter.IsVideoEnabled() ? this : type switch
    {
        EventMissionType.LuckDraw => this with { type = EventMissionType.Revive, total = "6" },
        EventMissionType.WatchAD => this with { type = EventMissionType.Revive, total = "2" },
        _ => this,
    };

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<ChessboardMissionRow>(path);
        Content.RequireOnce(rows, static row => row.id.ToString(CultureInfo.InvariantCulture));
        if (rows.Length != ChessboardMissionCtr.Cells)
            throw Content.Wrong(rows[^1], "id", $"the board has {ChessboardMissionCtr.Cells} cells, and {rows.Length} tasks");
        foreach (var row in rows)
        {
            Content.Require("text", row.text, Texts.Terms, row);
            if (!int.TryParse(row.total, CultureInfo.InvariantCulture, out _)) RewardChecks.Require(row.total, row);
            if (row.type == EventMissionType.CollectProps) Content.Require("piece", row.limit, ["1", "2", "3"], row);
            if (row.type == EventMissionType.Transfer)
                Content.Require("animal", row.limit, GenusName.All.Select(static genus => Deeds.ChessboardName(genus)), row);
        }
    }
}
