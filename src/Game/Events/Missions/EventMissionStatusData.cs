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

    /// <summary>The gifts of all missions of this festival.</summary>
    internal ShownGifts? gifts;

    /// <summary>What the present ride has brought so far.</summary>
    int inThisRide;

    public bool IsDone => missionData is { } about && count >= about.count;
    public bool CanBeTaken => IsDone && !rewarded;

    /// <summary>What the player gets, or what he got. If he owns the hat from an earlier year, it is badges.</summary>
    public IEnumerable<RewardInfo> Rewards => Gifts.Select(ids => gifts!.Of(id, ids, rewarded)).OfType<RewardInfo>();

    IEnumerable<string> Gifts => missionData!.rewards.Select(static reward => reward.RewardId + "|badgex20");

    /// <summary>Marks the mission as rewarded. The caller has to give its rewards in the same frame.</summary>
    public List<RewardInfo> Take()
    {
        rewarded = true;
        return [.. Gifts.Select(ids => gifts!.Take(id, ids)).OfType<RewardInfo>()];
    }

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
