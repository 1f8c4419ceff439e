/*
 * Builds the hidden widget tree of the ship's decoration list and wires it to its component. Build
 * adds the component to the root first, because Is(out ...) stores the child widgets in its fields
 * and the click handlers get it as their argument. The token panel and the four action buttons
 * start hidden; RefreshView and UpdateButtonState later switch them on as the state demands.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class DecorationShipInfoUI
{
    /// <summary>
    /// ArrowsAt comes to 396 + 190 = 586, so the arrows move along when Height changes. The Arrows
    /// box also takes 586 - 200 = 386 and 586 + 300 = 886 from it.
    /// </summary>
    const float Width = 692, Height = 396, ButtonsHeight = 104, Margin = 30, ArrowsAt = Height + 190;

    [Template("Ostrix/Prefabs/UI/Events/UI/DecorationShipInfo")]
    static GameObject Build()
    {
        var root = Kit.Box("DecorationShipInfo").Fill().Hidden();
        var screen = root.Add<DecorationShipInfoUI>();
        root.Add<UIBack>(b => b.hideUIEvent.Add(screen, static s => s.OnBackClick()));
        // The chain ends in And<ButtonFlash>() because button_Replace is typed as ButtonFlash,
        // while the other three buttons are kept as plain GameObjects.
        var replace = Kit.Button("Replace", Hue.Green, "", icon: "hammer").Term("replaceDecoration")
            .OnClick(screen, static s => s.OnReplaceClick()).And<ButtonFlash>();
        return root.With(
            Kit.Box("Arrows").Wide(Bottom, ArrowsAt, 100).InWide(Left, ArrowsAt - 200, ArrowsAt + 300).With(
                Kit.RoundButton("Left", Hue.Blue, "left", 84).At(Left, 16, 0).OnClick(screen, static s => s.UIResponse_CycleLeft()),
                Kit.RoundButton("Right", Hue.Blue, "right", 84).ComesFirst().At(Right, -16, 0).OnClick(screen, static s => s.UIResponse_CycleRight())),
            Kit.Panel("Panel").At(Bottom, 0, 14, Width, Height).InWide(Right).With(
                Kit.Icon("Place", "hammer", 62).At(TopLeft, 34, -18).Is(out screen.place),
                Kit.Text("Title", "", Theme.Head.At(36), Left).At(TopLeft, 110, -26, 340, 48).Is(out screen.title_habitat),
                Kit.Panel("Tokens", Look.Glass).At(TopRight, -70, -26, 150, 44).Is(out screen.tokenTextPanel)
                    .OnClick(screen, static s => s.OnTokensClick()).Hidden().With(
                        Kit.Icon("Icon", "star", 50).At(Left, -10, 0).Is(out screen.image),
                        Kit.Text("Number", "", Theme.Number.At(26)).Fill(40, 0, 8, 0).Is(out screen.tokenText)),
                DecorationShelf.Build(out screen.content).Wide(Top, -84, DecorationItemBaseUI.Height + 8, Margin, Margin),
                Kit.Row("Buttons", 16).At(Bottom, 0, 26, Width - 2 * Margin, ButtonsHeight).With(
                    replace.Is(out screen.button_Replace).Hidden(),
                    Kit.Button("Exchange", Hue.Green, "", icon: "swap").Spends().Term("exchangeDecoration")
                        .OnClick(screen, static s => s.OnExchangeClick()).Hidden().Is(out screen.button_Exchange),
                    Kit.Button("Get", Hue.Blue, "", icon: "gift").Term("badgeGo")
                        .OnClick(screen, static s => s.OnGetClick()).Hidden().Is(out screen.Button_Get),
                    Kit.Button("Equiped", Hue.Pale, "", icon: "check").Term("decorationEquiped").Hidden().Is(out screen.button_Equiped)),
                Kit.CloseButton().OnClick(screen, static s => s.OnBackClick())));
    }
}
