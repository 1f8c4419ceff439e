/*
 * Shows a short text and one button, whose click puts away the ship's decoration list, closes this
 * window and then asks SpecialEventManager for its menu.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that tells the player where he gets tokens for decorations, and leads him there.</summary>
public sealed class DecorationNoTokenUI : WindowScreen
{
    [Template("Ostrix/Prefabs/UI/Events/Anniversary2021/UI/DecorationNoToken_Anniversary2021")]
    static GameObject Build() => Panel<DecorationNoTokenUI>("customizedDecoration", Hue.Violet, 560, 420, static screen =>
    [
        Kit.Text("About", "", Theme.Head.At(28), wraps: true).Term("decorationTokens").At(Centre, 0, 40, 470, 150),
        Kit.Button("Go", Hue.Green, "", style: Theme.Big).Term("badgeGo").Main().At(Bottom, 0, 36, 300, 104).OnClick(screen, static s => s.OnExchangeClick()),
    ]);

    public void OnExchangeClick()
    {
        // The list may not exist, in which case the window still closes and the menu is still
        // requested.
        DecorationManager.Instance.decorationShipInfoUI?.HideAddRestoreCamera();
        Close();
        SpecialEventManager.Instance.ShowMenuUI("", "");
    }
}
