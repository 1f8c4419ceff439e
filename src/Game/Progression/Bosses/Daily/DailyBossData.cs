using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's list of bosses that come back, one after another.</summary>
public sealed class DailyBossData : OnlineTimeDataBase
{
    /// <summary>The level of the regular airship from which they come. The first level is 0.</summary>
    [JsonPropertyName("level")] public int Level;

    [JsonPropertyName("animals")] public DailyBossAnimal[] Animals = [];

    public DailyBossData() => useLocalTime = true;

    /// <summary>Seconds until the last boss has left.</summary>
    public override int GetRemindSeconds()
    {
        int hours = 0;
        foreach (var animal in Animals) hours += animal.Hours;
        return hours * SecondsIn.Hour - Passed;
    }

    int Passed => EventTimer.Whole(EventTimer.Instance.GetCurrTimeLocal() - LocalStartTimeSeconds);

    /// <summary>The index of the boss that is there now; -1 after the last one.</summary>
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

    /// <summary>The boss's index among the boss levels of its world.</summary>
    [JsonPropertyName("lv")] public int Level;

    /// <summary>For how many hours it stays.</summary>
    [JsonPropertyName("cd")] public int Hours;
}

/// <summary>The publisher's rules for all days with a boss.</summary>
public sealed class SpecialBossData : OnlineDataBase
{
    /// <summary>How many free tries there are in a day, and how many more the player can get for films and for badges.</summary>
    [JsonPropertyName("times")] public int Times;
    [JsonPropertyName("video")] public int Videos;
    [JsonPropertyName("badge")] public int BadgeTries;
    [JsonPropertyName("badge_cost")] public int BadgeCost;

    /// <summary>How many seconds the player waits between two of these extra tries.</summary>
    [JsonPropertyName("interval")] public int Interval;

    /// <summary>"2&amp;1|5&amp;2": one more try a day from VIP level 2 on, and two more from level 5 on.</summary>
    [JsonPropertyName("vip")] public string Vip = "";

    /// <summary>How many trophies each catch brings.</summary>
    [JsonPropertyName("present")] public int Present;

    public (int Level, int Tries)[] VipTries => [.. Vip.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(static row => row.Split('&'))
        .Where(static row => row.Length == 2)
        .Select(static row => (OstrixNumbersUtils.ToInt(row[0]), OstrixNumbersUtils.ToInt(row[1]))).OrderBy(static row => row.Item1)];
}
