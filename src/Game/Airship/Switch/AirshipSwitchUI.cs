/*
 * Lets the player move to another airship. Build lays out a card for each ship and fills the
 * fields on the way through Is(out ...). OnEnable then fits the cards to the state of the game: it
 * hides the current ship's card, and Offer chooses between button and closed text on the others
 * that can be locked. A press on a button ends in Swap, which closes the window and starts the
 * transition.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A window in which the player chooses another airship. The current one isn't listed.</summary>
public sealed class AirshipSwitchUI : WindowScreen
{
    public GameObject shipRegular = null!, shipSpace = null!, shipOcean = null!;

    /// <summary>For an airship that isn't unlocked yet, a text that says when it will be replaces the button.</summary>
    public GameObject spaceButton = null!, spaceDisableButton = null!, oceanButton = null!, oceanDisableButton = null!;

    [Template("Ostrix/Prefabs/UI/AirshipSwitchUI")]
    static GameObject Build() => Panel<AirshipSwitchUI>("switchShips", Hue.Blue, 640, 580, static ui =>
    [
        Kit.Column("Ships", 20).Fill(44, 90, 44, 40).With(
            Ship("ShipRegular", ShipMiniature.Balloon, "shipRegular",
                Go("Regular").OnClick(ui, static u => u.SwapAirShipRegular()).And<SpaceZooButtonFlash>()).Is(out ui.shipRegular),
            Ship("ShipSpace", ShipMiniature.Rocket, "shipSpace",
                Go("Space").OnClick(ui, static u => u.SwapAirShipSpace()).And<SpaceZooButtonFlash>(static f => f.isSpaceButton = true).Is(out ui.spaceButton),
                Closed("SpaceClosed").Is(out ui.spaceDisableButton)).Is(out ui.shipSpace),
            Ship("ShipOcean", ShipMiniature.Whale, "shipOcean",
                Go("Ocean").OnClick(ui, static u => u.SwapAirShipOcean()).Is(out ui.oceanButton),
                Closed("OceanClosed").Is(out ui.oceanDisableButton)).Is(out ui.shipOcean)),
    ]);

    /// <summary>
    /// The portrait is made at 384 pixels, about twice the 184 units of the icon that shows it.
    /// What is passed in ways lies on the card beside the picture, below the name.
    /// </summary>
    static GameObject Ship(string name, Func<GameObject> model, string term, params ReadOnlySpan<GameObject?> ways)
    {
        var picture = Kit.Icon("Ship", "airship", 184).At(Centre);
        picture.Get<Image>()!.Sprite = Portraits.Of(name, model, new(Yaw: 152, Pitch: 22, HeadOnly: false, Pixels: 384, Outline: 1, Room: 1.02f));
        return Kit.Panel(name, Look.Card).Sized(0, 200).With(
            Kit.Panel("Picture", Look.Picture).At(Left, 16, 0, 196, 168).With(picture),
            Kit.Text("Name", "", Theme.Head, Left).Term(term).At(TopLeft, 232, -26, 310, 44)).With(ways);
    }

    static GameObject Go(string name) => Kit.Button("Go" + name, Hue.Green, "").And<ButtonFlash>().Term("shipGo").At(BottomLeft, 230, 24, 240, 88);

    static GameObject Closed(string name) => Kit.Text(name, "", Theme.Small, TopLeft, wraps: true).At(BottomLeft, 232, 16, 300, 104);

    /// <summary>
    /// Works from the state at this moment, so a ship unlocked since the last time now gets its
    /// button. With the ocean ship loaded and space still locked, for example, the regular card has
    /// its button, the space card has its text and the ocean card is hidden.
    /// </summary>
    public override void OnEnable()
    {
        var ships = ZooAirshipManager.Instance;
        shipRegular.On = ships.lastAirshipLoaded != ZooAirshipType.REGULAR;
        shipSpace.On = ships.lastAirshipLoaded != ZooAirshipType.SPACE;
        shipOcean.On = ships.lastAirshipLoaded != ZooAirshipType.OCEAN;
        // The regular ship needs no such call, because it has no closed text and its button stays
        // on.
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

    /// <summary>
    /// Doesn't ask whether the ship is unlocked. In this window Offer sees to that by hiding the
    /// button, so any other caller has to check first.
    /// </summary>
    void Swap(ZooAirshipType ship)
    {
        AudioGlobal.UISwitchZoo();
        Close();
        GM.Instance.TransitionZooToZoo(ship);
    }
}
