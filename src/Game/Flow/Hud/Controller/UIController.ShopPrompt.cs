namespace Trovano;

/// <summary>The window that tells the player that he has too few coins.</summary>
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

    /// <summary>Closes the window. False if it isn't open. It must also work where there is no shop.</summary>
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
