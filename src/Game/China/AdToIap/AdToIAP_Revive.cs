using static Trovano.UIController.OfferBarResponse;

namespace Trovano;

/// <summary>Saves the rider after a fall: bought, or stored earlier from a gift pack. Once a day the player can also pay with coins.</summary>
public sealed class AdToIAP_Revive() : AdToIAP_Singleton<AdToIAP_Revive>("iap_revive", OnlineVideoType.revive)
{
    readonly DailyCount _UseFreeReviveDay = new("_UseFreeReviveDay", isUniversal: true);

    /// <summary>How many revives are stored.</summary>
    public readonly CloudCurrencyInt ReviveResidualCount = new("_ReviveResidualCount");

    /// <summary>True if the current offer has a price in money. A revive for coins then counts as the one of this day.</summary>
    bool isShowIAPOfferBar;

    static UIController Hud => UIController.Instance;

    public bool HasReviveResidualCount() => ReviveResidualCount.Value > 0;

    /// <summary>Stored revives can be used only in China, where there is a button for them.</summary>
    public override AdToIAP_Type AdToIAP_GetType() =>
        OstrixLocalization.IsChinaChannel() && HasReviveResidualCount() ? AdToIAP_Type.IAP : base.AdToIAP_GetType();

    /// <summary>False in a race. The raven saves its owners anyway, so they are offered only what they have stored.</summary>
    public bool IsOffered => !PVPManager.IsRacing && (HasReviveResidualCount() || !EconomyManager.Instance.IsPurchasedReviveBird())
        && AdToIAP_GetType() == AdToIAP_Type.IAP;

    /// <summary>Whether the player can use a stored revive in this ride.</summary>
    public bool CanUseStored => IsOffered && HasReviveResidualCount();

    /// <summary>Shows the offer in place of the usual one with a film and coins.</summary>
    public void ShowIAPOfferBar(int cost, bool ownsReviveBird, GameObject reviveAdButton, GameObject reviveMoneyButton)
    {
        isShowIAPOfferBar = !ownsReviveBird && IsOffered;
        MarkAsDaily(reviveMoneyButton, isShowIAPOfferBar);
        Hud.paidRevive.Live?.Object.On = isShowIAPOfferBar;
        if (!isShowIAPOfferBar) return;
        reviveAdButton.On = false;
        reviveMoneyButton.On = _UseFreeReviveDay.Value == 0 && EconomyManager.Instance.CurrentMoney >= cost;
        Hud.paidRevive.Live?.ShowIapPanel(ReviveResidualCount.Value);
        // Reports have always counted the offer under this name too, and not only the success.
        Tell(ChinaAdToIapConstants.COIN_SUCCESS);
        if (reviveMoneyButton.On) Tell(ChinaAdToIapConstants.COIN_SHOW);
    }

    static void MarkAsDaily(GameObject coins, bool isDaily)
    {
        var flag = coins.Find("Daily") ?? (isDaily ? coins.Add(Kit.Flag("", Hue.Teal, "Daily").Term("reviveOnceADay").At(Anchor.TopLeft, 34, 14)) : null);
        flag?.On = isDaily;
    }

    /// <summary>Called with the player's answer. Counts films, and marks the day's revive for coins as used.</summary>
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

    /// <summary>If the ride is over by the time the store answers, the revive is stored for another one.</summary>
    public bool OnIapCallBack()
    {
        if (Hud.IsAskingForRevive) Hud.ReviveOfferBarResponse(RevivePaid);
        else ReviveResidualCount.Value++;
        Tell(ChinaAdToIapConstants.IAP_SUCCESS);
        return true;
    }
}
