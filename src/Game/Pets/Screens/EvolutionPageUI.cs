namespace Trovano;

/// <summary>The base of all pages about pets.</summary>
public abstract class EvolutionPageUI : WindowScreen
{
    protected static EvolutionManager Pets => EvolutionManager.Instance;

    /// <summary>True for a player who has bought the game without adverts. He is not led to the shop.</summary>
    internal static bool IsWithoutAds => EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    /// <summary>Registers a callback for an event. It is called with the id of the pet that the event is about.</summary>
    protected void Hear(string news, Action<string> call) =>
        OstrixEventManager.Instance.Register(news, this, data => call(EventDataUtils.GetValue(data, "")));

    /// <summary>Makes a button grey if it can't be used.</summary>
    protected static void Allow(GameObject button, bool can, Hue hue) =>
        (button.Get<Button>()!.Interactable, button.Get<ButtonLook>()!.Hue) = (can, can ? hue : Hue.Grey);

    internal static void TellOfShop(string where)
    {
        Pets.ui.ShowBuyUI();
        Report.Event(ThinkingDataDiamondConstants.EVENT_DIAMOND, (ThinkingDataDiamondConstants.PK_BUY_PAGE, where));
    }
}
