namespace Trovano;

/// <summary>Would ask the player to rate the game; on a desktop there is nowhere to do so.</summary>
public sealed class RateManager : Singleton<RateManager>
{
    public bool InPauseUI;

    public bool IsAvailable() => false;
    public bool IsSupportRateUsBar() => false;
    public bool CheckIsRateOnCapture() => false;
    public Steps PopupQueue() { yield break; }
    public void AddUpGameTimeCount() { }
    public void AddCaptures(string animalId) { }
    public void AddMissions() { }
    public void AddOpenTimes() { }
}
