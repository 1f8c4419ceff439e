using static Engine.Anchor;

namespace Trovano;

/// <summary>The end of a run is a reward: how far it went, what it brought, and the next one a touch away.</summary>
static class ResultsScreen
{
    [Template("HUD/Results")]
    static GameObject Build()
    {
        var root = Kit.Screen("Results").And<HudScreen>(static s => s.ShownIn = ["UI_gameOver"]);
        var results = root.Add<UIResults>();
        return root.With(
            Kit.Panel("Rays", Look.Rays).At(Top, 0, 60, 940, 940),
            results.record = Kit.Box("Record").Fill().With(
                Kit.Box("Confetti").Fill().And<Confetti>(),
                Kit.Icon("Cup", "trophy", 170).At(Top, 0, -62).And<Entrance>(static e => e.Delay = 0.7f)),
            Headline(results), Bag(results), TopBar(), BottomBar(results));
    }

    static GameObject Headline(UIResults results)
    {
        var title = Kit.Text("Title", "", Theme.Hero.At(88) with { Arc = 700 }).At(Top, 0, -226, 690, 96).And<Entrance>();
        var metres = Kit.Text("Distance", "0", Theme.Hero.At(118).In(Colour.White, Colour.Hex("ffe9f0")));
        results.title = title.Get<Text>();
        results.distance = metres.Get<Text>();
        return Kit.Box("Headline").Fill().With(title, metres.At(Top, 0, -326, 660, 130));
    }

    /// <summary>What the rider brings home.</summary>
    static GameObject Bag(UIResults results)
    {
        var coins = Line("Coins", "coin", "resultsCoins");
        var ridden = Line("Ridden", "buffalo", "resultsRidden");
        results.coins = coins.Find("Value")!.Get<Text>();
        results.ridden = ridden.Find("Value")!.Get<Text>();
        var best = Goal(results);
        results.caughtRoot = Kit.Box("Caught").Sized(0, 216).With(
            Kit.Text("Title", "", Theme.Head.At(29)).Term("resultsCaught").Wide(Top, 0, 40),
            Kit.Row("Animals", 12, Centre).Wide(Bottom, 0, 168));
        return Kit.Panel("Bag").At(Top, 0, -488, 640, 0).And<Entrance>(static e => e.Delay = 0.12f)
            .And<Column>(static c => (c.Gap, c.Margin) = (12, new(36, 34, 36, 36))).And<FitSize>(static f => (f.Width, f.Height) = (false, true))
            .With(best, results.caughtRoot, coins, ridden, results.noEnergy = EndGameNoEnergyPanel.Build());
    }

    /// <summary>The face of an animal that comes along to the zoo.</summary>
    public static GameObject Caught(AnimalVariantMetaBase animal)
    {
        var card = Kit.Panel(animal.id, Look.Card, Hue.Gold).Sized(130, 168).And<Entrance>(static e => e.Delay = 0.35f).With(
            Kit.Icon("Face", "pawPrint", 108).At(Top, 0, -10),
            Kit.Text("Name", Texts.Get(animal.LocalizationTermName) ?? "", Theme.Head.At(20) with { Leading = 0.95f }, wraps: true).Wide(Bottom, 8, 48, 6, 6));
        card.Find("Face")!.Get<Image>()!.Sprite = Portraits.Of(animal.id, () => AnimalLook.Build(animal.genusName.ToString(), animal.id));
        return card;
    }

    static GameObject Line(string name, string icon, string term) => Kit.Panel(name, Look.Well, radius: 18).Sized(0, 66).With(
        Kit.Icon("Icon", icon, 50).At(Left, 18),
        Kit.Text("Label", "", Theme.Body.At(27), Left).Term(term).At(Left, 84, 0, 300, 44),
        Kit.Text("Value", "", Theme.Head.At(34), Right).At(Right, -24, 0, 240, 50));

    /// <summary>How much of the best ride in this area it was.</summary>
    static GameObject Goal(UIResults results)
    {
        var bar = Kit.Bar("Bar", 0, Hue.Gold).Fill(54, 6, 0, 6);
        (results.best, results.bestText) = (bar.Get<Bar>(), bar.Find("Text")!.Get<Text>());
        return Kit.Box("Best").Sized(0, 56).With(bar, Kit.Icon("Cup", "trophy", 76).At(Left, 0, 0));
    }

    static GameObject TopBar() => Kit.Box("bar_top").Fill().With(Kit.Box("rightSide").At(TopRight, -18, -24, 200, 110).With(
        Resources.Build("HUD/CoinCounter")?.At(TopRight),
        Kit.Box("coinDisplay").At(BottomRight, 0, 0, 200, 40)));

    static GameObject BottomBar(UIResults results)
    {
        results.retry = Kit.Button("Retry", Hue.Green, "", "play", style: Theme.Big.At(52)).Term("resultsAgain").Main()
            .At(Bottom, 0, 48, 380, 124).And<Entrance>(static e => e.Delay = 0.2f).OnClick(results, static r => r.UICallback_Retry());
        return Kit.Box("bar_bot").Fill().With(
            BoostPanel(results),
            Kit.RoundButton("Button_Zoo", Hue.Pale, "home", 100).At(BottomLeft, 34, 54).OnClick(results, static r => r.UICallback_GameToZoo()),
            results.retry,
            Kit.RoundButton("button_Share", Hue.Blue, "share", 100).At(BottomRight, -34, 54));
    }

    /// <summary>A ticket for the next run, on or off.</summary>
    static GameObject BoostPanel(UIResults results)
    {
        var count = Kit.Text("Count", "0", Theme.Number);
        results.uiBoostTicketCount = count.Get<Text>();
        results.uiBoostEnabled = Kit.Tick("On", 56).At(Right, -18);
        results.uiBoostDisabled = Kit.Panel("Off", Look.Well, radius: 28).At(Right, -18, 0, 56, 56);
        return results.uiBoostRoot = Kit.Panel("Boost", Look.Card, Hue.Gold).At(Bottom, 0, 196, 440, 88).And<PressedSmaller>()
            .OnClick(results, static r => r.UICallback_ToggleBoost()).With(
                Kit.Icon("Icon", "ticketBoost", 72).At(Left, 16), count.At(Left, 84, -18, 44, 34),
                Kit.Text("Label", "", Theme.Head.At(27), Left).Term("boostRun").At(Left, 132, 0, 220, 44),
                results.uiBoostEnabled, results.uiBoostDisabled).Hidden();
    }
}
