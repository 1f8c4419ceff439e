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

    /// <summary>What the present ride has brought so far.</summary>
    int inThisRide;

    public bool IsDone => missionData is { } about && count >= about.count;
    public bool CanBeTaken => IsDone && !rewarded;

    /// <summary>The rewards of the mission. A player who owns its hat from an earlier year gets badges instead.</summary>
    public IEnumerable<RewardInfo> Rewards =>
        missionData!.rewards.Select(reward => !rewarded && reward.IsOwn() ? RewardManager.Instance.GetReward("badgex20")! : reward);

    /// <summary>A mission that has to be done in one ride shows how far the best one has come.</summary>
    public void Add(int value)
    {
        inThisRide += value;
        count = missionData!.typeData?.calculationType == EventMissionCalculationType.PerGame ? Math.Max(count, inThisRide) : count + value;
    }

    public void BeginRun() => inThisRide = 0;

    /// <summary>Writes three fields for each mission, with a comma after every field.</summary>
    public static string Write(IEnumerable<EventMissionStatusData> all)
    {
        var text = new StringBuilder();
        foreach (var status in all) text.Append(CultureInfo.InvariantCulture, $"{status.id},{status.count},{status.rewarded},");
        return text.ToString();
    }

    /// <summary>Reads what <see cref="Write"/> has written, and leaves out what makes no sense.</summary>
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
