using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>On which players the other order of worlds and animals is tried out.</summary>
public sealed class OnlineNpsData : OnlineDataBase
{
    const int Hundred = 100;

    public int chance;
    [JsonPropertyName("nps_device")] public string debugDeviceId = "";
    [JsonPropertyName("abtest_group")] public JsonArray groups = [];

    public NPSGroupData[] npsGroupDatas => field ??= [.. groups.Select(NPSGroupData.Create).OfType<NPSGroupData>()];

    public bool IsNpsTestDevice() => IsEnable() && debugDeviceId != "" && debugDeviceId.Contains(OstrixDeviceID.GerDeviceID(), StringComparison.Ordinal);

    /// <summary>The share of these players in percent; -1 while the trial is off.</summary>
    public int GetNpsChance() => IsEnable() ? chance : -1;

    /// <summary>Draws one of the groups by their shares. Empty if the player is in none.</summary>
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
