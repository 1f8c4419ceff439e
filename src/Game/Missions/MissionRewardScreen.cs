namespace Trovano;

/// <summary>Pays out the missions that a run has completed.</summary>
public sealed class MissionRewardScreen : Singleton<MissionRewardScreen>
{
    public Steps ShowMissions(bool startDark = false, bool forceDoubleCoins = false)
    {
        if (forceDoubleCoins) MissionOfferBars.Instance.ValidateProposal_EndGameDoubleCoinAd();
        Object.On = false;
        yield break;
    }

    public void Continue() { }
}
