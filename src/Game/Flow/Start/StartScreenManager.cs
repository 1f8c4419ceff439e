namespace Trovano;

/// <summary>Brings the game up step by step.</summary>
public sealed class StartScreenManager : Singleton<StartScreenManager>
{
    public StartStatus status;

    /// <summary>Coins that the player was given, over a lifetime.</summary>
    public readonly CloudInt TotalFreeCoin = new("TotalFreeCoin", 0, PersistenceType.Highest);

    public void StartGlobal(bool tutorialComplete) => status = StartStatus.COMPLETE;
}
