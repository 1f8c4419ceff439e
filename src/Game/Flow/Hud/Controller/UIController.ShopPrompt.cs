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
        Report.Event(GameDialogAnalyticConstants.LACK_GAMECOINS_GAMEDIALOG_SHOW);
        Report.LackOf(WillToPayEventConstants.LABEL_LACK_OF_COIN, SwrvePreloadValue.DISPLAY);
    }

    public void ShowNoMoneyPrompt() => GamePrefabsLoader.LoadUiPrefabs("shop_prompt_no_money");

    /// <summary>The prompt can be up while there is no shop at all, and has to go all the same.</summary>
    internal bool CloseShopPrompt()
    {
        if (!shopPrompt.Alive) return false;
        shopPrompt.Leave();
        shopPrompt = null;
        Report.Event(GameDialogAnalyticConstants.LACK_GAMECOINS_GAMEDIALOG_CANCEL);
        Report.LackOf(WillToPayEventConstants.LABEL_LACK_OF_COIN, WillToPayEventConstants.CLICK_CANCEL);
        return true;
    }
}
