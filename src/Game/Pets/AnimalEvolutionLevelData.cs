namespace Trovano;

/// <summary>A row of the table of pets: one stage of growing up, with its stars and the skills that they bring.</summary>
public sealed class AnimalEvolutionLevelData
{
    public string animalId { get; private init; } = "";
    public int level { get; private init; }

    /// <summary>The metres for each star. The last number leads to the next stage.</summary>
    public int[] missionValues { get; private init; } = [];

    public int skillCount { get; private init; }
    public List<UpgradeValueModifier> skills { get; } = [];

    /// <summary>Null for a line with too few fields.</summary>
    public static AnimalEvolutionLevelData? Create(string line)
    {
        if (Content.Row<Row>(line) is not { } written) return null;
        var keys = written.Skills ?? [];
        var row = new AnimalEvolutionLevelData
        {
            animalId = written.AnimalId, level = written.Level, skillCount = keys.Length, missionValues = written.MissionValues
        };
        int stages = row.GetMaxStars() + 1;
        foreach (var (place, value) in (written.Values ?? []).Take(keys.Length * stages).Index())
            row.skills.Add(new() { key = keys[place / stages], value = value });
        return row;
    }

    sealed record Row([Filled] string AnimalId, [Between(0, 4)] int Level,
        [Large(1)] int[] MissionValues, UpgradeKeys[]? Skills = null, float[]? Values = null);

    [ContentCheck(EvolutionDataController.Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => $"{row.AnimalId} at level {row.Level}");
        foreach (var row in rows)
        {
            Content.Require("pet", row.AnimalId, NamedSkins.Of(GenusName.evolution).Select(static pet => pet.Name), row);
            int stars = row.Level == 0 ? 1 : row.MissionValues.Length, skills = row.Skills?.Length ?? 0;
            if ((row.Values?.Length ?? 0) != skills * stars)
                throw Content.Wrong(row, "values", $"each of the {skills} skills has one value for every number of stars, so {skills * stars} belong here");
        }
    }

    /// <summary>How many stars the pet can get in this stage. An egg has none.</summary>
    public int GetMaxStars() => level == 0 ? 0 : Math.Max(missionValues.Length - 1, 0);

    public int GetNextStarTarget(int currentStar) =>
        currentStar < 0 || missionValues.Length == 0 ? 0 : missionValues[Math.Min(currentStar, missionValues.Length - 1)];

    public UpgradeValueModifier? GetSkill(int skillIndex, int star) =>
        star < 0 || star > GetMaxStars() ? null : skills.ElementAtOrDefault(star + skillIndex * (GetMaxStars() + 1));
}
