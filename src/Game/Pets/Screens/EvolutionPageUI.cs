namespace Trovano;

/// <summary>A page of the pets.</summary>
public abstract class EvolutionPageUI : WindowScreen
{
    protected static EvolutionManager Pets => EvolutionManager.Instance;

    /// <summary>Calls for this page's pet only.</summary>
    protected void Hear(string news, Action<string> call) =>
        OstrixEventManager.Instance.Register(news, this, data => call(EventDataUtils.GetValue(data, "")));

    protected static void TellOfShop(string where)
    {
        Pets.ui.ShowBuyUI();
        Report.Event(ThinkingDataDiamondConstants.EVENT_DIAMOND, (ThinkingDataDiamondConstants.PK_BUY_PAGE, where));
    }
}
