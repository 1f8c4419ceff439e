/*
 * Builds the stack that holds the bars of the results screen, the two kinds of bar, and the energy
 * card. Bar makes the shape that both kinds share, and DoubleCoins adds a badge to it. Each
 * template ties its parts to a component, OfferBar or EnergyBundle, which later fills them in and
 * handles the touch. Several parts are found by name or path, so renaming one means changing the
 * lookups too.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The bars on the results screen, and the card that sells energy.</summary>
static class OfferScreens
{
    public const string PlainBar = "Ostrix/Prefabs/UI/OfferBar", DoubleCoinsBar = "Ostrix/Prefabs/UI/DoubleCoinsBar", Bundle = "Ostrix/Prefabs/UI/EnergyBundle";

    /// <summary>The bar is clipped while it grows. This room keeps the card's edge from being cut off.</summary>
    const float Inset = 4;

    [Template("HUD/MiddleBars")]
    static GameObject Stack()
    {
        // Stands on top of the buttons, and is wider than the results by one Inset on each side to
        // make up for the card's inset in Bar.
        var content = Kit.Column("Content", 0).At(Bottom, 0, ResultsScreen.ButtonsHeight, ResultsScreen.Width + 2 * Inset, 0).And<FitSize>();
        var list = Kit.Box("MissionList").Fill().With(content).And<UIMissionView>(v =>
        {
            (v.pageLayout, v.viewLocation) = (content, UIMissionView.MissionViewLocations.gameEndView);
            // Only the kinds of page named here are enabled in this stack.
            v.enabledPages = UIMissionView.EnabledPages.GENERIC_PROGRESS | UIMissionView.EnabledPages.GENERIC_TIMER
                | UIMissionView.EnabledPages.OCEAN | UIMissionView.EnabledPages.OFFERS
                | UIMissionView.EnabledPages.EVENT_BOSS | UIMissionView.EnabledPages.RETURN;
        });
        // Fades as slowly as the results. Otherwise the bars would be seen over the landscape for a moment.
        return Kit.Box("MiddleBars").Fill().ShownIn(HudStates.GameOver).And<Entrance>(static e => e.FadesOnly = true)
            .And<MissionEndGameMiddleBars>(b => b.uIMissionView = list.Get<UIMissionView>()).With(list)
            .PartsFor<UIController>(hud => hud.offerBarList = content);
    }

    [Template(PlainBar)]
    static GameObject Plain() => Bar("OfferBar", Hue.Blue);

    [Template(DoubleCoinsBar)]
    static GameObject DoubleCoins()
    {
        var bar = Bar("DoubleCoinsBar", Hue.Violet);
        var times = Kit.Badge("+", "CoinTimes").At(TopRight, 10, 8);
        // The badge is a child of the button, so it is hidden along with it when an offer has no
        // button icon.
        bar.Find("Card/Action")!.Add(times);
        return bar.Set<OfferBar>(b => b.coinTimesObj = times);
    }

    static GameObject Bar(string name, Hue action)
    {
        // A bar takes up the whole MissionPages.Height in the stack, so a card that is 10 lower
        // leaves the gap to the next one.
        const float height = MissionPages.Height - 10;
        var words = Theme.Head.At(24);
        var picture = Kit.Icon("Picture", "star", 60).At(Left, 13);
        var beside = Kit.Text("Text", "", words, Left, wraps: true);
        var across = Kit.Text("FullWidth", "", words, wraps: true).Fill(24, 6, 24, 6);
        var button = Kit.Button("Action", action, icon: FilmSign.Video).ForFilms().At(Right, -12, 0, 110, 58);
        // OfferBar changes only the height of the root. The card keeps its own height and hangs
        // from the top, and the ClipBox cuts off what does not fit yet, so the card is uncovered
        // rather than stretched.
        var root = Kit.Box(name).And<ClipBox>().With(Kit.Panel("Card", Look.Card, radius: 22).Wide(Top, -4, height, Inset, Inset)
            .And<ReadsInOrder>().With(picture, Kit.Box("Words").Fill(90, 6, 20, 6).And<ReadsInOrder>().With(beside), across, button));
        var bar = root.Add<OfferBar>(b =>
        {
            (b.offerText, b.fullWidthText, b.descIcon) = (beside.Get<Text>(), across.Get<Text>(), picture.Get<Image>());
            b.card = root.Find("Card")!.Get<Panel>();
            (b.button, b.buttonIcon) = (button.Get<Button>(), button.Find("Face/Icon")!.Get<Image>());
        });
        button.OnClick(bar, static b => b.OnAdVideoClick());
        // The page shares the text and the button with the bar, so what ShowOffer writes there
        // shows on both.
        return root.And<UIMissionViewOfferPage>(p => (p.normalText, p.actionButton) = (bar.offerText, bar.button));
    }

    /// <summary>Builds the card. The shop sets its size and price.</summary>
    [Template(Bundle)]
    static GameObject Energy()
    {
        // The title and amount start empty. The large Title takes the number of units from
        // EnergyBundle, while Amount takes the translated name.
        var card = Kit.Goods("EnergyBundle", "energyBox", "", "").Sized(216, 364);
        var buy = Kit.Button("Buy", Hue.Green, "", "coin").Spends().Wide(Bottom, 14, 76, 14, 14);
        card.Find("Amount")!.Term("bundleEnergy");
        // The price text is handed over so that UpdateCost can find the button around it.
        var bundle = card.Add<EnergyBundle>(b => (b.textEnergyCount, b.textCoinCost) =
            (card.Find("Title")!.Get<Text>(), buy.GetInChildren<Text>(hidden: true)));
        return card.With(buy.OnClick(bundle, static b => b.UIResponse_OnPurchase()));
    }
}
