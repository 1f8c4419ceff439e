namespace Trovano;

/// <summary>A line of a table of missions. What it has to tell in its last columns depends on its pattern, whose number is its structure.</summary>
sealed record MissionLine([Large] int Id, [Between(0, 39)] int Structure, [Large(0.1)] float Target, [Between(0, 2)] int Difficulty, [Between(1, 10)] int Area)
{
    const string AnimalName = "animal", ObstacleName = "obstacle", Number = "number";

    public string First { get; init; } = "";
    public string Second { get; init; } = "";
    public string Third { get; init; } = "";

    string[] Needed => Structure switch
    {
        0 or 2 or 4 or 15 or 21 or 22 => [AnimalName],
        1 or 3 or >= 23 and <= 25 => [AnimalName, Number],
        5 or 6 or 34 or 35 => [ObstacleName, AnimalName, Number],
        10 or 11 or 36 or 37 => [ObstacleName],
        12 or 13 or 16 or 17 => [Number, AnimalName],
        14 => [Number, AnimalName, Number],
        26 => [AnimalName, AnimalName],
        27 => [AnimalName, AnimalName, Number],
        _ => [],
    };

    [ContentCheck("Missions/*.csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<MissionLine>(path);
        Content.RequireOnce(rows, static row => $"{row.Id}");
        foreach (var row in rows)
            foreach (var (kind, (column, text)) in row.Needed.Zip([("first", row.First), ("second", row.Second), ("third", row.Third)]))
                if (kind != Number) Content.Require(kind, text, kind == AnimalName ? AnimalLook.AllSkins : Enum.GetNames<ObstacleType>(), row);
                else if (!int.TryParse(text, out _)) throw Content.Wrong(row, column, $"missions of pattern {row.Structure} need a whole number here");
    }
}
