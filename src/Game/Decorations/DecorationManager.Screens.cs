namespace Trovano;

// The screens, which are made when they are first needed.
public sealed partial class DecorationManager
{
    DecorationShipInfoUI? shipInfo;

    public GameWindow decorationNoTokenUI { get; } = new("Events/Anniversary2021/UI/DecorationNoToken_Anniversary2021");

    public GameObject? decorationItem => field ??= GamePrefabsLoader.UiTemplate("Events/UI/DecorationItem");
    public GameObject? decorationInfoItemUI => field ??= GamePrefabsLoader.UiTemplate("Events/UI/DecorationShipInfoItem");

    public DecorationShipInfoUI? decorationShipInfoUI => shipInfo.Live ??
        (shipInfo = GamePrefabsLoader.LoadUiPrefabs("Events/UI/DecorationShipInfo", UIController.Instance.uiAnim?.Object.Find("Zoo"))?.Get<DecorationShipInfoUI>());

    public void HideShipInfo() => shipInfo.Live?.Hide();

    /// <summary>Another screen was open before the panel and has closed; the panel is still there, and has the place of the bars.</summary>
    public void KeepTheBarsAway()
    {
        if (shipInfo.Live is { Object.On: true }) DecorationShipInfoUI.ShowBars(false);
    }
}
