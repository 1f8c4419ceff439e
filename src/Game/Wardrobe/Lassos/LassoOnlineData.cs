/*
 * Holds two switches from the publisher's JSON; CustomBooleanJsonConverter reads both, so it
 * decides which values count as true.
 */
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The publisher's settings for lassos.</summary>
public sealed class LassoOnlineData : OnlineDataBase
{
    [JsonPropertyName("isHasVideo"), JsonConverter(typeof(CustomBooleanJsonConverter))]
    public bool isHasVideo;

    [JsonPropertyName("lasso1011"), JsonConverter(typeof(CustomBooleanJsonConverter))]
    public bool isOpenLasso1011;
}
