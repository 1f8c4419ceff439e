namespace Trovano;

/// <summary>A page of the pets.</summary>
public abstract class EvolutionPageUI : WindowScreen
{
    protected static EvolutionManager Pets => EvolutionManager.Instance;

    /// <summary>Who bought the game free of adverts is not sent to the shop.</summary>
    internal static bool IsWithoutAds => EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    /// <summary>Calls for this page's pet only.</summary>
    protected void Hear(string news, Action<string> call) =>
        OstrixEventManager.Instance.Register(news, this, data => call(EventDataUtils.GetValue(data, "")));

    /// <summary>What cannot be done is grey.</summary>
    protected static void Allow(GameObject button, bool can, Hue hue) => (button.Get<Button>()!.Interactable, button.Get<ButtonLook>()!.Hue) = (can, can ? hue : Hue.Grey);

    internal static void TellOfShop(string where)
    {
        Pets.ui.ShowBuyUI();
        Report.Event(ThinkingDataDiamondConstants.EVENT_DIAMOND, (ThinkingDataDiamondConstants.PK_BUY_PAGE, where));
    }
}
