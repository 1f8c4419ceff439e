/*
 * Describes one row of the mission table and checks that ids occur once and that types and rewards
 * are known.
 */
namespace Trovano;

/// <summary>A row of the table with the missions of events. Only used to check that table.</summary>
sealed record SpecialEventMissionRow
{
    public required string Id { get; init; }
    public required string Type { get; init; }
    [Large] public required int Count { get; init; }
    public string Target { get; init; } = "";
    public required string Rewards { get; init; }
    public string EventName { get; init; } = "";

    [ContentCheck("Ostrix/Config/SpecialEventMission.csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<SpecialEventMissionRow>(path);
        Content.RequireOnce(rows, static row => row.Id);
        // A type may be an enum name or an id from the table of kinds, just as
        // EventMissionData.Create accepts both.
        string[] types = [.. Enum.GetNames<EventMissionType>(), .. ConfigTable.Ids(EventMissionTypeData.Table)];
        foreach (var row in rows)
        {
            Content.Require("kind of mission", row.Type, types, row);
            // Rewards are separated by "|", and each part has to pass alone.
            foreach (string reward in row.Rewards.Split('|')) RewardChecks.Require(reward, row);
        }
    }
}
