using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>A notice about something new in the game.</summary>
/// <param name="updateNoticeVersion">The publisher's record must have reached this version. Below 0 the notice needs no release.</param>
public sealed record UpdateNoticeModel(int updateNoticeVersion, string updateNoticeProfabsName, NoticeType noticeType);

/// <summary>Normal notices are shown while the publisher's record is enabled, the others while a festival runs.</summary>
public enum NoticeType { Normal, SpecialEvent }

/// <summary>The newest version whose notices the publisher has released.</summary>
public sealed class OnlineNoticeData : OnlineTimeDataBase
{
    [JsonPropertyName("notice_v")] public int noticeVersion;

    public bool IsNoticeVersion(int version) => noticeVersion >= version;
}
