namespace Trovano;

public sealed partial class UIController
{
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
