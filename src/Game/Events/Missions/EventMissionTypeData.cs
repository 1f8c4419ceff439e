namespace Trovano;

/// <summary>
/// A kind of mission: what it counts, over which time, the text that describes it, and its picture. Without one it shows the festival's token.
/// </summary>
public sealed record EventMissionTypeData(string missionTypeID, EventMissionType missionType,
    EventMissionCalculationType calculationType, string missionDescribeKey, string missionPropID = "")
{
    public const string Table = "Ostrix/Config/EventMissionConfig";

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<EventMissionTypeData>(path);
        Content.RequireOnce(rows, static row => row.missionTypeID);
        foreach (var row in rows)
        {
            Content.Require("text", row.missionDescribeKey, Texts.Terms, row);
            if (row.missionPropID != "" && Resources.Load<Sprite>(row.missionPropID) is null)
                throw Content.Wrong(row, "missionPropID", $"there is no picture \"{row.missionPropID}\"");
        }
    }
}
