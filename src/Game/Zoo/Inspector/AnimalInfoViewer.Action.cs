namespace Trovano;

// The large button: play, or first choose this animal for it.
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

    void RefreshActionButton() => SwitchActionButton(lastButtonType);

    public void SwitchActionButton(ActionButtonType buttonType)
    {
        lastButtonType = buttonType;
        if (ButtonOf(buttonType == ActionButtonType.Play ? PlayOrWait() : buttonType) is not { } chosen) return;
        foreach (var type in Enum.GetValues<ActionButtonType>())
            if (ButtonOf(type) is { } button) button.On = button == chosen;
    }

    /// <summary>Under the sea one has to catch one's breath between two rides, and in space they cost energy.</summary>
    public static ActionButtonType PlayOrWait()
    {
        if (npsManager.Instance.IsActive) return ActionButtonType.Play;
        var energy = EnergyManager.Instance;
        return ZooAirshipManager.Instance.lastAirshipLoaded switch
        {
            ZooAirshipType.SPACE when energy.Energy <= 0 => ActionButtonType.NoEnergy,
            ZooAirshipType.OCEAN when energy.OceanPlayCooldownTimeRemaining >= 1 && energy.OceanGameCharges <= 0 =>
                energy.GoldfishCharges > 0 ? ActionButtonType.OceanCooldownGoldfish
                : energy.OceanSkipPlayCooldownTimeRemaining <= 0 && OnlineParameter.IsVideoEnabled() ? ActionButtonType.OceanCooldownSkip
                : ActionButtonType.OceanCooldown,
            _ => ActionButtonType.Play,
        };
    }
}
