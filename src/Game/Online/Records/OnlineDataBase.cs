using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>
/// The base of all records by which the publisher switches a feature: whether it is on, and for whom. A subclass names its fields by
/// `JsonPropertyName`, and is read with <see cref="OnlineParameter.Record"/>.
/// </summary>
public class OnlineDataBase
{
    [JsonPropertyName("open"), JsonConverter(typeof(OnOffJsonConverter))]
    public bool IsOpen;

    [JsonPropertyName("region")]
    public string? Region;

    public virtual bool IsEnable() => IsOpen && IsRegionAvailable(Region);

    public static bool IsRegionAvailable(string? region)
    {
        bool simplified = Texts.Language == "zh-CN", chinese = simplified || Texts.Language == "zh-TW";
        return region?.ToLowerInvariant() switch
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
