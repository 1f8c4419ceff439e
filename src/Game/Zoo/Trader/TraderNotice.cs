using static Engine.Anchor;

namespace Trovano;

/// <summary>The window in which the trader introduces himself when he comes aboard for the first time.</summary>
public sealed class TraderNotice : WindowScreen
{
    [Template("Ostrix/Prefabs/UI/TraderNotice")]
    static GameObject Build() => Panel<TraderNotice>("traderHelloTitle", Hue.Orange, 640, 760, static notice =>
    [
        Kit.Showcase(Hue.Orange, 350, Kit.Icon("Wagon", "wagon", 300).At(Centre)),
        Kit.Text("Words", "", Theme.Body.At(29), wraps: true).Term("traderHello").BestFit().Wide(Bottom, 150, 160, 44, 44),
        Kit.Button("Done", Hue.Green, "", style: Theme.Big.At(40)).Main().Term("noticeGo").At(Bottom, 0, 36, 320, 104).OnClick(notice, static n => n.Go()),
    ]);

    void Go()
    {
        Close();
        UIController.Instance.ShowTrader();
    }
}
