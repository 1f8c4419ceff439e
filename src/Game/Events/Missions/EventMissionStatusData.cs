using System.Globalization;
using System.Text;

namespace Trovano;

/// <summary>How far the player is with a mission of an event.</summary>
public sealed class EventMissionStatusData(string id, int count = 0, bool rewarded = false)
{
    public string id = id;
    public int count = count;
    public bool rewarded = rewarded;
    public EventMissionData? missionData;

    public bool IsDone => missionData is { } about && count >= about.count;
    public bool CanBeTaken => IsDone && !rewarded;

    /// <summary>What it pays. Whoever has its hat from an earlier year gets badges.</summary>
    public IEnumerable<RewardInfo> Rewards => missionData!.rewards.Select(reward => !rewarded && reward.IsOwn() ? RewardManager.Instance.GetReward("badgex20")! : reward);

    /// <summary>Three fields each, with a comma behind every one.</summary>
    public static string Write(IEnumerable<EventMissionStatusData> all)
    {
        var text = new StringBuilder();
        foreach (var status in all) text.Append(CultureInfo.InvariantCulture, $"{status.id},{status.count},{status.rewarded},");
        return text.ToString();
    }

    /// <summary>What cannot be read is left out.</summary>
    public static List<EventMissionStatusData> Read(string text)
    {
        var all = new List<EventMissionStatusData>();
        string[] parts = text.Split(',');
        for (int i = 0; i + 2 < parts.Length; i += 3)
            if (int.TryParse(parts[i + 1], NumberStyles.Integer, CultureInfo.InvariantCulture, out int count) && bool.TryParse(parts[i + 2], out bool rewarded))
                all.Add(new(parts[i], count, rewarded));
        return all;
    }
}
