namespace Trovano;

/// <summary>Leads to another airship. The one on screen is not offered.</summary>
public sealed class AirshipSwitchUI : Component
{
    public GameObject shipRegular = null!, shipSpace = null!, shipOcean = null!;

    /// <summary>Of a ship that is out of reach, the button gives way to a word about when it opens.</summary>
    public GameObject spaceButton = null!, spaceDisableButton = null!, oceanButton = null!, oceanDisableButton = null!;

    public override void OnEnable()
    {
        var ships = ZooAirshipManager.Instance;
        shipRegular.On = ships.lastAirshipLoaded != ZooAirshipType.REGULAR;
        shipSpace.On = ships.lastAirshipLoaded != ZooAirshipType.SPACE;
        shipOcean.On = ships.lastAirshipLoaded != ZooAirshipType.OCEAN;
        Offer(ZooAirshipType.SPACE, Area.jurassic, spaceButton, spaceDisableButton);
        Offer(ZooAirshipType.OCEAN, Area.ocean, oceanButton, oceanDisableButton);
    }

    static void Offer(ZooAirshipType ship, Area firstWorld, GameObject go, GameObject closed)
    {
        bool open = ZooAirshipManager.Instance.IsAirshipUnlocked(ship);
        (go.On, closed.On) = (open, !open);
        closed.Get<Text>()!.Value = Texts.Format("shipClosed", WorldManager.Instance.DescribePrerequisite(firstWorld));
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
