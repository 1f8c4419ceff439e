namespace Trovano;

/// <summary>A button that leads to one page of the shop, and tells the makers of the game which way the player took.</summary>
public sealed class UIOpenShop : Component
{
    public enum ButtonType { HomeButton, Sale, LackCoins, LackEnergy, SpaceBuilding, RegularBuilding, MainUIShopButton }

    public ShopUI.PageTarget target;
    public ButtonType btType;

    public void HideUI()
    {
        Object.On = false;
        Object.Destroy();
    }

    public void UIResponse_OpenShopToPage()
    {
        UIController.Instance.ShowShopAtPage(target, false);
        CustomAnalytic.CustomEventUA(ShopEventConstants.APPFLYER_CLICK_ENTER_SHOP, CustomAnalyticInformation.defaultEventLable, "1");
        string ship = ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE ? "_SPACE" : "";
        switch (btType)
        {
            case ButtonType.HomeButton:
                Report(target == ShopUI.PageTarget.Coins ? "add_coins" : "add_energy", ShopEventConstants.LABEL_CLICK_MAIN + ship);
                break;
            case ButtonType.Sale:
                Report("sales_button", ShopEventConstants.LABEL_CLICK_OTHER_SALE);
                break;
            case ButtonType.LackCoins:
                OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_GAMEDIALOG_ANALYTIC, new OstrixAny<string>(GameDialogAnalyticConstants.LACK_GAMECOINS_GAMEDIALOG_CONFIRM));
                Report("lack_coins_notification", ShopEventConstants.LABEL_CLICK_LACK_COIN);
                break;
            case ButtonType.LackEnergy:
                Report("lack_energy_notification", ShopEventConstants.LABEL_CLICK_LACK_ENERGY);
                break;
            case ButtonType.SpaceBuilding:
                Report("shop_model_space_ship", ShopEventConstants.LABEL_CLICK_BUILDING + ship);
                break;
            case ButtonType.RegularBuilding:
                Report("shop_model_regular_ship", ShopEventConstants.LABEL_CLICK_BUILDING + ship);
                break;
            case ButtonType.MainUIShopButton:
                Report("shop_button", ShopEventConstants.LABEL_CLICK_MAIN + ship);
                break;
        }
    }

    static void Report(string entrance, string place)
    {
        CustomAnalytic.CustomEvent(ThinkingDataIapConstants.IAP_SHOP, ThinkingDataIapConstants.ENTRANCE, entrance);
        CustomAnalytic.CustomEvent(ShopEventConstants.EVENT_SHOP_CLICK, place, "1");
    }
}
