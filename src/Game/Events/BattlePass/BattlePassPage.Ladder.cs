/*
 * Draws the rungs in one of two layouts, upright or lying, of which one is shown at a time.
 * FillTheLadder picks the layout by the panel's width and builds all rungs anew from the pass's
 * progress, followed by the surplus where there is one. The methods that build a rung read the
 * layout from lies, so it must be set before they run. OnUpdate compares it with the present width
 * and fills again when they differ.
 */
using static Engine.Anchor;

namespace Trovano;

// The rungs stand one below the other, or side by side where the page is wide.
public sealed partial class BattlePassPage
{
    const float RungHeight = 124, RungWidth = 188, Between = 84, SheetAbove = 24, ListAbove = 10;

    GameObject upright = null!, lying = null!;
    bool lies;

    GameObject Ladder => lies ? lying : upright;

    static GameObject Upright() => Kit.Box("Ladder").Fill().With(
        Heads(Kit.Row("Heads", 0), wraps: false).Wide(Top, -HeadsFrom, 62, 36, 36),
        Kit.Panel("Sheet", Look.Sheet).Fill(28, LadderFrom, 28, SheetAbove).With(Kit.List("Rungs", Gap).Fill(12, 12, 12, ListAbove)));

    /// <summary>
    /// The heads end at 16 + 188 = 204 and the rungs begin at 188 + 28 = 216, which leaves the
    /// usual gap of 12 between them.
    /// </summary>
    static GameObject Lying() => Kit.Panel("LyingLadder", Look.Sheet).Fill(28, HeadsFrom, 28, Pages.FooterHeight).With(
        Heads(Kit.Column("Heads", 0), wraps: true).Tall(Left, 16, RungWidth, 16, 16),
        Kit.Shelf("Rungs", Gap).Fill(RungWidth + 28, 16, 14, 16));

    static GameObject Heads(GameObject row, bool wraps) => row.With(
        Kit.Text("Free", "", Theme.Head.At(28), wraps: wraps).Term("passFree"), Kit.Box("Between").Sized(Between, Between),
        Kit.Text("Golden", "", Theme.Head.At(28).In(Hue.Gold.Ink), wraps: wraps).Term("passGolden"));

    public override void OnUpdate()
    {
        // FillTheLadder sets lies, so this happens once per change of layout and not in each
        // frame. The other list now shows, so it has to be scrolled to the gift as well.
        if (lies != IsWide)
        {
            FillTheLadder();
            ShowTheFirstGift();
        }
        CloseAtTheEnd();
    }

    bool IsWide => Object.Find("Panel")!.Rect.Width > 2 * Pages.NarrowestRow;

    void FillTheLadder()
    {
        lies = IsWide;
        (upright.On, lying.On) = (!lies, lies);
        // Rung 1 becomes child 0, and ShowTheFirstGift counts on this order.
        Ladder.GetInChildren<ScrollView>()!.Content.Object.Refill([.. Enumerable.Range(1, Progress.Rungs).Select(Rung), .. Surplus()]);
    }

    void ShowTheFirstGift()
    {
        // The number of gifts taken is also the index of the next one: after 3, index 3 is rung 4.
        // A free side with nothing to take drops out of the minimum, while a golden one falls back
        // to the last rung reached. With no rung reached that gives -1, which is raised to 0
        // below.
        int first = Math.Min(Progress.CanTake(false) ? Progress.Taken(false) : int.MaxValue,
            Progress.CanTake(true) ? Progress.Taken(true) : Progress.Reached - 1);
        var rungs = Ladder.GetInChildren<ScrollView>()!;
        rungs.ShowFrom(rungs.Content.Object.Child(Math.Max(first, 0)));
    }

    GameObject Rung(int rung)
    {
        bool reached = rung <= Progress.Reached;
        var row = lies ? Kit.Column("Rung" + rung, 0).Sized(RungWidth, 0) : Kit.Row("Rung" + rung, 0).Sized(0, RungHeight);
        // Each piece is longer than its rung by the gap, 124 + 12 = 136 upright and 188 + 12 = 200
        // lying, so that neighbouring pieces meet.
        var line = Kit.Panel("Line", Look.Plain, radius: 5).Tinted(reached ? Hue.Violet.Top : Theme.Thread);
        return row.With(
            Gift(rung, golden: false),
            Kit.Box("Level").Sized(lies ? 0 : Between, lies ? Between : 0).With(
                lies ? line.At(Centre, 0, 0, RungWidth + Gap, 10) : line.At(Centre, 0, 0, 10, RungHeight + Gap),
                Disc(rung, reached, 58).At(Centre)),
            Gift(rung, golden: true));
    }

    /// <summary>
    /// The purchase window uses it too, with a smaller disc, so the number scales along: size 58
    /// gives about 27, size 44 about 20.
    /// </summary>
    internal static GameObject Disc(int rung, bool reached, float size)
    {
        var hue = reached ? Hue.Violet : Hue.Grey;
        return Kit.Panel("Disc", Look.Badge, hue).Sized(size, size).With(Kit.Text("Text", $"{rung}", Theme.Number.At(size * 0.46f).On(hue)).Fill());
    }

    GameObject Gift(int rung, bool golden)
    {
        var record = specialEvent.onlineData;
        // An empty box still holds the place of a missing gift, as the row needs something on both
        // sides of the disc.
        if (Progress.RewardAt(rung, golden, golden ? record.levelDataPayDic : record.levelDataFreeDic) is not { } reward) return Kit.Box("Gift");
        // Gifts are taken in rung order, so one number tells which are gone. With 4 taken and 6
        // reached, rungs 5 and 6 are ready, but on the golden side only after the purchase.
        bool taken = rung <= Progress.Taken(golden), isOpen = !golden || Data.IsPurchased, ready = isOpen && !taken && rung <= Progress.Reached;
        var picture = RewardPicture.Of(reward, lies ? 136 : 92);
        if (taken) picture.Get<Image>()!.Greyed = 0.6f;
        // Coins grow with the zoo, so a gift that was taken long ago would show more than it brought.
        string number = reward.IsCountable() ? $"{reward.RewardCount:N0}" : reward.Amount;
        var amount = number != "" && !taken
            ? Kit.Text("Amount", number, Theme.Head.At(lies ? 38 : 27), lies ? Centre : Left).BestFit() : null;
        // In the upright layout the amount of a ready gift moves to the top, to leave the lower
        // right corner to the button.
        var card = Kit.Panel(golden ? "Golden" : "Free", Look.Card, taken ? Hue.Grey : ready ? Hue.Green : golden ? Hue.Gold : null, 24).With(
            lies ? picture.At(Top, 0, -36) : picture.At(Left, 14),
            lies ? amount?.Wide(Top, -180, 48, 10, 10) : amount?.Wide(ready ? Top : Centre, ready ? -14 : 0, 36, 112, 10));
        if (taken) return card.With(Kit.Tick("Taken", 46).At(BottomRight, -10, 10));
        if (ready)
            return card.With(Kit.Button("Take", Hue.Green, "", style: Theme.Label.At(lies ? 34 : 24))
                .Term("festivalTake").At(BottomRight, -10, 10, lies ? RungWidth - 20 : 116, lies ? 80 : 58).OnClick(() => Take(golden, rung)));
        return isOpen ? card : card.With(Kit.Icon("Lock", "lock", 38).At(TopRight, -6, -6));
    }

    /// <summary>What the player gets for stars beyond the last rung.</summary>
    IEnumerable<GameObject> Surplus()
    {
        const float width = 560;
        // The first pass keeps no stars beyond its last rung, so it has nothing to exchange.
        if (Progress.Reached < Progress.Rungs || specialEvent is SpecialEventNewPlayerBP) yield break;
        int stars = Data.currentExp_Exchange.Value;
        var row = Kit.Panel("Surplus", Look.Banner, Hue.Violet, 24).Sized(lies ? width : 0, lies ? 0 : RungHeight).With(
            Kit.Icon("Icon", "coinsSack", 92).At(Left, 18),
            Kit.Text("Text", Texts.Format("passSurplus", $"{stars}/{BattlePassDataController.StarsForTheSurplus}"), Theme.Label.At(28).On(Hue.Violet), Left)
                .BestFit().Fill(130, 0, 190, 0));
        // Fill builds this row anew after each exchange. With 65 stars the first leaves 35 and the
        // button stays if the pass allows another exchange; the second leaves 5 and it goes.
        yield return Data.CanTakeSurplus
            ? row.With(Kit.Button("Take", Hue.Green, "", style: Theme.Label).Term("festivalTake").At(Right, -16, 0, 160, 76)
                .OnClick(() => { Data.TakeSurplus(); Fill(); }))
            : row;
    }
}
