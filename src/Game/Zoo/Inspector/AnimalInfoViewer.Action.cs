namespace Trovano;

// The large button at the bottom of the panel: it starts a ride, or first chooses the selected animal for it.
public sealed partial class AnimalInfoViewer
{
    public GameObject? actionButtonPlay, actionButtonRide, actionButtonCompanion, actionButtonNoEnergy, actionButtonOceanCooldown,
        actionButtonOceanCooldownSkip, actionButtonOceanCooldownGoldfish, actionButtonExchange, actionButtonReplace, actionButtonEquiped;

    /// <summary>The buttons that build a pen or raise it.</summary>
    internal GameObject[] prices = [];

    /// <summary>
    /// Keeps the place of these buttons free in a pen that sells nothing. Otherwise whoever goes on from pen to pen and raises them would
    /// press the button that starts a ride.
    /// </summary>
    internal GameObject? nothingToBuy;
    string shownOrnament = "";

    ActionButtonType lastButtonType;

    GameObject? ButtonOf(ActionButtonType type) => type switch
    {
        ActionButtonType.Play => actionButtonPlay,
        ActionButtonType.Ride => actionButtonRide,
        ActionButtonType.Companion => actionButtonCompanion,
        ActionButtonType.NoEnergy => actionButtonNoEnergy,
        ActionButtonType.OceanCooldown => actionButtonOceanCooldown,
        ActionButtonType.OceanCooldownSkip => actionButtonOceanCooldownSkip,
        ActionButtonType.OceanCooldownGoldfish => actionButtonOceanCooldownGoldfish,
        ActionButtonType.Exchange => actionButtonExchange,
        ActionButtonType.Replace => actionButtonReplace,
        ActionButtonType.Equiped => actionButtonEquiped,
        _ => null,
    };

    internal IEnumerable<GameObject> ActionButtons => Enum.GetValues<ActionButtonType>().Select(ButtonOf).OfType<GameObject>();

    public override void OnAfterUpdate()
    {
        if (nothingToBuy is null) return;
        string? ornament = lastViewShown switch
        {
            // The player has no animal of this species yet.
            InfoViewType.Enclosure when Airship?.selectedEnclosure is { } pen && ZooManager.Instance.Tamed(pen.genus) == 0 => "paw",
            InfoViewType.Enclosure or InfoViewType.Park => "star",
            InfoViewType.SpecialEnclosure => "crown",
            InfoViewType.BreedingEnclosure => "heart",
            _ => null,
        };
        nothingToBuy.On = Airship is ZooAirshipRegular && ornament is not null && !Array.Exists(prices, static button => button.On);
        if (!nothingToBuy.On || ornament is null || shownOrnament == ornament) return;
        shownOrnament = ornament;
        foreach (var sign in nothingToBuy.Children) sign.Get<Image>()!.Sprite = ornament;
    }

    void RefreshActionButton() => SwitchActionButton(lastButtonType);

    public void SwitchActionButton(ActionButtonType buttonType)
    {
        lastButtonType = buttonType;
        if (ButtonOf(buttonType == ActionButtonType.Play ? EnergyManager.Instance.PlayOrWait() : buttonType) is not { } chosen) return;
        foreach (var button in ActionButtons) button.On = button == chosen;
    }
}
