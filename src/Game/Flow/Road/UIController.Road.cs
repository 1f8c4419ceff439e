namespace Trovano;

/// <summary>The revive offer, and the screens after a run.</summary>
public sealed partial class UIController
{
    public GameObject? reviveOfferBarRestartObject, reviveOfferAdShowAfterText;
    public bool isReviveAdMoreEffect, IsDisplayIapOrVedioAd;

    public Steps OfferReviveCoroutine(float delay, bool skipVideo) { yield break; }
    public Steps ReviveCoroutine_Prog() { yield break; }
    public void ClearBars() { }
}
