using static Engine.Anchor;

namespace Trovano;

/// <summary>The ladder of a pass: what everybody gets on the left, the golden side on the right, the line between them. It opens at the first gift to take.</summary>
public sealed class BattlePassPage : SpecialEventPageUI
{
    const float RungHeight = 124, Gap = 12, HeadHeight = 108, LadderFrom = 258;

    GameObject level = null!, next = null!, today = null!, clock = null!, film = null!, buy = null!, takeAll = null!;
    Bar bar = null!;
    ScrollView ladder = null!;

    BattlePassDataController Data => ((SpecialEventBattlePass)specialEvent).data;
    BattlePassProgress Progress => Data.progress;

    [Template("Events/BattlePass/UI/Menu")]
    static GameObject Build() => SpecialEventWindow.Page<BattlePassPage>("homePass", Hue.Gold, [Purse.Coins, new("diamond", static () => EvolutionManager.Instance.Diamond)], static page =>
    [
        Kit.Panel("Level", Look.Well).Wide(Top, -72, HeadHeight, 28, 28).With(
            Kit.Panel("Number", Look.Badge, Hue.Violet).At(Left, 16, 0, 78, 78).With(Kit.Text("Text", "", Theme.Big.At(40).On(Hue.Violet)).Fill().Is(out page.level)),
            Kit.Text("Next", "", Theme.Head.At(24), Left).BestFit().Wide(Top, -12, 32, 110, 150).Is(out page.next),
            Kit.Bar("Bar", 0, Hue.Violet).Wide(Top, -48, 28, 110, 150).Is(out page.bar),
            Kit.Text("Today", "", Theme.Small.At(20), Left).BestFit().Wide(Top, -78, 24, 110, 150).Is(out page.today),
            Kit.Box("Clock").At(TopRight, -16, -12, 116, 36).Is(out page.clock),
            FilmButton.Build("Film", style: Theme.Label.At(22)).At(BottomRight, -14, 8, 120, 50).OnClick(page, static p => p.Watch()).Is(out page.film)),
        Kit.Row("Heads", 0).Wide(Top, -190, 62, 36, 36).With(
            Kit.Text("Free", "", Theme.Head.At(28)).Term("passFree"), Kit.Box("Between").Sized(84, 0), Kit.Text("Golden", "", Theme.Head.At(28).In(Hue.Gold.Ink)).Term("passGolden")),
        Kit.Panel("Ladder", Look.Sheet).Fill(28, LadderFrom, 28, 24).With(Kit.List("Rungs", Gap).Fill(12, 12, 12, 10).Is(out page.ladder)),
    ], static page => Pages.Footer(
        Kit.Button("Buy", Hue.Gold, "", "pass", " ", Theme.Big.At(36)).OnClick(page, static p => BattlePassBuyScreen.Open(p.Data)).Is(out page.buy),
        left: Kit.RoundButton("TakeAll", Hue.Green, "gift", 84).OnClick(page, static p => p.TakeAll()).Is(out page.takeAll), width: 420), grows: true);

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        clock.Add(Marks.Clock(() => owner.remindSeconds).At(Right, 0, 0, 116, 36));
        buy.Label.Term = "passGolden";
        Fill();
        ShowTheFirstGift();
    }

    public override void OnCreate()
    {
        this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Fill);
        this.HearsWhenShown(OstrixEventKey.BATTLEPASS_LEVEL_UPDATE, Fill);
    }

    public override void OnUpdate() => CloseAtTheEnd();

    void Watch() => Data.WatchForStars(() => this.Live?.Fill());

    void Fill()
    {
        var (stars, of) = Progress.ToTheNext;
        level.Get<Text>()!.Value = $"{Progress.Reached}";
        next.Get<Text>()!.Value = of > 0 ? Texts.Format("passNext", of - stars) : Texts.Get("passTop");
        bar.Part = of > 0 ? stars / (float)of : 1;
        today.Get<Text>()!.Value = specialEvent.IsLastDay ? Texts.Get("festivalLastDay") : Texts.Format("passToday", $"{Data.StarsToday}/{Data.DailyLimit}");
        film.On = Data.FilmsLeft > 0 && AdManager.Instance.IsVideoAdReady();
        film.Label.Value = $"+{specialEvent.onlineData.adReward}";
        buy.On = !Data.IsPurchased;
        buy.Sub.Value = PaymentManager.Instance.GetProductData(Data.Product)?.displayPrice ?? "";
        takeAll.On = Data.ThingsToTake > 0;
        ladder.Content.Object.Refill([.. Enumerable.Range(1, Progress.Rungs).Select(Rung), .. Surplus()]);
    }

    void ShowTheFirstGift()
    {
        int first = Math.Min(Progress.CanTake(false) ? Progress.Taken(false) : int.MaxValue, Progress.CanTake(true) ? Progress.Taken(true) : Progress.Reached - 1);
        ladder.ShowFrom(first * (RungHeight + Gap));
    }

    GameObject Rung(int rung)
    {
        bool reached = rung <= Progress.Reached;
        return Kit.Row("Rung" + rung, 0).Sized(0, RungHeight).With(
            Gift(rung, golden: false),
            Kit.Box("Level").Sized(84, 0).With(
                Kit.Panel("Line", Look.Plain, radius: 5).Tinted(reached ? Hue.Violet.Top : Theme.Thread).At(Centre, 0, 0, 10, RungHeight + Gap),
                Kit.Panel("Disc", Look.Badge, reached ? Hue.Violet : Hue.Grey).At(Centre, 0, 0, 58, 58).With(Kit.Text("Text", $"{rung}", Theme.Number.At(27).On(reached ? Hue.Violet : Hue.Grey)).Fill())),
            Gift(rung, golden: true));
    }

    GameObject Gift(int rung, bool golden)
    {
        var record = specialEvent.onlineData;
        if (Progress.RewardAt(rung, golden, golden ? record.levelDataPayDic : record.levelDataFreeDic) is not { } reward) return Kit.Box("Gift");
        bool taken = rung <= Progress.Taken(golden), isOpen = !golden || Data.IsPurchased, ready = isOpen && !taken && rung <= Progress.Reached;
        var picture = RewardPicture.Of(reward, 92);
        if (taken) picture.Get<Image>()!.Greyed = 0.6f;
        var card = Kit.Panel(golden ? "Golden" : "Free", Look.Card, taken ? Hue.Grey : ready ? Hue.Green : golden ? Hue.Gold : null, 24).With(
            picture.At(Left, 14), reward.IsCountable() ? Kit.Text("Amount", $"{reward.RewardCount:N0}", Theme.Head.At(27).In(taken ? Theme.QuietInk : Theme.Ink), Left).BestFit().Wide(ready ? Top : Centre, ready ? -14 : 0, 36, 112, 10) : null);
        if (taken) return card.With(Kit.Tick("Taken", 46).At(BottomRight, -10, 10));
        if (ready) return card.With(Kit.Button("Take", Hue.Green, "", style: Theme.Label.At(24)).Term("festivalTake").At(BottomRight, -10, 10, 116, 58).OnClick(() => Take(golden, rung)));
        return isOpen ? card : card.With(Kit.Icon("Lock", "lock", 38).At(TopRight, -6, -6));
    }

    /// <summary>What the stars beyond the top bring.</summary>
    IEnumerable<GameObject> Surplus()
    {
        if (Progress.Reached < Progress.Rungs || specialEvent is SpecialEventNewPlayerBP) yield break;
        int stars = Data.currentExp_Exchange.Value;
        var row = Kit.Panel("Surplus", Look.Banner, Hue.Violet, 24).Sized(0, RungHeight).With(
            Kit.Icon("Icon", "coinsSack", 92).At(Left, 18), Kit.Text("Text", Texts.Format("passSurplus", $"{stars}/{BattlePassDataController.StarsForTheSurplus}"), Theme.Label.At(28).On(Hue.Violet), Left).BestFit().Fill(130, 0, 190, 0));
        yield return Data.CanTakeSurplus ? row.With(Kit.Button("Take", Hue.Green, "", style: Theme.Label).Term("festivalTake").At(Right, -16, 0, 160, 76).OnClick(() => { Data.TakeSurplus(); Fill(); })) : row;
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
