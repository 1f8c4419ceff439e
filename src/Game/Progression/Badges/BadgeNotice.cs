/*
 * Builds a panel with a badge picture, a text and one green button, whose press closes the window
 * and then hands over to BadgeManager.FollowNotice; BadgeManager opens it, and its greeting queue
 * waits while it is open.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that tells the player about his first badges.</summary>
public sealed class BadgeNotice : WindowScreen
{
    [Template("Ostrix/Prefabs/UI/BadgeNotice")]
    static GameObject Build() => Panel<BadgeNotice>("badgeShop", Hue.Gold, 560, 640, static screen =>
    [
        Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Top, 0, -40, 380, 380), Kit.Icon("Badge", "badge", 210).At(Top, 0, -120),
        Kit.Text("About", "", Theme.Head.At(30), wraps: true).Term("badgeNotice").At(Centre, 0, -90, 470, 160),
        Kit.Button("Go", Hue.Green, "", style: Theme.Big).Term("badgeGo").Main().At(Bottom, 0, 40, 340, 108).OnClick(screen, static s => s.Go()),
    ]);

    void Go()
    {
        Close();
        BadgeManager.Instance.FollowNotice();
    }
}
