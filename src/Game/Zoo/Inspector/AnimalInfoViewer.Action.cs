namespace Trovano;

// The large button at the bottom of the panel: it starts a ride, or first chooses the selected animal for it.
public sealed partial class AnimalInfoViewer
{
    public GameObject? actionButtonPlay, actionButtonRide, actionButtonCompanion, actionButtonNoEnergy, actionButtonOceanCooldown,
        actionButtonOceanCooldownSkip, actionButtonOceanCooldownGoldfish, actionButtonExchange, actionButtonReplace, actionButtonEquiped;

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

    void RefreshActionButton() => SwitchActionButton(lastButtonType);

    public void SwitchActionButton(ActionButtonType buttonType)
    {
        lastButtonType = buttonType;
        if (ButtonOf(buttonType == ActionButtonType.Play ? EnergyManager.Instance.PlayOrWait() : buttonType) is not { } chosen) return;
        foreach (var button in ActionButtons) button.On = button == chosen;
    }
}
