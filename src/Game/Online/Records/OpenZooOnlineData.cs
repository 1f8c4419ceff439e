using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>How many seconds the offer of a video stands alone before a cruise can be ended without one.</summary>
public sealed class OpenZooOnlineData : OnlineDataBase
{
    int time;

    public static OpenZooOnlineData Create() => Fill(new OpenZooOnlineData(), Json.Object(OnlineParameter.GetAdOpenZoo()));

    public override void UpdateParamByDict(JsonObject? record)
    {
        base.UpdateParamByDict(record);
        time = record?.Whole("time") ?? 0;
    }

    public int GetTime() => IsEnable() ? time : 0;
}
