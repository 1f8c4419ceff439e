using static Trovano.UIController.OfferBarResponse;

namespace Trovano;

/// <summary>The way back into the saddle: bought, or stored earlier by a gift pack. Beside it coins pay once a day.</summary>
public sealed class AdToIAP_Revive() : AdToIAP_Singleton<AdToIAP_Revive>("iap_revive", OnlineVideoType.revive)
{
    readonly DailyCount _UseFreeReviveDay = new("_UseFreeReviveDay", isUniversal: true);

    /// <summary>Stored revives.</summary>
    public readonly CloudCurrencyInt ReviveResidualCount = new("_ReviveResidualCount");

    /// <summary>The offer that stands on the screen has a price, and coins count as the one time of this day.</summary>
    bool isShowIAPOfferBar;

    static UIController Hud => UIController.Instance;

    public bool HasReviveResidualCount() => ReviveResidualCount.Value > 0;

    /// <summary>Only in China there is a button for what is stored.</summary>
    public override AdToIAP_Type AdToIAP_GetType() => OstrixLocalization.IsChinaChannel() && HasReviveResidualCount() ? AdToIAP_Type.IAP : base.AdToIAP_GetType();

    /// <summary>Whoever owns the raven needs nothing else, and rivals in a race pay nothing either.</summary>
    public bool IsForSale => !PVPManager.IsRacing && !EconomyManager.Instance.IsPurchasedReviveBird() && AdToIAP_GetType() == AdToIAP_Type.IAP;

    /// <summary>In place of the film and the coins of the usual offer.</summary>
    public void ShowIAPOfferBar(int cost, bool ownsReviveBird, GameObject reviveAdButton, GameObject reviveMoneyButton)
    {
        isShowIAPOfferBar = !ownsReviveBird && IsForSale;
        MarkAsDaily(reviveMoneyButton, isShowIAPOfferBar);
        Hud.paidRevive.Live?.Object.On = isShowIAPOfferBar;
        if (!isShowIAPOfferBar) return;
        reviveAdButton.On = false;
        reviveMoneyButton.On = _UseFreeReviveDay.Value == 0 && EconomyManager.Instance.CurrentMoney >= cost;
        Hud.paidRevive.Live?.ShowIapPanel(ReviveResidualCount.Value);
        // Offers have always been counted by this name, and not as shown.
        Tell(ChinaAdToIapConstants.COIN_SUCCESS);
        if (reviveMoneyButton.On) Tell(ChinaAdToIapConstants.COIN_SHOW);
    }

    static void MarkAsDaily(GameObject coins, bool isDaily)
    {
        var flag = coins.Find("Daily") ?? (isDaily ? coins.Add(Kit.Flag("", Hue.Teal, "Daily").Term("reviveOnceADay").At(Anchor.TopLeft, 34, 14)) : null);
        flag?.On = isDaily;
    }

    /// <summary>The player has answered. What a film brings is counted, and coins are good for one revive a day.</summary>
    public void Answered(UIController.OfferBarResponse answer)
    {
        if (!isShowIAPOfferBar)
        {
            if (answer == ReviveAd) SetVideoCount();
            return;
        }
        if (answer != ReviveMoney) return;
        _UseFreeReviveDay.Value = 1;
        Cloud.Provider.Storage.Save();
        Tell(ChinaAdToIapConstants.COIN_SUCCESS);
    }

    public void OnUseChanceToRevie()
    {
        if (!Hud.IsAskingForRevive || !HasReviveResidualCount()) return;
        ReviveResidualCount.Value--;
        Cloud.Provider.Storage.Save();
        Hud.ReviveOfferBarResponse(RevivePaid);
    }

    /// <summary>If the store took so long that the ride is over, the revive is kept for another one.</summary>
    public bool OnIapCallBack()
    {
        if (Hud.IsAskingForRevive) Hud.ReviveOfferBarResponse(RevivePaid);
        else ReviveResidualCount.Value++;
        Tell(ChinaAdToIapConstants.IAP_SUCCESS);
        return true;
    }
}
