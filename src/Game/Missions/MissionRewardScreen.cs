namespace Trovano;

/// <summary>Pays out the missions that a run has completed.</summary>
public sealed class MissionRewardScreen : Singleton<MissionRewardScreen>
{
    public Steps ShowMissions(bool startDark = false, bool forceDoubleCoins = false)
    {
        Object.On = false;
        yield break;
    }

    public void Continue() { }
}
