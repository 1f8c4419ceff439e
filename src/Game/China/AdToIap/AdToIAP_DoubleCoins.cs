namespace Trovano;

/// <summary>The coins of a ride come a second time for a film. In China one can buy an hour in which they do so by themselves.</summary>
public sealed class AdToIAP_DoubleCoins() : AdToIAP_Singleton<AdToIAP_DoubleCoins>("iap_double_coin", OnlineVideoType.double_coins), ITraveller
{
    const string Source = "DoubleCoin";
    const int FewestAnimals = 2;

    /// <summary>Seconds that are bought at once.</summary>
    public int doubleCoinsCD = SecondsIn.Hour;

    readonly OwnTime period = new("IapToDoubleCoin", "iIsDoubleTime");

    /// <summary>The ride that was last looked at has brought its coins twice.</summary>
    bool isDoubled;

    /// <summary>The coins that it brought by itself.</summary>
    int runCoins;

    static AdManager Rides => AdManager.Instance;

    public bool IsDoubleTime => period.SecondsLeft > 0;

    /// <summary>While the hour runs nobody is asked to watch anything.</summary>
    public override AdToIAP_Type AdToIAP_GetType() => IsDoubleTime ? AdToIAP_Type.IAP : base.AdToIAP_GetType();

    /// <summary>What the ride brought, and what becomes of it.</summary>
    public string Words => IsDoubleTime
        ? OstrixLocalization.Format("DOUBLE_COIN_TEXT_IAP", $"{runCoins:n0}", AdToIAP_Utils.secondToNomalTime(period.SecondsLeft))
        : OstrixLocalization.Format("DOUBLE_COIN_TEXT_NONE", $"{runCoins:n0}", "");

    void ITraveller.OnGameTransition() => isDoubled = false;
    void ITraveller.OnGameRetry() => isDoubled = false;

    /// <summary>The ride is over, and its missions are paid.</summary>
    public void PayRide()
    {
        if (isDoubled) return;
        runCoins = Rides.EachRunMoney;
        if (IsDoubleTime) PayAgain();
    }

    /// <summary>Among the results of the ride.</summary>
    public void ShowIAPOfferBar()
    {
        PayRide();
        if (AdToIAP_GetType() == AdToIAP_Type.Ad || runCoins < 1 || ZooManager.Instance.AnimalCountTotal_AlreadyGet() < FewestAnimals) return;
        MissionOfferBars.Instance.ProposeOfferBar(new() { type = OfferBarType.doubleCoins, priority = MissionOfferBars.Record, offerText = Words, Bar = DoubleCoinPanel.Build });
        if (!IsDoubleTime) Tell(ChinaAdToIapConstants.IAP_SHOW);
    }

    /// <summary>The hour begins whenever the store answers. If the player still looks at his results, it begins with them.</summary>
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
