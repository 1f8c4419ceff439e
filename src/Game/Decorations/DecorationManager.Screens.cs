namespace Trovano;

// The screens of the decorations. They are made when they are first needed.
public sealed partial class DecorationManager
{
    DecorationShipInfoUI? shipInfo;

    public GameWindow decorationNoTokenUI { get; } = new("Events/Anniversary2021/UI/DecorationNoToken_Anniversary2021");

    public GameObject? decorationItem => field ??= GamePrefabsLoader.UiTemplate("Events/UI/DecorationItem");
    public GameObject? decorationInfoItemUI => field ??= GamePrefabsLoader.UiTemplate("Events/UI/DecorationShipInfoItem");

    public DecorationShipInfoUI? decorationShipInfoUI => shipInfo.Live ??
        (shipInfo = GamePrefabsLoader.LoadUiPrefabs("Events/UI/DecorationShipInfo", UIController.Instance.uiAnim?.Object.Find("Zoo"))
            ?.Get<DecorationShipInfoUI>());

    /// <summary>Whether the player chooses what stands at the bow or the stern.</summary>
    public bool IsDressingTheShip => shipInfo.Live is { Object.On: true };

    public void HideShipInfo() => shipInfo.Live?.Hide();

    /// <summary>Hides the bars again if this panel is still open: another screen has closed and has shown them, but the panel needs their place.</summary>
    public void KeepTheBarsAway()
    {
        if (IsDressingTheShip) DecorationShipInfoUI.ShowBars(false);
    }
}
