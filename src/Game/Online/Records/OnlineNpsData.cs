using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>Who tries the other order in which worlds and animals open.</summary>
public sealed class OnlineNpsData : OnlineDataBase
{
    const int Hundred = 100;

    public int chance;
    public string debugDeviceId = "";
    public bool isNpsTestDevice;
    public List<NPSGroupData> npsGroupDatas = [];

    public static OnlineNpsData Create() => Fill(new OnlineNpsData(), Json.Object(OnlineParameter.GetNpsData()));

    public override void UpdateParamByDict(JsonObject? record)
    {
        if (record is null) return;
        base.UpdateParamByDict(record);
        chance = record.Whole("chance");
        debugDeviceId = record.Text("nps_device");
        isNpsTestDevice = debugDeviceId.Length > 0 && debugDeviceId.Contains(OstrixDeviceID.GerDeviceID(), StringComparison.Ordinal);
        npsGroupDatas.AddRange((record["abtest_group"] as JsonArray ?? []).Select(NPSGroupData.Create).OfType<NPSGroupData>());
    }

    public bool IsNpsTestDevice() => IsEnable() && isNpsTestDevice;

    /// <summary>-1 while nobody tries it.</summary>
    public int GetNpsChance() => IsEnable() ? chance : -1;

    /// <summary>Empty for those whom the chances leave over.</summary>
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
