/*
 * Builds the membership page in code and stores its changing parts in the view's fields, which the
 * rest of the class fills whenever a membership is selected. The film, arrows, tip and confetti
 * make up the stage; the drawer below holds tabs, rewards, the note and a footer with the price.
 * Clicks lead back into the view's own methods.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class SubscribeNewView
{
    /// <summary>
    /// The film and the arrows are placed relative to the drawer's height: the film at 596 - 12 =
    /// 584, the arrows at 596 + 200 = 796. The tip's 1098 is a plain number and does not follow if
    /// the height changes.
    /// </summary>
    const float DrawerHeight = 596, FilmSize = 550, ArrowSize = 76;

    /// <summary>
    /// These are null until Build has run and its Is(out ...) calls have assigned them.
    /// </summary>
    Film film = null!;
    GameObject left = null!, right = null!, tabs = null!, rewards = null!, video = null!, confetti = null!, tip = null!;
    WeekPrice price = null!;
    Text note = null!;

    [Template("Ostrix/Prefabs/UI/Subscribe/SubscribeNewView")]
    static GameObject Build() => Stage<SubscribeNewView>(Hue.Teal, [Purse.Coins], 870, static view =>
    [
        Film.Of("Star", FilmSize, setup: static f => (f.Podium, f.TurnedDegrees, f.Metres) = (Hue.Teal, 0, PodiumCast.Metres))
            .At(Bottom, 0, DrawerHeight - 12).Is(out view.film),
        Kit.RoundButton("Left", Hue.Blue, "left", ArrowSize).At(Bottom, -304, DrawerHeight + 200).OnClick(view, static v => v.Turn(-1)).Is(out view.left),
        Kit.RoundButton("Right", Hue.Blue, "right", ArrowSize).At(Bottom, 304, DrawerHeight + 200).OnClick(view, static v => v.Turn(1)).Is(out view.right),
        Kit.Panel("Tip", Look.Glass).At(Bottom, 0, 1098, 600, 88).With(
            Kit.Icon("Icon", "catAndDog", 68).At(Left, 12),
            Kit.Text("Text", "", Theme.Body.At(24).In(Colour.White), Left, wraps: true).Term("catAndDogTip").BestFit().Fill(92, 6, 18, 6)).Is(out view.tip),
        Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (90, 420)).Hidden().Is(out view.confetti),
    ], static view => Pages.Drawer(DrawerHeight,
        Kit.Row("Tabs", 12).Wide(Top, -24, 68, 26, 26).Is(out view.tabs),
        Kit.Column("Rewards", 12).Wide(Top, -104, SubsribeRewardUI.Room, 20, 20).Is(out view.rewards),
        Kit.Text("Note", "", Theme.Body.At(22), wraps: true).BestFit().Wide(Top, -382, 62, 24, 24).Is(out view.note),
        Kit.Panel("Footer", Look.LowerBar).Wide(Bottom, 0, Pages.FooterHeight).With(
            Kit.RoundButton("Video", Hue.Violet, "video", 84).At(Bottom, -262, 20).OnClick(view, static v => v.ShowFilm()).Is(out view.video),
            WeekPrice.Build(112, isMain: true).At(Bottom, 0, 26, 340, 112).Is(out view.price),
            Kit.RoundButton("Details", Hue.Blue, "info", 84).At(Bottom, 262, 20).OnClick(view, static v => Cards.ShowDetails(v.Model)))));

    /// <summary>
    /// The place is the membership's index in the catalogue, because OnCreate makes the tabs from
    /// that list in order. Select relies on this when it compares a tab's position with the chosen
    /// index.
    /// </summary>
    GameObject Tab(SubscribeModel card, int place)
    {
        var tab = Kit.Tab(card.Id, "");
        foreach (var face in tab.Children) face.Term(card.TitleKey).Find("Text")!.BestFit();
        // Only the unselected face reacts, so tapping the current tab does not select it again and
        // restart its animal.
        tab.Find("Unselected")!.OnClick(this, view => view.Select(place));
        return tab;
    }
}
