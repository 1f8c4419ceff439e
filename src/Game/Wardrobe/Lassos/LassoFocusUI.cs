using static Engine.Anchor;

namespace Trovano;

/// <summary>Darkens the wardrobe but for the rider and one button.</summary>
public sealed class LassoFocusUI : Component
{
    const float DrawerHeight = CharacterEquipmentSettingUI.DrawerHeight + 34;

    internal static GameObject Build(LassoSelectionScreenUI tab)
    {
        var take = SelectionButtonUI.Face("Get", Hue.Green, "lassoFree", "gift").OnClick(tab, static t => t.GetFreeLassoOnlick());
        take.On = true;
        return Kit.Box("lassoFocus").Fill().Hidden().And<LassoFocusUI>().With(
            Kit.TouchArea("Wall").Everywhere(),
            Kit.Panel("Shade", Look.Plain).Tinted(Theme.Ink.WithAlpha(0.72f)).Wide(Bottom, -200, DrawerHeight + 200, -1000, -1000),
            Kit.Panel("Tip", Look.Bubble).At(Bottom, 0, 170, 600, 130).With(
                Kit.Text("Text", "", Theme.Head.At(31), wraps: true).BestFit().Term("tutText" + TutorialTextBox.TutorialKeys.OpenLassoGet).Fill(26, 12, 26, 12)),
            take);
    }
}
