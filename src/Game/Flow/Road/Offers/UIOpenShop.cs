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
        UIController.Instance.ShowShopAtPage(target, ignoreSales: target != ShopUI.PageTarget.Sales);
        Report.Advertisers(ShopEventConstants.APPFLYER_CLICK_ENTER_SHOP);
        string ship = ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE ? "_SPACE" : "";
        switch (btType)
        {
            case ButtonType.HomeButton:
                ReportWayIn(target == ShopUI.PageTarget.Coins ? "add_coins" : "add_energy", ShopEventConstants.LABEL_CLICK_MAIN + ship);
                break;
            case ButtonType.Sale:
                ReportWayIn("sales_button", ShopEventConstants.LABEL_CLICK_OTHER_SALE);
                break;
            case ButtonType.LackCoins:
                Report.Event(GameDialogAnalyticConstants.LACK_GAMECOINS_GAMEDIALOG_CONFIRM);
                ReportWayIn("lack_coins_notification", ShopEventConstants.LABEL_CLICK_LACK_COIN);
                break;
            case ButtonType.LackEnergy:
                ReportWayIn("lack_energy_notification", ShopEventConstants.LABEL_CLICK_LACK_ENERGY);
                break;
            case ButtonType.SpaceBuilding:
                ReportWayIn("shop_model_space_ship", ShopEventConstants.LABEL_CLICK_BUILDING + ship);
                break;
            case ButtonType.RegularBuilding:
                ReportWayIn("shop_model_regular_ship", ShopEventConstants.LABEL_CLICK_BUILDING + ship);
                break;
            case ButtonType.MainUIShopButton:
                ReportWayIn("shop_button", ShopEventConstants.LABEL_CLICK_MAIN + ship);
                break;
        }
    }

    static void ReportWayIn(string entrance, string place)
    {
        Report.Event(ThinkingDataIapConstants.IAP_SHOP, (ThinkingDataIapConstants.ENTRANCE, entrance));
        Report.Event(ShopEventConstants.EVENT_SHOP_CLICK, (place, 1));
    }
}
