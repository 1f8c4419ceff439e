/*
 * Builds the widget tree of the results screen and holds the sizes that ResultsFit and ResultsHead
 * calculate with. Build adds one UIResults to the root and passes it to the helpers, which store
 * in its fields the texts, bars and boxes that change from ride to ride. The distance text and the
 * powder offer also go to UIController, and the place for the coins brought goes to
 * UIControllerManager. Positions set here are only a start for the middle column: ResultsFit
 * scales and moves it, and ResultsHead rearranges its top part.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The results of a run: how far it went and what it brought, with a large button for the next ride.</summary>
static class ResultsScreen
{
    /// <summary>The height of the buttons, from the lower edge of the window.</summary>
    public const float ButtonsHeight = 176;

    /// <summary>
    /// ResultsFit adds 60 to this for a column of 700, so the head moves beside the other results
    /// only when there is room for more than 1400. A wider value delays that change.
    /// </summary>
    public const float Width = 640;

    /// <summary>The height of the row about the record. Before the first record there is a flag on it, which is higher.</summary>
    internal const float GoalHeight = 58, FirstGoalHeight = 84;

    const float Gap = 14, TileHeight = 84, GoldenRim = 13;

    /// <summary>
    /// ResultsHead gives the disc this size too, and scales it by 0.84 in its low form. With the
    /// golden rim that is 266 * 0.84, about 223, which fits its low height of 252.
    /// </summary>
    internal const float DiscSize = 240;

    [Template("HUD/Results")]
    static GameObject Build()
    {
        var root = Kit.Screen("Results", veil: false).ShownIn(HudStates.GameOver).And<Entrance>(static e => e.FadesOnly = true);
        var results = root.Add<UIResults>();
        // The height starts at 0 because FitSize takes it from the content, and ResultsFit then
        // compares it with the height of the stage around it. ResultsFit also looks up the child
        // named "Head", so that name must stay.
        var story = Kit.Column("Story", 4, Top).At(Centre, 0, 0, Width, 0).And<FitSize>().And<ResultsFit>()
            .With(
                ResultsHead.Build(Emblem(results), Title(results), Distance(results)),
                FallLine.Build(),
                results.goal = Goal(results),
                Bag(results),
                BoostPanel(results),
                Powder());
        // The row of buttons ends at 40 + 112 = 152 above the lower edge. The stage begins at 176,
        // which leaves 24 free between them.
        return root.With(
            results.confetti = Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (70, 240)),
            Kit.Box("Stage").Fill(top: 54, bottom: ButtonsHeight).With(story),
            TopBar(results), BottomBar(results));
    }

    /// <summary>The rider on his last steed. For a record there are a golden rim and stars.</summary>
    static GameObject Emblem(UIResults results) => Kit.Box("Emblem").With(
        Kit.Panel("Rays", Look.Rays).At(Centre, 0, 0, 1700, 1700),
        results.record = Honours().At(Centre).And<Entrance>(),
        LapOfHonour.Build("Steed", DiscSize).At(Centre).And<Entrance>());

    /// <summary>
    /// ResultsHead finds this panel by the name "Honours" and switches its children off when the
    /// head is low. Anything added inside it would vanish along with the stars, while the rim
    /// itself stays.
    /// </summary>
    static GameObject Honours()
    {
        // The rim shows on both sides of the disc, so it counts twice: 240 + 2 * 13 = 266.
        const float size = DiscSize + 2 * GoldenRim;
        var rim = Kit.Panel("Honours", Look.Chosen, Hue.Gold, size).Sized(size, size);
        foreach (int side in (int[])[-1, 1])
            rim.With(Kit.Icon("Star", "star", 84).At(Centre, side * 184, -34), Kit.Icon("Small star", "star", 56).At(Centre, side * 250, -74));
        return rim;
    }

    /// <summary>
    /// The text sits in a box of its own because ResultsHead places and resizes the box, 640 wide
    /// or 400 when low. The text fills it and shrinks to fit.
    /// </summary>
    static GameObject Title(UIResults results)
    {
        var title = Kit.Text("Title", "", Theme.Hero.At(80) with { Arc = 1400 }).BestFit().Fill().And<Entrance>();
        results.title = title.Get<Text>();
        return Kit.Box("Praise").With(title);
    }

    /// <summary>
    /// UIController holds the same text and writes the metres into it at the start of its end
    /// sequence, before the results appear.
    /// </summary>
    static GameObject Distance(UIResults results) =>
        Kit.Text("Distance", "0", Theme.Hero.At(112).In(Colour.White, Theme.Cream)).BestFit().Fill().Is(out results.distance)
            .PartsFor<UIController>(hud => hud.endGameDistance = results.distance);

    /// <summary>What the ride has brought: animals, coins, and progress towards the next hat.</summary>
    static GameObject Bag(UIResults results)
    {
        var coins = Tile("Coins", "coin", "resultsCoins");
        var ridden = Tile("Ridden", "lasso", "resultsRidden");
        (results.coins, results.coinsName, results.coinSource) = (coins.Find("Value")!.Get<Text>(), coins.Find("Label")!.Get<Text>(), coins.Find("Icon")!.Rect);
        results.ridden = ridden.Find("Value")!.Get<Text>();
        // The 62 above the cards are 38 for the title, 18 of air and 6 below the row.
        results.caughtRoot = Kit.Box("Caught").Sized(0, CaughtCard.Height + 62).With(
            Kit.Text("Title", "", Theme.Head.At(28)).Term("resultsCaught").Wide(Top, 0, 38),
            Kit.Row("Animals", Gap, Centre).Wide(Bottom, 6, CaughtCard.Height));
        var pet = EvolutionGameIconUI.Build(TileHeight);
        return Kit.Panel("Bag").And<ShownWhile>(s => (s.Part, s.Rule) = (pet, static () => EvolutionGameIconUI.HasNews)).At(Centre)
            .And<Entrance>(static e => e.Delay = 0.12f)
            .And<Column>(static c => (c.Gap, c.Margin) = (Gap, new(34, 30, 34, 34))).And<FitSize>()
            .With(results.caughtRoot, Kit.Row("Counts", Gap).Sized(0, TileHeight).With(coins, ridden), results.nextHat = NextHat(results), pet);
    }

    /// <summary>
    /// Bag finds the parts by the names "Icon", "Label" and "Value", so renaming one here breaks it
    /// while the screen is built.
    /// </summary>
    static GameObject Tile(string name, string icon, string term) => Kit.Panel(name, Look.Well, radius: 22).And<ReadsInOrder>().With(
        Kit.Icon("Icon", icon, 64).At(Left, 14),
        Kit.Text("Label", "", Theme.Body.At(21), Left).BestFit().Term(term).Wide(Top, -11, 28, 88, 10),
        Kit.Text("Value", "", Theme.Head.At(38), Left).Wide(Bottom, 8, 46, 88, 10));

    /// <summary>How far the ride went, compared with the record in this area: a bar that leads to a cup.</summary>
    static GameObject Goal(UIResults results)
    {
        var bar = Kit.Bar("Bar", 0, Hue.Gold).At(Centre, -60, 0, 330, 34);
        var metres = Kit.Text("Metres", "", Theme.Number.At(32), Left).At(Centre, 232, 0, 180, 42);
        (results.best, results.bestName, results.bestText) = (bar.Get<Bar>(), bar.Find("Text")!.Get<Text>(), metres.Get<Text>());
        // The bar ends at -60 + 165 = 105 and the cup begins at 101 - 31 = 70, so the cup covers
        // the bar's end. The metres start at 142, just right of the cup.
        return Kit.Box("Best").AsRow(GoalHeight).With(bar, Kit.Icon("Cup", "trophy", 62).At(Centre, 101).Is(out results.cup), metres);
    }

    static GameObject NextHat(UIResults results)
    {
        var bar = Kit.Bar("Bar", 0, Hue.Teal).Wide(Bottom, 14, 24, 88, 22);
        // The right margin of 180 keeps the label clear of the value, which takes 24 + 150 = 174
        // from that edge.
        var label = Kit.Text("Label", "", Theme.Body.At(21), Left).Wide(Top, -10, 32, 88, 180).And<LocalizeConcat>(static c => c.separator = "colon");
        var value = Kit.Text("Value", "", Theme.Head.At(28), Right).At(TopRight, -24, -8, 150, 36);
        (results.hat, results.hatLabel, results.hatText) = (bar.Get<Bar>(), label.Get<LocalizeConcat>(), value.Get<Text>());
        return Kit.Panel("Hat", Look.Well, radius: 22).AsRow(TileHeight).With(Kit.Icon("Sign", "hat", 64).At(Left, 14), label, value, bar);
    }

    static GameObject TopBar(UIResults results)
    {
        // The counter may be missing. Then the purse stays null, and the place for the coins
        // brought is still built.
        var purse = Resources.Build("HUD/CoinCounter")?.At(TopRight);
        results.purse = purse?.Get<CoinCounterUI>();
        return Kit.Box("bar_top").Fill().With(
            Kit.Box("rightSide").At(TopRight, -22, -28, 200, 92).Outermost().With(
                purse,
                results.brought = Kit.Box("coinDisplay").At(BottomRight, 0, 0, 130, 40).And<Entrance>()))
            .PartsFor<UIControllerManager>(back => back.resultCoinPlace = results.brought);
    }

    /// <summary>The button for the next ride takes all the room that the others leave.</summary>
    static GameObject BottomBar(UIResults results) => Kit.Row("bar_bot", 34, Centre).At(Bottom, 0, 40, Width, 112).With(
        Kit.RoundButton("Button_Zoo", Hue.Pale, "home", 92).OnlyOnceSeen().OnClick(results, static r => r.UICallback_GameToZoo()),
        Kit.Box("Next").Sized(0, 112).And<Entrance>(static e => e.Delay = 0.2f).With(
            results.retry = Kit.Button("Retry", Hue.Green, "", "play", style: Theme.Big).Term("resultsAgain").Main().OnlyOnceSeen().Fill()
                .OnClick(results, static r => r.UICallback_Retry()),
            results.noEnergy = EndGameNoEnergyPanel.Build()),
        Kit.RoundButton("button_Share", Hue.Blue, "share", 92));

    /// <summary>
    /// PowderButton builds itself hidden. UIController needs this reference to call Init after the
    /// results are set up, which decides whether the offer shows, and to hide it before another
    /// run.
    /// </summary>
    static GameObject Powder()
    {
        var powder = PowderButton.Build();
        return powder.PartsFor<UIController>(hud => hud.powderButton = powder.Get<PowderButton>());
    }

    /// <summary>A card to use a boost ticket for the next run or not.</summary>
    static GameObject BoostPanel(UIResults results)
    {
        var count = Kit.Text("Count", "0", Theme.Number);
        results.uiBoostTicketCount = count.Get<Text>();
        results.uiBoostEnabled = Kit.Tick("On", 56).At(Right, -18);
        // Has the same place and size as the tick, so the two marks cover each other if both are
        // on.
        results.uiBoostDisabled = Kit.Panel("Off", Look.Well, radius: 28).At(Right, -18, 0, 56, 56);
        var card = Kit.Panel("Boost", Look.Card, Hue.Gold).At(Bottom, 0, 0, 440, 88).And<PressedSmaller>()
            .OnClick(results, static r => r.UICallback_ToggleBoost()).OnlyOnceSeen().With(
                Kit.Icon("Icon", "ticketBoost", 72).At(Left, 16), count.At(Left, 84, -18, 44, 34),
                Kit.Text("Label", "", Theme.Head.At(27), Left).Term("boostRun").At(Left, 132, 0, 220, 44),
                results.uiBoostEnabled, results.uiBoostDisabled);
        // The whole row starts hidden, and UIResults keeps it as the root to switch on. The card
        // is 88 high in a row of 112, which leaves 24 free above it.
        return results.uiBoostRoot = Kit.Box("Ticket").Sized(0, 112).With(card).Hidden();
    }
}
