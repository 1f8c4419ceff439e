namespace Trovano;

/// <summary>
/// A row of the table of achievements. The parameter is a species, a world or a statistic, depending on the type. If the goal is 0 the player has to
/// reach everything that there is.
/// </summary>
public sealed record Achievement(string Id, AchievementType Type, [Large(0)] int Goal,
    string Icon, string Platforms, string Android, string Ios, string Parameter = "")
{
    const string Table = "Ostrix/Config/AchievementConfig";

    CloudBool Saved => field ??= new("Achievement_" + Id, false, PersistenceType.Highest);

    /// <summary>Stays true, even if the count falls below the goal later.</summary>
    public bool IsReached
    {
        get => Saved.Value;
        set => Saved.Value = value;
    }

    public string Name => Texts.Get("achievement/" + Id);

    public string What => Type switch
    {
        AchievementType.Statistic => Texts.Format(StatisticTerm(Parameter), "").Trim(),
        AchievementType.AnimalCatch when Parameter != "" => Texts.Format("achievementOneSpecies", Texts.Get($"Animal/{Parameter}Name")),
        AchievementType.SingleMapCatch or AchievementType.UnlockMap => Texts.Format("achievement" + Type, Texts.Get("area" + Parameter)),
        _ => Texts.Get("achievement" + Type),
    };

    /// <summary>The ids of the achievement on the platforms where players have accounts.</summary>
    public IEnumerable<string> SubmitIds => Platforms.Split('|').Select(platform => platform == "IOS" ? Ios : Android);

    static string StatisticTerm(string statistic) =>
        statistic == nameof(StatsManager.moneyEarned) ? "progressEarned" : "progress" + char.ToUpperInvariant(statistic[0]) + statistic[1..];

    public static Achievement[] All => Content.Table<Achievement>(Table);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<Achievement>(path);
        Content.RequireOnce(rows, static row => row.Id);
        foreach (var row in rows)
        {
            Texts.Require("achievement/" + row.Id, row);
            if (row.Type == AchievementType.AnimalCatch && row.Parameter != "") Content.Require("species", row.Parameter, AnimalLook.All, row);
            if (row.Type is AchievementType.SingleMapCatch or AchievementType.UnlockMap) Content.Require("world", row.Parameter, Enum.GetNames<Area>(), row);
            if (row.Type == AchievementType.Statistic) Content.Require("statistic", row.Parameter, AchievementCounts.Statistics.Keys, row);
            foreach (string platform in row.Platforms.Split('|')) Content.Require("platform", platform, ["Android", "IOS"], row);
        }
    }
}
