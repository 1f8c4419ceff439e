namespace Trovano;

/// <summary>Leads to another airship. The one on screen is not offered.</summary>
public sealed class AirshipSwitchUI : Component
{
    public GameObject shipRegular = null!, shipSpace = null!, shipOcean = null!;

    /// <summary>Of a ship that is not built yet, the button gives way to a word about it.</summary>
    public GameObject spaceButton = null!, spaceDisableButton = null!, oceanButton = null!, oceanDisableButton = null!;

    public override void OnEnable()
    {
        var ships = ZooAirshipManager.Instance;
        shipRegular.On = ships.lastAirshipLoaded != ZooAirshipType.REGULAR;
        shipSpace.On = ships.lastAirshipLoaded != ZooAirshipType.SPACE;
        shipOcean.On = ships.lastAirshipLoaded != ZooAirshipType.OCEAN;
        spaceDisableButton.On = !(spaceButton.On = ships.IsAirshipUnlocked(ZooAirshipType.SPACE));
        oceanDisableButton.On = !(oceanButton.On = ships.IsAirshipUnlocked(ZooAirshipType.OCEAN));
    }

    public void SwapAirShipRegular() => Swap(ZooAirshipType.REGULAR);
    public void SwapAirShipSpace() => Swap(ZooAirshipType.SPACE);
    public void SwapAirShipOcean() => Swap(ZooAirshipType.OCEAN);

    void Swap(ZooAirshipType ship)
    {
        AudioGlobal.UISwitchZoo();
        Close();
        GM.Instance.TransitionZooToZoo(ship);
    }

    public void Close() => Object.Leave(() => Object.On = false);
}
