using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>When the pen of the guests of honour stands, before anybody lives in it.</summary>
public enum VipEnclosureOpenType { None, AfterGuidBuild, AfterFirstVipAnimal }

/// <summary>The publisher's word about VIP.</summary>
public sealed class OnlineVipData : OnlineDataBase
{
    [JsonPropertyName("enclosure")] public int enclosure;
    [JsonPropertyName("before_level1_homebtn")] public OnlineDataBase? beforeLevel1Enable;

    public bool IsOpenVipEnclosureType(VipEnclosureOpenType type) => (VipEnclosureOpenType)enclosure == type;

    /// <summary>The way to the page is there before the first purchase.</summary>
    public bool IsBeforeLevel1HomeBtnOpen() => beforeLevel1Enable?.IsEnable() == true;
}
