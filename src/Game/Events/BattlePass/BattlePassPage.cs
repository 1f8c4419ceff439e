/*
 * Shows how far the player has come on a pass and lets him take gifts, watch films for stars or
 * buy the golden side. Build creates the parts and stores them in fields, and Initialise ties them
 * to the event and fills them. A purchase, a new rung, a film or a taken gift then leads back to
 * Fill, which reads everything from the pass's data and rebuilds the ladder. The page keeps no
 * progress of its own, so a change belongs in the data first, with Fill after it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The ladder of a pass: the gifts for everybody on the left, those of the golden side on the right, and the numbers of the rungs between
/// them. In a wide window the ladder lies on its side. The page opens at the first gift that can be taken.
/// </summary>
public sealed partial class BattlePassPage : SpecialEventPageUI
{
    const float Gap = 12, HeadHeight = 108, HeadsFrom = 190, LadderFrom = 258, FooterButton = 380;

    GameObject level = null!, next = null!, today = null!, clock = null!, film = null!, buy = null!, takeAll = null!, takeAllBeside = null!;
    Bar bar = null!;

    /// <summary>
    /// The cast fails for any other kind of event, so this page can serve only a battle pass.
    /// </summary>
    BattlePassDataController Data => ((SpecialEventBattlePass)specialEvent).data;
    BattlePassProgress Progress => Data.progress;

    [Template("Events/BattlePass/UI/Menu")]
    static GameObject Build() => SpecialEventWindow.Page<BattlePassPage>("homePass", Hue.Gold,
        [Purse.Coins, new("diamond", static () => EvolutionManager.Instance.Diamond)], static page =>
        [
            Kit.Panel("Level", Look.Well).Wide(Top, -72, HeadHeight, 28, 28).With(
                Kit.Panel("Number", Look.Badge, Hue.Violet).At(Left, 16, 0, 78, 78)
                    .With(Kit.Text("Text", "", Theme.Big.At(40).On(Hue.Violet)).Fill().Is(out page.level)),
                Kit.Text("Next", "", Theme.Head.At(24), Left).BestFit().Wide(Top, -12, 32, 110, 150).Is(out page.next),
                Kit.Bar("Bar", 0, Hue.Violet).Wide(Top, -48, 28, 110, 150).Is(out page.bar),
                Kit.Text("Today", "", Theme.Small.At(20), Left).BestFit().Wide(Top, -78, 24, 110, 150).Is(out page.today),
                Kit.Box("Clock").At(TopRight, -16, -12, 116, 36).Is(out page.clock),
                FilmButton.Build("Film", style: Theme.Label.At(22)).At(BottomRight, -14, 8, 120, 50).OnClick(page, static p => p.Watch()).Is(out page.film)),
            Upright().Is(out page.upright), Lying().Is(out page.lying).Hidden(),
        ], static page => Pages.Footer(
            Kit.Button("Buy", Hue.Gold, "", "pass", " ", Theme.Big.At(36)).Spends()
                .OnClick(page, static p => BattlePassBuyScreen.Open(p.Data)).Is(out page.buy),
            left: Kit.RoundButton("TakeAllBeside", Hue.Green, "gift", 84).OnClick(page, static p => p.TakeAll()).Is(out page.takeAllBeside)
                .With(Kit.Text("Text", "", Theme.Label.At(20)).BestFit().Term("growthFundTakeAll").At(Bottom, 0, -9, 140, 28)), width: FooterButton)
            .With(Kit.Button("TakeAll", Hue.Green, "", "gift", style: Theme.Big.At(36)).Term("growthFundTakeAll").Main().At(Bottom, 0, 26, FooterButton, 112)
                .OnClick(page, static p => p.TakeAll()).Is(out page.takeAll)),
        grows: true, isWide: true);

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        // The clock needs the owner, which Build does not have, and asks it for the remaining
        // seconds through a function instead of keeping a number.
        clock.Add(Marks.Clock(() => owner.remindSeconds).At(Right, 0, 0, 116, 36));
        buy.Label.Term = "passGolden";
        Fill();
        // Must follow Fill, because it scrolls to one of the rungs that Fill has just created.
        ShowTheFirstGift();
    }

    public override void OnCreate()
    {
        this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Fill);
        // Sent only when a new rung is reached; stars that fall short of one do not cause it.
        this.HearsWhenShown(OstrixEventKey.BATTLEPASS_LEVEL_UPDATE, Fill);
    }

    /// <summary>
    /// Fill is called here because the film's stars may reach no new rung and so send no event. The
    /// page may be gone by the time the film ends, hence the check with Live.
    /// </summary>
    void Watch() => Data.WatchForStars(() => this.Live?.Fill());

    void Fill()
    {
        // At the top the second number is not above 0, which gives a full bar and avoids dividing
        // by it. With 12 of 30 stars, 18 are still missing and the bar stands at 0.4.
        var (stars, of) = Progress.ToTheNext;
        level.Get<Text>()!.Value = $"{Progress.Reached}";
        next.Get<Text>()!.Value = of > 0 ? Texts.Format("passNext", of - stars) : Texts.Get("passTop");
        bar.Part = of > 0 ? stars / (float)of : 1;
        today.Get<Text>()!.Value = specialEvent.IsLastDay ? Texts.Get("festivalLastDay") : Texts.Format("passToday", $"{Data.StarsToday}/{Data.DailyLimit}");
        film.On = Data.FilmsLeft > 0 && AdManager.Instance.IsVideoAdReady();
        film.Label.Value = $"+{specialEvent.onlineData.adReward}";
        buy.On = !Data.IsPurchased;
        // Stays empty as long as the shop has no data for the product.
        buy.Sub.Value = PaymentManager.Instance.GetProductData(Data.Product)?.displayPrice ?? "";
        // Both buttons take everything, and at most one shows: the wide one once the pass is
        // bought, the round one while the buy button needs the middle.
        takeAll.On = Data.IsPurchased && Data.ThingsToTake > 0;
        takeAllBeside.On = !Data.IsPurchased && Data.ThingsToTake > 0;
        FillTheLadder();
        // The upright list may be hidden while the ladder lies, so the search includes hidden
        // objects. The lying ladder gets its lower edge separately, and without a footer it
        // reaches down to 24 from the edge.
        bool hasFooter = Pages.FitFooter(Object, upright.GetInChildren<ScrollView>(hidden: true)!, SheetAbove + ListAbove);
        lying.Fill(28, HeadsFrom, 28, hasFooter ? Pages.FooterHeight : SheetAbove);
    }

    void Take(bool golden, int rung)
    {
        Data.Take(golden, rung);
        Fill();
    }

    void TakeAll()
    {
        Data.TakeAll();
        Fill();
    }
}
