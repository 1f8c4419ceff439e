using static Engine.Anchor;

namespace Trovano;

static class AirshipSwitchScreen
{
    [Template("Ostrix/Prefabs/UI/AirshipSwitchUI")]
    static GameObject Build()
    {
        var screen = Kit.Dialog("AirshipSwitchUI", "", Hue.Blue, 640, 560).Term("switchShips");
        var ui = screen.Add<AirshipSwitchUI>();
        GameObject go = Go("Regular").OnClick(ui, static u => u.SwapAirShipRegular());
        ui.shipRegular = Ship("ShipRegular", "airship", "shipRegular", go);
        ui.spaceButton = Go("Space").OnClick(ui, static u => u.SwapAirShipSpace());
        ui.spaceDisableButton = Closed("SpaceClosed");
        ui.shipSpace = Ship("ShipSpace", "space", "shipSpace", ui.spaceButton, ui.spaceDisableButton);
        ui.oceanButton = Go("Ocean").OnClick(ui, static u => u.SwapAirShipOcean());
        ui.oceanDisableButton = Closed("OceanClosed");
        ui.shipOcean = Ship("ShipOcean", "submarine", "shipOcean", ui.oceanButton, ui.oceanDisableButton);
        screen.Find("Panel")!.With(
            Kit.CloseButton().OnClick(ui, static u => u.Close()),
            Kit.Column("Ships", 20).Fill(44, 90, 44, 40).With(ui.shipRegular, ui.shipSpace, ui.shipOcean));
        return screen.And<UIBack>(b => b.hideUIEvent.Add(ui, static u => u.Close()));
    }

    static GameObject Ship(string name, string icon, string term, params ReadOnlySpan<GameObject?> ways) =>
        Kit.Panel(name, Look.Card).Sized(0, 190).With(
            Kit.Icon("Icon", icon, 136).At(Left, 24, 0),
            Kit.Text("Name", "", Theme.Head, Left).Term(term).At(TopLeft, 186, -28, 340, 44)).With(ways);

    static GameObject Go(string name) => Kit.Button("Go" + name, Hue.Green, "").Term("shipGo").At(BottomLeft, 184, 24, 210, 84);

    static GameObject Closed(string name) => Kit.Text(name, "", Theme.Small, TopLeft, wraps: true).At(BottomLeft, 186, 20, 340, 84);
}
