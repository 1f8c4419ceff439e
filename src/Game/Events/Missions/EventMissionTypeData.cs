namespace Trovano;

/// <summary>A kind of mission: what it counts, over which time, and the text that describes it.</summary>
public sealed record EventMissionTypeData(string missionTypeID, EventMissionType missionType,
    EventMissionCalculationType calculationType, string missionDescribeKey, string missionPropID = "")
{
    public const string Table = "Ostrix/Config/EventMissionConfig";

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<EventMissionTypeData>(path);
        Content.RequireOnce(rows, static row => row.missionTypeID);
        foreach (var row in rows) Content.Require("text", row.missionDescribeKey, Texts.Terms, row);
    }
}
