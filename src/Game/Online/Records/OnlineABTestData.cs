using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>A trial on some of the players: the share of each group in percent, and the names of the groups.</summary>
public sealed class OnlineABTestData
{
    public bool enable;
    public string percentage = "", funLable = "";

    public static OnlineABTestData? Create(JsonObject? dict) => dict is null ? null : new()
    {
        enable = dict.IsOn("enable"),
        percentage = dict.Text("percentage"),
        funLable = dict.Text("fun_label"),
    };
}
