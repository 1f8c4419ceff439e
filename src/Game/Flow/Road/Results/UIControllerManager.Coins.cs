namespace Trovano;

/// <summary>The coins of a run, and the offer to multiply them by watching a film.</summary>
public sealed partial class UIControllerManager
{
    const string Reason = "endRunGetDoubleCoins", PaidTimer = "runCoinsDoubled";
    const float FixedShare = 1.5f;
    const int ProposalPriority = 9;

    // What was offered last: the coins of the run several times, or a fixed amount.
    bool isFixedCoins;
    int fixedCoinCount, curCoinTimes;

    Text? currentResultGetCoinText, currentRunGetCoinText;

    static Text? RunCoinsAt(GameObject? place) => place is null ? null : GamePrefabsLoader.LoadUiPrefabs("currentGetCoinText", place)?.Get<Text>();

    [Template("Ostrix/Prefabs/UI/currentGetCoinText")]
    static GameObject RunCoinText() => Kit.Text("currentGetCoinText", "", Theme.Number.At(26).In(Hue.Gold.Top)).Fill();

    static AdManager Adverts => AdManager.Instance;

    public bool IsFixedCoins() => isFixedCoins;
    public bool IsTriggerMoreCoinTimes() => Adverts.advertLogicData.GetDefaultCoinTimes() < curCoinTimes;

    /// <summary>False if there are no films, or if something else is offered after this run.</summary>
    static bool MayPayForVideo => SpecialEventManager.Instance.EndRunDoubleCoinsAdBar() && !SpecialBossManager.Instance.IsActiveEndDoublePresent()
        && OnlineParameter.IsDoubleCoins() && Adverts.IsVideoAdReady() && AdToIAP_DoubleCoins.Existing?.AdToIAP_GetType() != AdToIAP_Type.IAP;

    /// <summary>Whether a film can multiply the coins of this run.</summary>
    public bool IsRunWorthMultiplying => MayPayForVideo && Adverts.advertLogicData.IsTriggerDoubleCoins();

    public OfferBarProposal? endRunDoubleCoinsAdBar()
    {
        if (!MayPayForVideo || MissionManager.Instance.GetActiveMissionController() is not { } missions) return null;
        isFixedCoins = !Adverts.advertLogicData.IsTriggerDoubleCoins();
        // How many times the usual gain the film adds, because the player has declined some films. Normally 0.
        int moreTimes = Adverts.MoreTimes(AdvertLogicType.double_coins);
        if (isFixedCoins) fixedCoinCount = (int)MathF.Round(MissionValue(missions) * FixedShare) * (1 + moreTimes);
        if (isFixedCoins && fixedCoinCount < 1) return null;
        curCoinTimes = Adverts.advertLogicData.GetCoinTimes();
        Hud.IsDisplayIapOrVedioAd = true;

        int coins = Adverts.EachRunMoney;
        string gain = isFixedCoins ? $"{fixedCoinCount:N0}" : $"{curCoinTimes}";
        if (moreTimes > 0) gain = Adverts.GetColorText(AdvertLogicType.double_coins, gain);
        return new()
        {
            priority = ProposalPriority,
            type = OfferBarType.doubleCoins,
            buttonIcon = Hud.watchAdIcon,
            offerText = isFixedCoins ? Texts.Format("endRunFixedCoins", gain) : Texts.Format("endRunDoubleCoins", coins, gain),
        };
    }

    /// <summary>What the easiest mission of the airship pays now, in coins.</summary>
    public int EasyMissionValue => MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR) is { } missions ? MissionValue(missions) : 0;

    static int MissionValue(MissionControllerBase missions)
    {
        float value = MissionManager.Instance.GetRawMissionValue(missions.difficultyMin)
            * UpgradeManager.Companion(UpgradeKeys.babyMissionValueMultiplier)
            * UpgradeManager.Global(UpgradeKeys.babyGlobalMissionValueMultiplier);
        return ZooManager.Instance.GetNiceRoundedNumber((int)value);
    }

    /// <summary>The sign on the film's button. A fixed amount is told in full beside it, so nothing may multiply it.</summary>
    internal string CoinSign => isFixedCoins ? "+" : $"x{curCoinTimes}";

    /// <summary>The coins that the film brings. Those of the run itself are already paid.</summary>
    internal int EndRunIncome => isFixedCoins ? fixedCoinCount : Adverts.EachRunMoney * (curCoinTimes - 1);

    /// <summary>Called when the film was watched.</summary>
    public void EndRunDoubleCoinsCallBack(UIMissionViewOfferPage offerPage)
    {
        int coins = Adverts.EachRunMoney, income = EndRunIncome;
        offerPage.actionButton.Live?.Object.On = false;
        offerPage.normalText.Live?.Value = Texts.Format("endRunGetDoubleCoins", income + coins);
        PayForVideo(income);
        UpdateCurrentGetCoinText(income + coins);
        if (coins > 0) ReportDoubled(coins);
        Adverts.EachRunMoney = curCoinTimes = 0;
    }

    internal static void PayForVideo(int income)
    {
        EconomyManager.Instance.EarnMoney(income, Reason, Reason);
        StartScreenManager.Instance.TotalFreeCoin.Value += income;
        EventTimer.Instance.StartEventTimer(PaidTimer);
    }

    static void ReportDoubled(int coins)
    {
        const int step = 25, most = 5000;
        string value = coins < most ? $"{(coins + step - 1) / step * step}" : $"over {most}";
        Report.Event(GameCoinRewardAnalyticConstants.INCOME_DOUBLE_COIN, (SwrvePreloadValue.DEFAULT_LABEL, value));
    }

    public void UpdateCurrentGetCoinText(int value)
    {
        string words = value < 1 ? "" : $"(+{value:N0})";
        currentResultGetCoinText.Live?.Value = words;
        currentRunGetCoinText.Live?.Value = words;
    }
}
