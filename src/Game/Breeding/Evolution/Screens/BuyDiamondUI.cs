/*
 * Builds a panel with a picture, a text and one button, whose click calls GoToShop on the panel
 * that the template created.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>There are too few diamonds: where to get some.</summary>
public sealed class BuyDiamondUI : EvolutionPageUI
{
    [Template("Ostrix/Prefabs/UI/BuyDiamondUI")]
    static GameObject Build() => Panel<BuyDiamondUI>("petDiamonds", Hue.Violet, 560, 560, static ui =>
    [
        Kit.Panel("Rays", Look.Rays, Hue.Violet).At(Top, 0, -40, 300, 300), Kit.Icon("Diamond", "diamond", 180).At(Top, 0, -96),
        Kit.Text("Text", "", Theme.Head.At(27), wraps: true).Term("petDiamondsText").Wide(Bottom, 154, 110, 40, 40),
        Kit.Button("Shop", Hue.Green, "", icon: "shop", style: Theme.Big).Term("shop").Main().At(Bottom, 0, 34, 340, 104).OnClick(ui, static u => u.GoToShop()),
    ]);

    void GoToShop()
    {
        // Closes the pages first, so that the shop does not open while they are still up.
        CloseAll();
        UIController.Instance.ShowShop();
    }
}
