using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>The page on which the store "4399" hands out gifts.</summary>
public sealed class Online4399HandOutData : OnlineDataBase
{
    string? handUrl;

    public static Online4399HandOutData Create() => Fill(new Online4399HandOutData(), Json.Object(OnlineParameter.GetGameHandOut4399Data()));

    public override void UpdateParamByDict(JsonObject? record)
    {
        base.UpdateParamByDict(record);
        handUrl = record?.Text("hand_url");
    }

    public string? GetHandUrl() => handUrl;
}
