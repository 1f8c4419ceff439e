/*
 * Builds a window with a picture, an explanation and two ways out: changing the ship or buying
 * energy. Each button calls its UIResponse method on the panel, which asks the UIController for
 * the next screen and then closes this one.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Tells the player that the ship among the stars has no energy, how to get some, and what he can do meanwhile.</summary>
public sealed class ZooAirshipSpaceUI_NoEnergyPanel : WindowScreen
{
    /// <summary>
    /// The handlers are static and get the panel as an argument, so they capture nothing.
    /// </summary>
    [Template("Ostrix/Prefabs/UI/ZooAirshipSpaceUI_NoEnergyPanel")]
    static GameObject Build() => Panel<ZooAirshipSpaceUI_NoEnergyPanel>("playNoEnergy", Hue.Violet, 600, 560, static panel =>
    [
        Kit.Picture("Picture", "energyBox", 170, Hue.Violet).At(Top, 0, -78, 220, 190),
        Kit.Text("Words", "", Theme.Body.At(28), wraps: true).Term("noEnergyForSpace").Wide(Top, -286, 110, 40, 40),
        Kit.Row("Ways", 18, Centre).At(Bottom, 0, 40, 520, 100).With(
            Kit.Button("SwitchZoo", Hue.Blue, "", icon: "airship").Term("switchShips").OnClick(panel, static p => p.UIResponse_SwitchZoo()),
            Kit.Button("EnergyShop", Hue.Green, "", icon: "shop").Term("shop").And<UIVisibleWithShop>().OnClick(panel, static p => p.UIResponse_EnergyShop())),
    ]);

    public void UIResponse_EnergyShop()
    {
        // The shop is asked for first, and the panel closes whether or not it appeared.
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Energy, false);
        Close();
    }

    public void UIResponse_SwitchZoo()
    {
        UIController.Instance.UIResponse_SwapZoo();
        Close();
    }
}
