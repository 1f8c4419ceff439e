using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>When the pen for guests of honour is built before the first guest comes.</summary>
public enum VipEnclosureOpenType { None, AfterGuidBuild, AfterFirstVipAnimal }

/// <summary>The publisher's settings for VIP.</summary>
public sealed class OnlineVipData : OnlineDataBase
{
    [JsonPropertyName("enclosure")] public int enclosure;
    [JsonPropertyName("before_level1_homebtn")] public OnlineDataBase? beforeLevel1Enable;

    public bool IsOpenVipEnclosureType(VipEnclosureOpenType type) => (VipEnclosureOpenType)enclosure == type;

    /// <summary>True if the button to the VIP page is shown even before the first purchase.</summary>
    public bool IsBeforeLevel1HomeBtnOpen() => beforeLevel1Enable?.IsEnable() == true;
}
