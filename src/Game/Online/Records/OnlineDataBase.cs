using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The base of everything that the publisher switches on and off: whether it is open, and for whom.</summary>
public class OnlineDataBase
{
    [JsonPropertyName("open"), JsonConverter(typeof(CustomBooleanJsonConverter))]
    public bool IsOpen;

    [JsonPropertyName("region")]
    public string? Region;

    /// <summary>The whole record, for those that read more of it.</summary>
    protected JsonObject? dict;

    public static OnlineDataBase Create(JsonObject? dict) => Fill(new OnlineDataBase(), dict);
    public static OnlineDataBase Create(string? text) => Create(Json.Object(text));

    protected static T Fill<T>(T record, JsonObject? dict) where T : OnlineDataBase
    {
        record.UpdateParamByDict(dict);
        return record;
    }

    public virtual void UpdateParamByDict(JsonObject? record)
    {
        if (record is null) return;
        dict = record;
        if (record.ContainsKey("open")) IsOpen = record.Text("open").Equals("on", StringComparison.OrdinalIgnoreCase);
        if (record.ContainsKey("region")) Region = record.Text("region").ToLowerInvariant();
    }

    public virtual bool IsEnable() => IsOpen && IsRegionAvailable(Region);

    public JsonNode? Item(string key) => dict?[key];

    public static bool IsRegionAvailable(string? region)
    {
        bool simplified = Texts.Language == "zh-CN", chinese = simplified || Texts.Language == "zh-TW";
        return region switch
        {
            null or "" or OnlineDataConstants.REGION_GLOBAL => true,
            OnlineDataConstants.REGION_CHINA => simplified,
            OnlineDataConstants.REGION_CHINA2 => chinese,
            OnlineDataConstants.REGION_NO_CHINA => !simplified,
            OnlineDataConstants.REGION_NO_CHINA2 => !chinese,
            _ => false,
        };
    }
}
