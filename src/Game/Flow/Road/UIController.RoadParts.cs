namespace Trovano;

public sealed partial class UIController
{
    /// <summary>The stack of bars above the buttons of the results.</summary>
    public GameObject? offerBarList;

    /// <summary>As high as the missions among which they stand, with the gap to the next bar.</summary>
    public float barHeight = MissionPages.Height;

    /// <summary>A bar takes as many seconds as its curve is long, and reads the curve from 0 to 1 in that time.</summary>
    public Curve barRevealCurve = new((0, 0), (0.2f, 1.08f), (0.35f, 1), (1, 1)), barHideCurve = new((0, 1), (0.25f, 0), (1, 0));

    void FindRunAndPause(GameObject hud)
    {
        inGameMoney = hud.Find("Run/Purse");
        pauseButton = hud.Find("Run/Pause");
        pauseMenu = hud.Find("PauseMenu");
        pauseCountdown = hud.Find("PauseCountdown")?.Get<Text>();
        pauseZooButton = pauseMenu?.Find("Panel/Others/Zoo");
        pauseSelfieButton = pauseMenu?.Find("Panel/Others/Selfie");
    }

    void FindReviveOffer(GameObject hud)
    {
        if (hud.Find("ReviveOfferBar") is not { } screen) return;
        reviveOfferBarRestartObject = screen.Find("Restart");
        reviveOfferAdShowAfterText = screen.Find("AdAfterRun");
        reviveOfferBar = screen.Find("Offer");
        reviveOfferBarRing = reviveOfferBar?.GetInChildren<RingBar>(hidden: true);
        reviveOfferBarTimerText = reviveOfferBar?.Find("Countdown/Disc/Number")?.Get<Text>();
        reviveBirdButton = reviveOfferBar?.Find("Options/yesReviveBird");
        reviveAdButton = reviveOfferBar?.Find("Options/yesAd");
        reviveMoneyButton = reviveOfferBar?.Find("Options/yesMoney");
        reviveOfferBarCostText = reviveMoneyButton?.Find("Face/Price/Text")?.Get<Text>();
    }

    void FindResults(GameObject hud)
    {
        endGameDistance = hud.Find("Results/Stage/Story/Distance")?.Get<Text>();
        offerBarList = hud.Find("MiddleBars/MissionList/Content");
    }
}
