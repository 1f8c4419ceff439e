/*
 * Opens a page of the shop on a touch and then reports the visit. The target decides which page
 * opens, and btType decides which entrance is named in the reports. Whoever adds the component
 * sets both. Each way in sends one event to the advertisers and two through ReportWayIn.
 */
using Names = Trovano.ThinkingDataIapConstants;

namespace Trovano;

/// <summary>A button that opens a page of the shop and reports which way the player came.</summary>
public sealed class UIOpenShop : Component
{
    /// <summary>
    /// The first value is what a button gets if btType is not set, as with the coin counter of the
    /// zoo.
    /// </summary>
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
        // Sales are ignored for each target but the sales page itself.
        UIController.Instance.ShowShopAtPage(target, ignoreSales: target != ShopUI.PageTarget.Sales);
        Report.Advertisers(ShopEventConstants.APPFLYER_CLICK_ENTER_SHOP);
        // Added to the labels of the home, building and main shop buttons only. The label for a
        // sale or a lack of coins or energy is the same on each airship.
        string ship = ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE ? "_SPACE" : "";
        switch (btType)
        {
            case ButtonType.HomeButton:
                // Only Coins counts as adding coins; with another target the home button is
                // reported as adding energy.
                ReportWayIn(target == ShopUI.PageTarget.Coins ? Names.MAIN_ADD_COIN : Names.MAIN_ADD_ENERGY, ShopEventConstants.LABEL_CLICK_MAIN + ship);
                break;
            case ButtonType.Sale:
                ReportWayIn(Names.SALES_BUTTON, ShopEventConstants.LABEL_CLICK_OTHER_SALE);
                break;
            case ButtonType.LackCoins:
                // This case sends one event more, for the confirmed dialog about missing coins.
                Report.Event(GameDialogAnalyticConstants.LACK_GAMECOINS_GAMEDIALOG_CONFIRM);
                ReportWayIn(Names.LACK_COINS_NOTIFICATION, ShopEventConstants.LABEL_CLICK_LACK_COIN);
                break;
            case ButtonType.LackEnergy:
                ReportWayIn(Names.LACK_ENERGY_NOTIFICATION, ShopEventConstants.LABEL_CLICK_LACK_ENERGY);
                break;
            case ButtonType.SpaceBuilding:
                ReportWayIn(Names.SHOP_MODEL_SPACE_SHIP, ShopEventConstants.LABEL_CLICK_BUILDING + ship);
                break;
            case ButtonType.RegularBuilding:
                ReportWayIn(Names.SHOP_MODEL_REGULAR_SHIP, ShopEventConstants.LABEL_CLICK_BUILDING + ship);
                break;
            case ButtonType.MainUIShopButton:
                ReportWayIn(Names.MAINSHOPBUTTON, ShopEventConstants.LABEL_CLICK_MAIN + ship);
                break;
        }
    }

    /// <summary>
    /// The entrance is the value of a fixed key in the first event. In the second the place is
    /// itself the key, with a count of 1.
    /// </summary>
    static void ReportWayIn(string entrance, string place)
    {
        Report.Event(Names.IAP_SHOP, (Names.ENTRANCE, entrance));
        Report.Event(ShopEventConstants.EVENT_SHOP_CLICK, (place, 1));
    }
}
