using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>Who tries the other order in which worlds and animals open.</summary>
public sealed class OnlineNpsData : OnlineDataBase
{
    const int Hundred = 100;

    public int chance;
    [JsonPropertyName("nps_device")] public string debugDeviceId = "";
    [JsonPropertyName("abtest_group")] public JsonArray groups = [];

    public NPSGroupData[] npsGroupDatas => field ??= [.. groups.Select(NPSGroupData.Create).OfType<NPSGroupData>()];

    public bool IsNpsTestDevice() => IsEnable() && debugDeviceId != "" && debugDeviceId.Contains(OstrixDeviceID.GerDeviceID(), StringComparison.Ordinal);

    /// <summary>-1 while nobody tries it.</summary>
    public int GetNpsChance() => IsEnable() ? chance : -1;

    /// <summary>Drawn by the chances of the groups. Empty for those who are in none.</summary>
    public string GetRandomGroupName()
    {
        int left = World.Dice.Range(0, Hundred);
        foreach (var group in npsGroupDatas)
        {
            left -= group.chance;
            if (left <= 0) return group.groupName;
        }
        return "";
    }
}
