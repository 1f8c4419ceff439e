using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Which bosses come back for a day, one after another.</summary>
public sealed class DailyBossData : OnlineTimeDataBase
{
    /// <summary>Of the first airship; 0 is its first.</summary>
    [JsonPropertyName("level")] public int Level;

    [JsonPropertyName("animals")] public DailyBossAnimal[] Animals = [];

    public DailyBossData() => useLocalTime = true;

    /// <summary>Until the last of them has gone.</summary>
    public override int GetRemindSeconds()
    {
        int hours = 0;
        foreach (var animal in Animals) hours += animal.Hours;
        return hours * SecondsIn.Hour - Passed;
    }

    int Passed => EventTimer.Whole(EventTimer.Instance.GetCurrTimeLocal() - LocalStartTimeSeconds);

    /// <summary>The place of the one that is there now; -1 when all have gone.</summary>
    public int Present
    {
        get
        {
            int end = 0;
            for (int i = 0; i < Animals.Length; i++)
                if (Passed < (end += Animals[i].Hours * SecondsIn.Hour)) return i;
            return -1;
        }
    }
}

public sealed class DailyBossAnimal
{
    [JsonPropertyName("id")] public string Id = "";

    /// <summary>Its place among the boss levels of its world.</summary>
    [JsonPropertyName("lv")] public int Level;

    /// <summary>Hours for which it stays.</summary>
    [JsonPropertyName("cd")] public int Hours;
}

/// <summary>The rules of every day on which a boss comes.</summary>
public sealed class SpecialBossData : OnlineDataBase
{
    /// <summary>Tries a day that cost nothing, and how many more a film and badges can bring.</summary>
    [JsonPropertyName("times")] public int Times;
    [JsonPropertyName("video")] public int Videos;
    [JsonPropertyName("badge")] public int BadgeTries;
    [JsonPropertyName("badge_cost")] public int BadgeCost;

    /// <summary>Seconds from one of these extra tries to the next.</summary>
    [JsonPropertyName("interval")] public int Interval;

    /// <summary>"2&amp;1|5&amp;2": from VIP level 2 on one more try a day, from level 5 on two.</summary>
    [JsonPropertyName("vip")] public string Vip = "";

    /// <summary>Trophies for each catch.</summary>
    [JsonPropertyName("present")] public int Present;

    public (int Level, int Tries)[] VipTries => [.. Vip.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(static row => row.Split('&'))
        .Where(static row => row.Length == 2).Select(static row => (OstrixNumbersUtils.ToInt(row[0]), OstrixNumbersUtils.ToInt(row[1]))).OrderBy(static row => row.Item1)];
}
