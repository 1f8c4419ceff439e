namespace Trovano;

/// <summary>Doubles the coins of a ride for a film. In China players can instead buy an hour in which all rides pay twice.</summary>
public sealed class AdToIAP_DoubleCoins() : AdToIAP_Singleton<AdToIAP_DoubleCoins>("iap_double_coin", OnlineVideoType.double_coins), ITraveller
{
    const string Source = "DoubleCoin";
    const int FewestAnimals = 2;

    /// <summary>How long a purchase lasts, in seconds.</summary>
    public int doubleCoinsCD = SecondsIn.Hour;

    readonly OwnTime period = new("IapToDoubleCoin", "iIsDoubleTime");

    /// <summary>True if the coins of the last ride were doubled already.</summary>
    bool isDoubled;

    /// <summary>The coins of the ride before they were doubled.</summary>
    int runCoins;

    static AdManager Rides => AdManager.Instance;

    public bool IsDoubleTime => period.SecondsLeft > 0;

    /// <summary>During the bought hour no film is offered.</summary>
    public override AdToIAP_Type AdToIAP_GetType() => IsDoubleTime ? AdToIAP_Type.IAP : base.AdToIAP_GetType();

    /// <summary>The text about the ride's coins, and how they are or can be doubled.</summary>
    public string Words => IsDoubleTime
        ? OstrixLocalization.Format("DOUBLE_COIN_TEXT_IAP", $"{runCoins:n0}", AdToIAP_Utils.secondToNomalTime(period.SecondsLeft))
        : OstrixLocalization.Format("DOUBLE_COIN_TEXT_NONE", $"{runCoins:n0}", "");

    void ITraveller.OnGameTransition() => isDoubled = false;
    void ITraveller.OnGameRetry() => isDoubled = false;

    /// <summary>Called when the ride has ended and its missions are paid. Doubles the coins during a bought hour.</summary>
    public void PayRide()
    {
        if (isDoubled) return;
        runCoins = Rides.EachRunMoney;
        if (IsDoubleTime) PayAgain();
    }

    /// <summary>Proposes the offer for the list below the ride's results.</summary>
    public void ShowIAPOfferBar()
    {
        PayRide();
        if (AdToIAP_GetType() == AdToIAP_Type.Ad || runCoins < 1 || ZooManager.Instance.AnimalCountTotal_AlreadyGet() < FewestAnimals) return;
        MissionOfferBars.Instance.ProposeOfferBar(new()
        {
            type = OfferBarType.doubleCoins, priority = MissionOfferBars.Record, offerText = Words, Bar = DoubleCoinPanel.Build
        });
        if (!IsDoubleTime) Tell(ChinaAdToIapConstants.IAP_SHOW);
    }

    /// <summary>Called when the store has confirmed the purchase. If the player still looks at his results, their coins are doubled too.</summary>
    public bool OnIapCallBack()
    {
        period.Begin(doubleCoinsCD + period.SecondsLeft);
        if (SceneSearch.First<DoubleCoinPanel>() is { Object.Shown: true }) PayAgain();
        Cloud.Provider.Storage.Save();
        Tell(ChinaAdToIapConstants.IAP_SUCCESS);
        return true;
    }

    void PayAgain()
    {
        if (isDoubled) return;
        isDoubled = true;
        Rides.EachRunMoney = 2 * runCoins;
        EconomyManager.Instance.EarnMoney(runCoins, Source, "");
    }
}
