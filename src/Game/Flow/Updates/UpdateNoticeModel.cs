using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>One notice.</summary>
/// <param name="updateNoticeVersion">The publisher releases it with this version; below 0 it needs no release.</param>
public sealed record UpdateNoticeModel(int updateNoticeVersion, string updateNoticeProfabsName, NoticeType noticeType);

/// <summary>Shown while the publisher's record is on, or while a festival runs.</summary>
public enum NoticeType { Normal, SpecialEvent }

/// <summary>Up to which version the publisher has released the notices.</summary>
public sealed class OnlineNoticeData : OnlineTimeDataBase
{
    [JsonPropertyName("notice_v")] public int noticeVersion;

    public bool IsNoticeVersion(int version) => noticeVersion >= version;
}
