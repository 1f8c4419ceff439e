namespace Trovano;

public sealed class VideoData
{
    public bool playAdAfterRun, reviveAdPlayed, reviveAdButtonActive;

    /// <summary>Seconds between two videos for a new mission.</summary>
    public int GetNewMissionIntervalTime() => 300;

    public bool IsEnableType(OnlineVideoType type) => false;
}
