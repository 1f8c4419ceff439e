/*
 * Holds one row of the table of goal kinds and checks the whole table as content. The check stops
 * at the first bad row by throwing.
 */
namespace Trovano;

/// <summary>A kind of goal that the publisher can set, with a number of his own.</summary>
sealed record MediumEventsRow([Filled] string EventId, string Title, string About, MediumEventsType Type, [Large] int Goal)
{
    public const string Table = "Ostrix/Config/MediumEventsConfig";

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<MediumEventsRow>(path);
        // A goal such as "run&30000" names its row by "run", so an id may stand only once.
        Content.RequireOnce(rows, static row => row.EventId);
        foreach (var row in rows)
        {
            if (row.Type is MediumEventsType.None or MediumEventsType.Iap)
                throw Content.Wrong(row, "type", "nothing counts this, so nobody could reach the goal");
            Content.Require("text", row.Title, Texts.Terms, row);
            Content.Require("text", row.About, Texts.Terms, row);
        }
    }
}
