namespace Trovano;

/// <summary>Chooses what the bars after a run propose.</summary>
public sealed class MissionOfferBars : Singleton<MissionOfferBars>
{
    public int ProposalCount => 0;

    public void OnEndGame(int missionBarsActive) => UIController.Instance.IsDisplayIapOrVedioAd = false;
    public void ClearProposals() { }
    public void ProposeOffer_NewRecord(int difference) { }
    public void ProposeOffer_RateUs() { }
}
