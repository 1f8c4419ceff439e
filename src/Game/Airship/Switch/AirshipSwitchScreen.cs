/*
 * Builds the window for changing airships: a dialog with a card for each of three ships. Build
 * makes the buttons and the closed texts, keeps them in the AirshipSwitchUI on the dialog and
 * passes them to Ship, which lays them on the card. That component decides later what is visible.
 * The close button and the back key both call its Close.
 */
using static Engine.Anchor;

namespace Trovano;

static class AirshipSwitchScreen
{
    [Template("Ostrix/Prefabs/UI/AirshipSwitchUI")]
    static GameObject Build()
    {
        var screen = Kit.Dialog("AirshipSwitchUI", "", Hue.Blue, 640, 580).Term("switchShips");
        var ui = screen.Add<AirshipSwitchUI>();
        GameObject go = Go("Regular").OnClick(ui, static u => u.SwapAirShipRegular()).And<SpaceZooButtonFlash>();
        ui.shipRegular = Ship("ShipRegular", ShipMiniature.Balloon, "shipRegular", go);
        ui.spaceButton = Go("Space").OnClick(ui, static u => u.SwapAirShipSpace()).And<SpaceZooButtonFlash>(static f => f.isSpaceButton = true);
        ui.spaceDisableButton = Closed("SpaceClosed");
        ui.shipSpace = Ship("ShipSpace", ShipMiniature.Rocket, "shipSpace", ui.spaceButton, ui.spaceDisableButton);
        ui.oceanButton = Go("Ocean").OnClick(ui, static u => u.SwapAirShipOcean());
        ui.oceanDisableButton = Closed("OceanClosed");
        ui.shipOcean = Ship("ShipOcean", ShipMiniature.Whale, "shipOcean", ui.oceanButton, ui.oceanDisableButton);
        // The column has 580 - 90 - 40 = 450 units of height. Two cards of 200 with a gap of 20
        // take 420 and fit, but three would take 640, so the layout counts on AirshipSwitchUI
        // hiding the current ship's card.
        screen.Find("Panel")!.With(
            Kit.CloseButton().OnClick(ui, static u => u.Close()),
            Kit.Column("Ships", 20).Fill(44, 90, 44, 40).With(ui.shipRegular, ui.shipSpace, ui.shipOcean));
        return screen.And<UIBack>(b => b.hideUIEvent.Add(ui, static u => u.Close()));
    }

    static GameObject Ship(string name, Func<GameObject> model, string term, params ReadOnlySpan<GameObject?> ways)
    {
        var picture = Kit.Icon("Ship", "airship", 184).At(Centre);
        picture.Get<Image>()!.Sprite = Portraits.Of(name, model, new(Yaw: 152, Pitch: 22, HeadOnly: false, Pixels: 384, Outline: 1, Room: 1.02f));
        return Kit.Panel(name, Look.Card).Sized(0, 200).With(
            Kit.Panel("Picture", Look.Picture).At(Left, 16, 0, 196, 168).With(picture),
            Kit.Text("Name", "", Theme.Head, Left).Term(term).At(TopLeft, 232, -26, 310, 44)).With(ways);
    }

    static GameObject Go(string name) => Kit.Button("Go" + name, Hue.Green, "").And<ButtonFlash>().Term("shipGo").At(BottomLeft, 230, 24, 240, 88);

    /// <summary>
    /// Lies in the same corner of the card as the button, so only one of the two may be on at a
    /// time.
    /// </summary>
    static GameObject Closed(string name) => Kit.Text(name, "", Theme.Small, TopLeft, wraps: true).At(BottomLeft, 232, 16, 300, 104);
}
