using static Engine.Anchor;

namespace Trovano;

/// <summary>The end of a run is a reward: how far it went, what it brought, and the next one a touch away.</summary>
static class ResultsScreen
{
    /// <summary>From the lower edge to the top of the buttons.</summary>
    public const float ButtonsHeight = 196;

    public const float Width = 650;

    [Template("HUD/Results")]
    static GameObject Build()
    {
        var root = Kit.Screen("Results", veil: false).And<HudScreen>(static s => s.ShownIn = ["UI_gameOver"]).And<Entrance>(static e => e.FadesOnly = true);
        var results = root.Add<UIResults>();
        var story = Kit.Column("Story", 4, Top).At(Centre, 0, 0, Width, 0).And<FitSize>().And<ResultsFit>()
            .With(Emblem(results), Title(results), Distance(results), Bag(results), BoostPanel(results));
        return root.With(
            results.confetti = Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (70, 240)),
            Kit.Box("Stage").Fill(top: 36, bottom: ButtonsHeight).With(story),
            TopBar(results), BottomBar(results));
    }

    /// <summary>The last animal of the ride, until a record puts a cup in its place.</summary>
    static GameObject Emblem(UIResults results) => Kit.Box("Emblem").Sized(0, 200).With(
        Kit.Panel("Rays", Look.Rays).At(Centre, 0, -40, 1000, 1000),
        results.steed = SteedPicture.Medallion("Steed", 184).At(Centre).And<Entrance>(),
        results.record = Kit.Icon("Cup", "trophy", 216).At(Centre).And<Entrance>());

    static GameObject Title(UIResults results)
    {
        var title = Kit.Text("Title", "", Theme.Hero.At(84) with { Arc = 1000 }).At(Centre, 0, 0, 620, 96).And<Entrance>();
        results.title = title.Get<Text>();
        return Kit.Box("Praise").Sized(0, 104).With(title);
    }

    static GameObject Distance(UIResults results)
    {
        var metres = Kit.Text("Distance", "0", Theme.Hero.At(118).In(Colour.White, Theme.Cream)).At(Centre, 0, 0, 0, 156);
        results.distance = metres.Get<Text>();
        return metres;
    }

    /// <summary>What the rider brings home.</summary>
    static GameObject Bag(UIResults results)
    {
        var coins = Tile("Coins", "coin", "resultsCoins");
        var ridden = Tile("Ridden", "lasso", "resultsRidden");
        (results.coins, results.coinSource) = (coins.Find("Value")!.Get<Text>(), coins.Find("Icon")!.Rect);
        results.ridden = ridden.Find("Value")!.Get<Text>();
        results.caughtRoot = Kit.Box("Caught").Sized(0, 222).With(
            Kit.Text("Title", "", Theme.Head.At(29)).Term("resultsCaught").Wide(Top, 0, 40),
            Kit.Row("Animals", 10, Centre).Wide(Bottom, 6, 172));
        return Kit.Panel("Bag").At(Centre).And<Entrance>(static e => e.Delay = 0.12f)
            .And<Column>(static c => (c.Gap, c.Margin) = (14, new(36, 36, 36, 38))).And<FitSize>()
            .With(results.caughtRoot, Kit.Row("Counts", 14).Sized(0, 108).With(coins, ridden), Goal(results));
    }

    /// <summary>The face of an animal that comes along to the zoo.</summary>
    public static GameObject Caught(AnimalVariantMetaBase animal, float width, float delay) =>
        Kit.Panel(animal.id, Look.Card, Hue.Gold).At(Centre, 0, 0, width, 172).And<Entrance>(e => e.Delay = delay).With(
            Kit.Icon("Face", "pawPrint", 122).At(Top, 0, -2).Set<Image>(i => i.Sprite = AnimalFace.Of(animal)),
            Kit.Text("Name", Texts.Get(animal.LocalizationTermName) ?? "", Theme.Head.At(21) with { Leading = 0.95f }, wraps: true).Wide(Bottom, 6, 46, 6, 6));

    static GameObject Tile(string name, string icon, string term) => Kit.Panel(name, Look.Well, radius: 22).With(
        Kit.Icon("Icon", icon, 76).At(Left, 12),
        Kit.Text("Label", "", Theme.Body.At(23), Left).Term(term).Wide(Top, -14, 30, 96, 10),
        Kit.Text("Value", "", Theme.Head.At(44), Left).Wide(Bottom, 12, 52, 96, 10));

    /// <summary>How much of the best ride in this area it was.</summary>
    static GameObject Goal(UIResults results)
    {
        var bar = Kit.Bar("Bar", 0, Hue.Gold).Wide(Bottom, 18, 28, 96, 22);
        var label = Kit.Text("Label", "", Theme.Body.At(23), Left).Wide(Top, -16, 36, 96, 220);
        var value = Kit.Text("Value", "", Theme.Head.At(32), Right).At(TopRight, -24, -14, 190, 40);
        (results.best, results.bestLabel, results.bestText) = (bar.Get<Bar>(), label.Get<Text>(), value.Get<Text>());
        return Kit.Panel("Best", Look.Well, radius: 22).Sized(0, 108).With(Kit.Icon("Cup", "trophy", 76).At(Left, 12), label, value, bar);
    }

    static GameObject TopBar(UIResults results)
    {
        var purse = Resources.Build("HUD/CoinCounter")?.At(TopRight);
        results.purse = purse?.Get<CoinCounterUI>();
        return Kit.Box("bar_top").Fill().With(Kit.Box("rightSide").At(TopRight, -22, -28, 200, 92).With(purse, Kit.Box("coinDisplay").At(BottomRight, 0, 0, 130, 40)));
    }

    static GameObject BottomBar(UIResults results) => Kit.Box("bar_bot").Fill().With(
        Kit.RoundButton("Button_Zoo", Hue.Pale, "home", 104).At(BottomLeft, 30, 54).OnClick(results, static r => r.UICallback_GameToZoo()),
        Kit.Box("Next").At(Bottom, 0, 44, 400, 128).And<Entrance>(static e => e.Delay = 0.2f).With(
            results.retry = Kit.Button("Retry", Hue.Green, "", "play", style: Theme.Big.At(52)).Term("resultsAgain").Main().Fill()
                .OnClick(results, static r => r.UICallback_Retry()),
            results.noEnergy = EndGameNoEnergyPanel.Build()),
        Kit.RoundButton("button_Share", Hue.Blue, "share", 104).At(BottomRight, -30, 54));

    /// <summary>A ticket for the next run, on or off.</summary>
    static GameObject BoostPanel(UIResults results)
    {
        var count = Kit.Text("Count", "0", Theme.Number);
        results.uiBoostTicketCount = count.Get<Text>();
        results.uiBoostEnabled = Kit.Tick("On", 56).At(Right, -18);
        results.uiBoostDisabled = Kit.Panel("Off", Look.Well, radius: 28).At(Right, -18, 0, 56, 56);
        var card = Kit.Panel("Boost", Look.Card, Hue.Gold).At(Bottom, 0, 0, 440, 88).And<PressedSmaller>()
            .OnClick(results, static r => r.UICallback_ToggleBoost()).With(
                Kit.Icon("Icon", "ticketBoost", 72).At(Left, 16), count.At(Left, 84, -18, 44, 34),
                Kit.Text("Label", "", Theme.Head.At(27), Left).Term("boostRun").At(Left, 132, 0, 220, 44),
                results.uiBoostEnabled, results.uiBoostDisabled);
        return results.uiBoostRoot = Kit.Box("Ticket").Sized(0, 112).With(card).Hidden();
    }
}
