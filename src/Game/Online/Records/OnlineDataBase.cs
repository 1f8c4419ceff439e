using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>
/// The base of everything that the publisher switches on and off: whether it is open, and for whom. A record is its fields, named
/// by `JsonPropertyName`, and is read with <see cref="OnlineParameter.Record"/>.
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
