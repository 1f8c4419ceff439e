/*
 * Holds one row of a mission table, whose last three columns get their meaning from the pattern
 * that Structure selects. Check reads the patterns along with the rows, and refuses repeated ids,
 * unknown patterns and last columns that do not fit.
 */
namespace Trovano;

/// <summary>A line of a table of missions. Its pattern, given by the number in Structure, says what the last columns mean.</summary>
sealed record MissionLine([Large] int Id, int Structure, [Large(0.1)] float Target, [Between(0, 2)] int Difficulty, [Between(1, 10)] int Area)
{
    public string First { get; init; } = "";
    public string Second { get; init; } = "";
    public string Third { get; init; } = "";

    /// <summary>
    /// The order must match the first three values of MissionFact, which serve as indexes into
    /// this.
    /// </summary>
    public string[] Last => [First, Second, Third];

    [ContentCheck("Missions/*.csv")]
    static void Check(string path)
    {
        string[] names = ["first", "second", "third"];
        var patterns = Content.Read<MissionPattern[]>("Missions/Structures");
        var rows = Content.Lines<MissionLine>(path);
        Content.RequireOnce(rows, static row => $"{row.Id}");
        foreach (var row in rows)
        {
            // The cast turns -1 into a huge number, so it is refused like one past the end.
            if ((uint)row.Structure >= patterns.Length) throw Content.Wrong(row, "structure", $"the patterns are numbered 0 to {patterns.Length - 1}");
            // Zip stops at the shorter side: for a pattern that names one column, only First is
            // checked.
            foreach (var (column, (name, text)) in patterns[row.Structure].Row.Zip(names.Zip(row.Last)))
                if (column != MissionColumn.number)
                    Content.Require($"{column}", text, column == MissionColumn.animal ? AnimalLook.AllSkins : Enum.GetNames<ObstacleType>(), row);
                else if (!int.TryParse(text, out _)) throw Content.Wrong(row, name, $"missions of pattern {row.Structure} need a whole number here");
        }
    }
}
