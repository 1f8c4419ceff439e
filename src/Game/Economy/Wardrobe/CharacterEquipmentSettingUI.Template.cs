/*
 * Builds the wardrobe as one hidden tree: the sheets of the three tabs, the strip that switches
 * between them, the drawer behind them and the area for turning the rider. The component is added
 * to the root first, so that the tabs, the back handler and the close button can be tied to it.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class CharacterEquipmentSettingUI
{
    /// <summary>Below the rider, from the lower edge up: a button, what there is to say, the row to choose from, the tabs.</summary>
    internal const float DrawerHeight = 440;

    const float TabsWide = 684, TabsHigh = 68;

    internal static GameObject Build()
    {
        var root = Kit.Box("Wardrobe").Fill().Hidden();
        var wardrobe = root.Add<CharacterEquipmentSettingUI>();
        var sheets = Kit.Box("SwitchUIRoot").Fill().With(LassoSelectionScreenUI.Build(), HatSelectionScreen.Build(), PlayerCustomisationScreen.Build());
        // Only the strip's height is halved: 440 - 34 = 406 above the lower edge.
        var tabs = Kit.Box("SelectPanel").At(Bottom, 0, DrawerHeight - TabsHigh / 2, TabsWide, TabsHigh);
        wardrobe.tabs = LassoSelectUI.Build(tabs, sheets);
        // The search has to include hidden objects, or a sheet that starts hidden would not be
        // found.
        var lassos = sheets.GetInChildren<LassoSelectionScreenUI>(hidden: true)!;
        root.Add<UIBack>(b => b.hideUIEvent.Add(wardrobe, static w => w.Hide()));
        return root.With(
            Kit.TouchArea("Turn").Fill(-1000, -1000, -1000, -1000).And<TurnsTheRider>(),
            Purse.Row(Purse.Coins), Kit.RoundButton("Close", Hue.Red, "close", 68).At(TopRight, -16, -14).OnClick(wardrobe, static w => w.Hide()),
            Pages.Drawer(DrawerHeight), sheets, tabs, LassoFocusUI.Build(lassos).Is(out lassos.focus));
    }
}
