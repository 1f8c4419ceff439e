namespace Trovano;

/// <summary>Opens and closes the shop.</summary>
public sealed partial class UIController
{
    /// <summary>Why the shop closes. After some reasons something is shown in the zoo.</summary>
    public enum eShopClosedReason
    {
        NONE, PURCHASE_TRADER, PURCHASE_ENERGY_BUNDLE, PURCHASE_ZOO_TOUR, PURCHASE_ZOO_ANIMAL, PURCHASE_ZOO_AREA, DECORATION_REWARD, PURCHASE_PACK,
    }

    public ShopUI? shopUI;

    /// <summary>Opens the page from which the player came into the shop.</summary>
    Action? wayBack;

    public void ShowShopAtPage(ShopUI.PageTarget target, bool ignoreSales)
    {
        if (!EnergyManager.IsNeeded && target is ShopUI.PageTarget.AnimalsEnergy or ShopUI.PageTarget.Energy) target = ShopUI.PageTarget.Animals;
        if (!shopUI.Alive) return;
        if (GM.Instance.gameState == GameState.Zoo
            && ZooAirshipManager.Instance.GetAirship()?.currentState is not (ZooAirshipState.INTERACTABLE or ZooAirshipState.MAPSCREEN)) return;
        shopUI.Object.On = true;
        shopUI.MoveToPage(target, ignoreSales);
        HideZooUI();
        BringToFront(shopUI.Object);
    }

    /// <summary>Opens the shop from a page that closes for it. The page opens again when the player leaves the shop.</summary>
    public void ShowShopFrom(Action page, ShopUI.PageTarget target)
    {
        ShowShopAtPage(target, ignoreSales: true);
        wayBack = page;
    }

    public void ShowShop() => ShowShopAtPage(ShopUI.PageTarget.Animals, false);
    public void ShowShopUnlockMap() => ShowShopAtPage(ShopUI.PageTarget.UnlockMap, true);

    public void MainMenuToShowShop()
    {
        ReportWayToShop(ShopEventConstants.LABEL_CLICK_MAIN, ShopEventConstants.LABEL_CLICK_MAIN, ThinkingDataIapConstants.MAIN_ADD_COIN);
        ShowShop();
    }

    public void SettingMenuToShowShop()
    {
        ReportWayToShop(ShopEventConstants.LABEL_CLICK_MENU, ShopEventConstants.LABEL_CLICK_MENU, ThinkingDataIapConstants.SETTINGS_MENU);
        ShowShop();
    }

    public void LackGameCoinsWarrningWindowToShop()
    {
        // Not CloseShopPrompt, which would report that the player has refused.
        shopPrompt.Live?.Leave();
        shopPrompt = null;
        const string confirmed = GameDialogAnalyticConstants.LACK_GAMECOINS_GAMEDIALOG_CONFIRM;
        Report.Event(confirmed);
        ReportWayToShop(ShopEventConstants.LABEL_CLICK_LACK_COIN, confirmed, ThinkingDataIapConstants.LACK_COINS_NOTIFICATION);
        Report.LackOf(WillToPayEventConstants.LABEL_LACK_OF_COIN, WillToPayEventConstants.CLICK_TO_SHOP);
        ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
    }

    static void ReportWayToShop(string label, string entrance, string iapEntrance)
    {
        Report.Event(ShopEventConstants.EVENT_SHOP_CLICK, (label, 1));
        Report.Event($"{ShopEventConstants.SWRVE_EVENT_IAP_BUY}.{ShopEventConstants.EVENT_SHOP_CLICK}", (SwrvePreloadKey.IAP_BUY_TO_SHOP_ENTRANCE, entrance));
        Report.Event(ThinkingDataIapConstants.IAP_SHOP, (ThinkingDataIapConstants.ENTRANCE, iapEntrance));
    }

    /// <summary>Called when the player closes the shop himself.</summary>
    public void LeaveShop()
    {
        var page = wayBack;
        HideShop();
        if (shopUI is { Object.On: false } && !ZooAirshipManager.Instance.IsWelcoming) page?.Invoke();
    }

    public void HideShop()
    {
        RechargeGiftManager.Instance.isRechargeToShopBuy = false;
        HideShop(eShopClosedReason.NONE);
    }

    public void HideShop(eShopClosedReason reason)
    {
        if (CloseShopPrompt() || shopUI.Live is not { Object.On: true } shop) return;
        if (reason != eShopClosedReason.NONE)
        {
            npsHideAreaSelection();
            npsHideProgression();
            LeaveTheMap();
        }
        shop.Object.On = false;
        VipManager.Instance.vipUserData.IsVipSwitchToShop = false;
        if (reason == eShopClosedReason.DECORATION_REWARD)
        {
            wayBack = null;
            return;
        }
        // At most one window opens when the shop closes, and none after a purchase: the player wants to see what he has bought.
        bool isFree = reason == eShopClosedReason.NONE && wayBack is null && !ZooAirshipManager.Instance.IsWelcoming;
        wayBack = null;
        if (!MapDiscountManager.Instance.StartDicount(mayOpen: isFree) && isFree) ShopManager.Instance.ShowFreeGift();
        ShowDefaultView();
    }

    public void UnlockAreaHideShop()
    {
        HideShop(eShopClosedReason.PURCHASE_ZOO_AREA);
        InvokeAnimation(animTriggerZooOpen);
    }

    static void BringToFront(GameObject screen) => screen.SiblingIndex = (screen.Parent?.ChildCount ?? 1) - 1;
}
