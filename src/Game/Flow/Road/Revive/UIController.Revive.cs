/*
 * Runs the offer after a crash from the first check to the rider's return or the end of the run.
 * OfferReviveCoroutine decides whether to ask, waits in ReviveCoroutine_OptionUI for an answer or
 * the end of the countdown, then lets ReviveCoroutine_InvokeOption act on it. The buttons and the
 * coroutine meet only in offerBarResponse. Rescues go through ReviveNow, refusals through
 * ReviveCoroutine_CancelRevive.
 */
namespace Trovano;

/// <summary>After a crash the player can pay to ride on, if he answers in time.</summary>
public sealed partial class UIController
{
    /// <summary>
    /// None means no answer yet and keeps the countdown running. The int overload of
    /// ReviveOfferBarResponse casts to these values, so their order matters: NotUsed is 0,
    /// ReviveCanceled 1, up to RevivePaid 5.
    /// </summary>
    public enum OfferBarResponse { None = -1, NotUsed, ReviveCanceled, ReviveMoney, ReviveAd, ReviveBird, RevivePaid }

    /// <summary>Seconds before the last offer, which follows a film that failed.</summary>
    public const float SecondOfferDelay = 0.3f;

    const int FarEnough = 1000, WorthAQuestion = 100;

    public OfferBarResponse offerBarResponse = OfferBarResponse.None;

    static ThisRide Ride => GM.Instance.Ride;
    static EconomyData Revives => EconomyManager.Instance.economyData;

    /// <summary>Offers to ride on. With <paramref name="isGameOver"/> the run ends in any case.</summary>
    public Steps OfferReviveCoroutine(float uiDelay, bool isGameOver)
    {
        // An answer left from an earlier offer would end the countdown at once and be acted on
        // again.
        offerBarResponse = OfferBarResponse.None;
        bool ownsReviveBird = Revives.HasUseReviveBirdCount();
        if (!CanRevive(isGameOver, ownsReviveBird))
        {
            // A refusal by CanRevive isn't final: this check doesn't look at reviveUsed, so a
            // rider who was already brought back can be asked again.
            if (!HasVideoReviveLeft)
            {
                yield return All(ReviveCoroutine_CancelRevive(isGameOver, uiDelay));
                yield break;
            }
            Revives.UseADRevive();
        }
        if (PVPManager.IsRacing) Report.Event(VideoConstants.EVENT_ID, (VideoConstants.INTERS_STATUS, "pvp_revive"));
        int reviveCost = GetReviveCost();
        yield return All(ReviveCoroutine_OptionUI(reviveCost, ownsReviveBird));
        // If the offer couldn't be shown, for want of a safe place or a way to pay, the answer is
        // still None and this ends the run.
        yield return All(ReviveCoroutine_InvokeOption(reviveCost, isGameOver, uiDelay));
    }

    public bool CanRevive(bool isGameOver, bool ownsReviveBird)
    {
        if (GM.Instance.gameState != GameState.Game || isGameOver || !TutorialController.Instance.IsComplete
            || BossMissionManager.IsBossAbout
            || Ride.reviveUsed || Ride.playAdAfterRun) return false;
        // One of these is enough. The metres must exceed the score, so a ride of exactly that
        // length doesn't count.
        return ZooManager.Instance.CanCaptureAnimal(Player.Instance.steed)
            || GM.Instance.RunMetres > AdManager.Instance.advertLogicData.GetReviveScore(FarEnough)
            || ownsReviveBird
            || BoostedRunManager.Instance.IsBoostActive
            || WorldManager.Instance.IsOcean
            || AdToIAP_Revive.Existing?.HasReviveResidualCount() == true;
    }

    /// <summary>No offer after a very short ride.</summary>
    static bool IsWorthSaving => GM.Instance.RunMetres >= WorthAQuestion;

    /// <summary>Whether another film can bring the rider back. A film can do so several times in a ride.</summary>
    static bool HasVideoReviveLeft => OnlineParameter.GetReviveTimes() is not 1 and var times && Revives.reviveADCount < times
        && TutorialController.Instance.IsComplete && !PVPManager.IsRacing && !BossMissionManager.IsBossAbout && IsWorthSaving;

    public void ReviveOfferBarResponse(int offerBarResponse) => ReviveOfferBarResponse((OfferBarResponse)offerBarResponse);

    /// <summary>
    /// Only records and reports the answer. The countdown loop sees it on a later frame and ends,
    /// and the payment or film follows in ReviveCoroutine_InvokeOption.
    /// </summary>
    public void ReviveOfferBarResponse(OfferBarResponse response)
    {
        Log.Info($"[Revive] Option Response = {response}");
        offerBarResponse = response;
        switch (response)
        {
            case OfferBarResponse.ReviveCanceled: Report.Event(ResultAnalyticConstants.RELIVE_CANCEL); break;
            case OfferBarResponse.ReviveMoney: Report.Event(ResultAnalyticConstants.USE_GOID_RELIVE); break;
            case OfferBarResponse.ReviveBird: Report.Event(ResultAnalyticConstants.USE_ROOSTER_RELIVE); break;
            case OfferBarResponse.ReviveAd:
                Ride.isReviveAdMoreEffect = true;
                ReportVideo(SwrvePreloadValue.CLICK);
                Report.Advertisers(AdvertingAnalyticConstants.APPFLYER_RELIVE_CLICK);
                break;
        }
    }

    static void ReportVideo(string what) =>
        Report.Event(AdvertingAnalyticConstants.SWRVE_EVENT_RELIVE, (SwrvePreloadKey.RELIVE_SECOND_EVENTS, what));

    public Steps ReviveCoroutine_InvokeOption(int reviveCost, bool isGameOver, float uiDelay)
    {
        bool inRace = PVPManager.IsRacing;
        switch (offerBarResponse)
        {
            case OfferBarResponse.ReviveBird or OfferBarResponse.RevivePaid:
                ReviveNow(owesVideo: false);
                break;
            // The payment is made inside the guard. If it fails, the case doesn't match and the
            // default branch ends the run as if the player had declined.
            case OfferBarResponse.ReviveMoney
                when EconomyManager.Instance.MakePayment(reviveCost, "Revive", LevelSpawner.Instance.currentWorld.Live?.Object.Name ?? ""):
                AdToIAP_Revive.Existing?.Answered(offerBarResponse);
                ReviveNow(owesVideo: false);
                break;
            case OfferBarResponse.ReviveAd:
                AdToIAP_Revive.Existing?.Answered(offerBarResponse);
                if (inRace)
                {
                    // In a race the film is put off: the rider returns at once, and playAdAfterRun
                    // makes ReviveCoroutine_CancelRevive show it later. Until then CanRevive
                    // refuses.
                    Ride.playAdAfterRun = Ride.reviveAdPlayed = true;
                    ReviveNow(owesVideo: true);
                }
                else AdManager.Instance.ShowAd_Revive();
                break;
            default:
                yield return All(ReviveCoroutine_CancelRevive(isGameOver, uiDelay));
                yield break;
        }
        // Also reached when the film has only been requested, before ReviveCoroutine_Prog brings
        // the rider back. Cancelling leaves earlier and doesn't set it.
        Ride.reviveUsed = true;
    }

    /// <summary>Called when the film was watched.</summary>
    public Steps ReviveCoroutine_Prog()
    {
        Ride.reviveAdPlayed = true;
        ReviveNow(owesVideo: false);
        yield break;
    }

    void ReviveNow(bool owesVideo)
    {
        // The notice about a later film appears with the rider's return. It is empty if there is no such film.
        reviveOfferAdShowAfterText?.Get<Text>()?.Value = owesVideo ? Texts.Get("reviveFilmLater") : "";
        reviveOfferBarRestartObject.Live?.On = true;
        CameraTarget.Instance.state = CameraTargetState.reviving;
        Player.Instance.SetupRevivePoint();
    }

    public Steps ReviveCoroutine_CancelRevive(bool isGameOver, float uiDelay)
    {
        // A film owed from a race is shown in place of the steps below, after twice the delay: 1
        // second for a uiDelay of 0.5.
        if (Ride.playAdAfterRun && !isGameOver)
        {
            yield return RealSeconds(2 * uiDelay);
            AdManager.Instance.ShowAd_Revive();
            yield break;
        }
        GM.Try(static () => GM.Instance.EndRun());
        yield return RealSeconds(uiDelay);
        GM.Instance.ShowGameOverUI();
        AutoTuneManager.Instance.EndGamePlaying();
    }
}
