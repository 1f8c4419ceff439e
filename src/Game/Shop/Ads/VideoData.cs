namespace Trovano;

public sealed class VideoData
{
    public bool playAdAfterRun, reviveAdPlayed, reviveAdButtonActive;

    /// <summary>Seconds between two videos for a new mission.</summary>
    public int GetNewMissionIntervalTime() => 300;

    /// <summary>What videos are offered for. While it is empty, none is offered anywhere.</summary>
    public readonly HashSet<OnlineVideoType> enabledTypes = [];

    public bool IsEnableType(OnlineVideoType type) => enabledTypes.Contains(type);
}
