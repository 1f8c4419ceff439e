/*
 * Shows a message with a clan's emblem in a window of its own, which the button closes. Build
 * makes it with a stock emblem and no text, so Show has to be called after opening to fill in
 * both.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Good news about a clan, with its emblem in a ring of light.</summary>
public sealed class FullScreenMessage : WindowScreen
{
    Text messageTxt = null!;
    Image icon = null!;

    [Template("Ostrix/Prefabs/UI/Clan/FullScreenMessage")]
    static GameObject Build() => Panel<FullScreenMessage>("homeClan", Hue.Gold, 600, 640, static ui =>
    [
        Kit.Panel("Light", Look.Rays, Hue.Gold).At(Top, 0, -40, 400, 400),
        Kit.Icon("Icon", "clanavatar0001", 220).At(Top, 0, -120).Is(out ui.icon),
        Kit.Text("Message", "", Theme.Head.At(30), wraps: true).BestFit().Wide(Bottom, 160, 96, 48, 48).Is(out ui.messageTxt),
        Kit.Button("Ok", Hue.Green, "").Term("ok").Main().At(Bottom, 0, 42, 280, 100).OnClick(ui, static ui => ui.Close()),
    ]);

    public void Show(string message, string clanAvatarID)
    {
        messageTxt.Value = message;
        OstrixGameUtils.SetClanAvatar(icon, clanAvatarID, nullable: false);
        // Takes the last place among its siblings, index 4 of 5 for example, so that windows
        // opened earlier don't cover it. The window must already have a parent.
        Object.SiblingIndex = Object.Parent!.ChildCount - 1;
    }
}
