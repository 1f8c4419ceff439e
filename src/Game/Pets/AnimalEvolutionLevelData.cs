using System.Globalization;

namespace Trovano;

/// <summary>A row of the table of pets: one stage of growing up, its stars, and what they make the pet able to do.</summary>
public sealed class AnimalEvolutionLevelData
{
    const int Fields = 5;

    public string animalId { get; private init; } = "";
    public int level { get; private init; }

    /// <summary>Metres to each star. The last one leads on to the next stage.</summary>
    public int[] missionValues { get; private init; } = [];

    public int skillCount { get; private init; }
    public List<UpgradeValueModifier> skills { get; } = [];

    /// <summary>None for a line that is too short.</summary>
    public static AnimalEvolutionLevelData? Create(string line)
    {
        string[] fields = line.Trim().Split(',');
        if (fields.Length < Fields) return null;
        UpgradeKeys[] keys = [.. List(fields[3]).Select(Key).OfType<UpgradeKeys>()];
        var row = new AnimalEvolutionLevelData
        {
            animalId = fields[0], level = int.TryParse(fields[1], out int level) ? level : 0, skillCount = keys.Length,
            missionValues = [.. List(fields[2]).Select(static text => int.TryParse(text, out int metres) ? metres : (int?)null).OfType<int>()],
        };
        int stages = row.GetMaxStars() + 1, told = 0;
        foreach (string text in List(fields[4]))
        {
            if (told / stages >= keys.Length) break;
            if (float.TryParse(text, CultureInfo.InvariantCulture, out float value)) row.skills.Add(new() { key = keys[told++ / stages], value = value });
        }
        return row;
    }

    /// <summary>As a designer may write it; the game itself leaves out what it cannot read.</summary>
    sealed record Row([Filled] string AnimalId, [Between(0, 4)] int Level, [Large(1)] int[] MissionValues, UpgradeKeys[]? Skills = null, float[]? Values = null);

    [ContentCheck(EvolutionDataController.Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<Row>(path);
        Content.RequireOnce(rows, static row => $"{row.AnimalId} at level {row.Level}");
        foreach (var row in rows)
        {
            Content.Require("pet", row.AnimalId, NamedSkins.Of(GenusName.evolution).Select(static pet => pet.Name), row);
            int stars = row.Level == 0 ? 1 : row.MissionValues.Length, skills = row.Skills?.Length ?? 0;
            if ((row.Values?.Length ?? 0) != skills * stars) throw Content.Wrong(row, "values", $"each of the {skills} skills has one value for every number of stars, so {skills * stars} belong here");
        }
    }

    static string[] List(string field) => field.Split('|', StringSplitOptions.RemoveEmptyEntries);
    static UpgradeKeys? Key(string name) => Enum.TryParse(name, ignoreCase: true, out UpgradeKeys key) ? key : null;

    /// <summary>An egg has none.</summary>
    public int GetMaxStars() => level == 0 ? 0 : Math.Max(missionValues.Length - 1, 0);

    public int GetNextStarTarget(int currentStar) => currentStar < 0 || missionValues.Length == 0 ? 0 : missionValues[Math.Min(currentStar, missionValues.Length - 1)];

    public UpgradeValueModifier? GetSkill(int skillIndex, int star) =>
        star < 0 || star > GetMaxStars() ? null : skills.ElementAtOrDefault(star + skillIndex * (GetMaxStars() + 1));
}
