namespace Trovano;

/// <summary>A payment failed because there are not enough coins.</summary>
public sealed partial class UIController
{
    GameObject? shopPrompt;

    public void ShowShopPrompt()
    {
        AudioGlobal.UIClickDisabled();
        if (shopPrompt.Alive) return;
        shopPrompt = GamePrefabsLoader.LoadUiPrefabs("shop_prompt");
        PostDialogEvent(GameDialogAnalyticConstants.LACK_GAMECOINS_GAMEDIALOG_SHOW);
        ReportLackOfCoins(SwrvePreloadValue.DISPLAY);
    }

    public void ShowNoMoneyPrompt() => GamePrefabsLoader.LoadUiPrefabs("shop_prompt_no_money");

    /// <summary>The prompt can be up while there is no shop at all, and has to go all the same.</summary>
    internal bool CloseShopPrompt()
    {
        if (!shopPrompt.Alive) return false;
        shopPrompt.Leave();
        shopPrompt = null;
        PostDialogEvent(GameDialogAnalyticConstants.LACK_GAMECOINS_GAMEDIALOG_CANCEL);
        ReportLackOfCoins(WillToPayEventConstants.CLICK_CANCEL);
        return true;
    }

    static void PostDialogEvent(string what) => OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_GAMEDIALOG_ANALYTIC, new OstrixAny<string>(what));

    static void ReportLackOfCoins(string result) =>
        CustomAnalytic.CustomEvent(WillToPayEventConstants.SWRVE_EVENT_LACK_OF_CURRENCY, new Dictionary<string, string>
        {
            [SwrvePreloadKey.LACK_OF_CURRENCY_NAME] = WillToPayEventConstants.LABEL_LACK_OF_COIN,
            [SwrvePreloadKey.LACK_OF_CURRENCY_RESUILT] = result,
        });
}
