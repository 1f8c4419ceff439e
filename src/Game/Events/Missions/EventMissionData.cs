using System.Globalization;

namespace Trovano;

/// <summary>A mission of an event as its table has it.</summary>
public sealed class EventMissionData
{
    public string id = "", target = "", eventName = "";
    public EventMissionType type;
    public int count;
    public List<RewardInfo> rewards = [];
    public EventMissionTypeData? typeData;

    /// <summary>
    /// Reads "id,type,count,target,rewards,event". The type is an <see cref="EventMissionType"/>, or an id from the table of
    /// kinds. Null if the line makes no sense.
    /// </summary>
    public static EventMissionData? Create(string line)
    {
        if (line.Trim().Split(',') is not [var id, var type, var count, var target, var rewards, .. var rest]) return null;
        if (!int.TryParse(count, NumberStyles.Integer, CultureInfo.InvariantCulture, out int goal)) return null;
        var kinds = EventMissionManager.Instance;
        var kind = Enum.TryParse(type, ignoreCase: true, out EventMissionType happening)
            ? kinds.GetMissionTypeData(happening, EventMissionCalculationType.Today)
            : kinds.GetMissionTypeData(type);
        if (kind is null && !Enum.TryParse(type, ignoreCase: true, out happening)) return null;
        return new()
        {
            id = id, type = kind?.missionType ?? happening, count = goal, target = target,
            typeData = kind, eventName = rest is [var name, ..] ? name.ToLowerInvariant() : "",
            rewards = [.. rewards.Split('|').Select(RewardManager.Instance.GetReward).OfType<RewardInfo>()],
        };
    }

    public string GetMissionDescribe(int progress)
    {
        if (typeData is not { missionDescribeKey: var text }) return "";
        string done = $"{Math.Min(count, progress):N0}/{count:N0}";
        return target == "" ? Texts.Format(text, done) : Texts.Format(text, RewardManager.Instance.GetReward(target)?.GetRewardsDesc(false) ?? "", done);
    }
}
