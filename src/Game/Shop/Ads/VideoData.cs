namespace Trovano;

public sealed class VideoData
{
    public bool playAdAfterRun, reviveAdPlayed, reviveAdButtonActive;

    public bool IsEnableType(OnlineVideoType type) => false;
}
