/*
 * Build makes a hidden overlay for one tab of the wardrobe: a touch area over everything, then the
 * shade, a bubble with the tutorial text, and last the button that calls the tab's
 * GetFreeLassoOnlick. OnUpdate fits the shade to the window again and again, as its width may
 * change while the overlay is open.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Darkens the wardrobe except for the rider and one button.</summary>
public sealed class LassoFocusUI : Component
{
    const float DrawerHeight = CharacterEquipmentSettingUI.DrawerHeight + 34, BelowTheCanvas = 200, RoundCorners = 40;

    Panel shade = null!;

    internal static GameObject Build(LassoSelectionScreenUI tab)
    {
        var take = SelectionButtonUI.Face("Get", Hue.Green, "lassoFree", "gift").OnClick(tab, static t => t.GetFreeLassoOnlick());
        take.On = true;
        var focus = Kit.Box("lassoFocus").Fill().Hidden();
        var screen = focus.Add<LassoFocusUI>();
        return focus.With(
            Kit.TouchArea("Wall").Everywhere(),
            Kit.Panel("Shade", Look.Plain).Tinted(Theme.Ink.WithAlpha(0.72f)).Outermost().Is(out screen.shade),
            Kit.Panel("Tip", Look.Bubble).At(Bottom, 0, 170, 600, 130).With(
                Kit.Text("Text", "", Theme.Head.At(31), wraps: true).BestFit()
                    .Term("tutText" + TutorialTextBox.TutorialKeys.OpenLassoGet).Fill(26, 12, 26, 12)),
            take);
    }

    public override void OnEnable() => OnUpdate();

    /// <summary>In a wide window the drawer has round corners.</summary>
    public override void OnUpdate()
    {
        bool isSheet = Canvas.Of(Object) is { IsWide: true };
        // In a narrow window the shade starts 200 below the bottom edge and is 200 taller, so its
        // top stays at DrawerHeight in both cases.
        float below = isSheet ? 0 : BelowTheCanvas;
        shade.Radius = isSheet ? RoundCorners : 0;
        shade.Object.Wide(Bottom, -below, DrawerHeight + below);
    }
}
