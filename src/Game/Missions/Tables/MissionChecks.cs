namespace Trovano;

/// <summary>Refuses missions that a player could never finish, or that would fall out of their table.</summary>
static class MissionChecks
{
    sealed record Row([Large] int Id, [Between(0, 39)] int Structure, [Large(0.1)] float Target, [Between(0, 2)] int Difficulty, [Between(1, 10)] int Area)
    {
        public string First { get; init; } = "";
        public string Second { get; init; } = "";
        public string Third { get; init; } = "";
    }

    [ContentCheck("Missions/Structures.json")]
    static void CheckPatterns(string path)
    {
        foreach (var (number, pattern) in Content.Read<MissionPattern[]>(path).Index()) Texts.Require($"missionStructure{number}", pattern);
    }

    [ContentCheck("Missions/*.csv")]
    static void CheckTable(string path)
    {
        var rows = Content.Table<Row>(path);
        Content.RequireOnce(rows, static row => $"{row.Id}");
        foreach (var row in rows)
        {
            if (row.Structure is 5 or 6 or 10 or 11 or >= 34 and <= 37) Content.Require("obstacle", row.First, Enum.GetNames<ObstacleType>(), row);
            else if (row.First != "" && !char.IsAsciiDigit(row.First[0])) Content.Require("animal", row.First, AnimalLook.AllSkins, row);
            if (row.Second != "" && !char.IsAsciiDigit(row.Second[0]) && row.Second[0] != '-') Content.Require("animal", row.Second, AnimalLook.AllSkins, row);
        }
    }

    [ContentCheck("Missions/Secret.json")]
    static void CheckSecrets(string path)
    {
        foreach (var secret in Content.Read<SecretMission[]>(path))
        {
            Content.Require("animal", secret.Brings, AnimalLook.AllSkins, secret);
            foreach (var condition in secret.Conditions)
                foreach (string animal in condition.ToModifier().animalVariantsIds) Content.Require("animal", animal, AnimalLook.AllSkins, condition);
        }
    }
}
