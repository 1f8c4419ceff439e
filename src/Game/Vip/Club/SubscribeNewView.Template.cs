using static Engine.Anchor;

namespace Trovano;

public sealed partial class SubscribeNewView
{
    const float DrawerHeight = 596, FilmSize = 580, ArrowSize = 76;

    Film film = null!;
    GameObject left = null!, right = null!, tabs = null!, rewards = null!, running = null!, confetti = null!;
    ShopRefresh price = null!;
    Text note = null!;

    [Template("Ostrix/Prefabs/UI/Subscribe/SubscribeNewView")]
    static GameObject Build() => Stage<SubscribeNewView>(Hue.Teal, [Purse.Coins], 870, static view =>
    [
        Film.Of("Star", FilmSize, setup: static f => (f.Podium, f.TurnedDegrees, f.Metres) = (Hue.Teal, 0, PodiumCast.Metres)).At(Bottom, 0, DrawerHeight - 12).Is(out view.film),
        Kit.RoundButton("Left", Hue.Blue, "left", ArrowSize).At(Bottom, -304, DrawerHeight + 200).OnClick(view, static v => v.Turn(-1)).Is(out view.left),
        Kit.RoundButton("Right", Hue.Blue, "right", ArrowSize).At(Bottom, 304, DrawerHeight + 200).OnClick(view, static v => v.Turn(1)).Is(out view.right),
        Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (90, 420)).Hidden().Is(out view.confetti),
        Pages.Drawer(DrawerHeight,
            Kit.Row("Tabs", 12).Wide(Top, -24, 68, 26, 26).Is(out view.tabs),
            Kit.Column("Rewards", 12).Wide(Top, -104, SubsribeRewardUI.Room, 20, 20).Is(out view.rewards),
            Kit.Text("Note", "", Theme.Body.At(22), wraps: true).BestFit().Wide(Top, -388, 62, 24, 24).Is(out view.note)),
        Kit.Panel("Footer", Look.LowerBar).Wide(Bottom, 0, Pages.FooterHeight).With(
            PriceButton.Build(isMain: true).At(Bottom, 0, 26, 340, 112).Is(out view.price),
            Kit.Box("Running").At(Bottom, 0, 32, 340, 84).Hidden().Is(out view.running),
            Kit.RoundButton("Details", Hue.Blue, "info", 84).At(Bottom, 262, 20).OnClick(view, static v => v.ShowDetails())),
    ]);

    GameObject Tab(SubscribeModel card, int place)
    {
        var tab = Kit.Tab(card.Id, "");
        foreach (var face in tab.Children) face.Term(card.TitleKey).Find("Text")!.BestFit();
        tab.Find("Unselected")!.OnClick(this, view => view.Select(place));
        return tab;
    }

    /// <summary>In place of the price: it is yours, for so long.</summary>
    GameObject[] TimeLeft()
    {
        var left = Marks.Wait(() => currentSelectIndex < 0 ? 0 : Cards.SecondsLeft(Model)).Fill();
        left.Find("Text")!.Fill(76, 0, 20, 0).Set<Text>(static t => t.Style = t.Style.At(40));
        return [left, Kit.Tick("Bought", 62).At(Left, 12)];
    }
}
