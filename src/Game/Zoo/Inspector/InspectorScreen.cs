using static Engine.Anchor;

namespace Trovano;

/// <summary>The inspector's panel at the lower edge, with a head that all tabs share.</summary>
static class InspectorScreen
{
    public const float Height = 520;
    const float Width = 692, ButtonsHeight = 104, Margin = 30, ArrowsAt = Height + 190;

    [Template("HUD/Zoo/info")]
    static GameObject Build()
    {
        var root = Kit.Box("info").Fill();
        var viewer = root.Add<AnimalInfoViewer>();
        var (buttons, arrows) = (Buttons(viewer), Arrows(viewer));
        var pen = InfoViewEnclosure.Build(buttons);
        var tabs = Tabs(viewer, pen, buttons);
        viewer.prices = [.. ((GameObject[])[.. buttons.Children]).Except(viewer.ActionButtons)];
        buttons.With(Kit.Row("NothingToBuy", 8, Centre).And<Image>().With([.. Enumerable.Range(0, 3).Select(static i => Kit.Icon($"{i}", "star", 62))])
            .OnClick(static () => UIToast.ShowToast(Texts.Get("penNothingToBuild"), 1.5f)).Hidden().Is(out viewer.nothingToBuy));
        var panel = Views(viewer, buttons, arrows);
        // The list of levels covers everything else.
        var levels = LevelsSheet.Build(pen).At(Bottom, 0, 14, Width, Height).Hidden();
        pen.upgradesView = levels;
        foreach (var part in (GameObject[])[tabs, panel, levels]) part.InWide(Right, 0, Height + InspectorTab.Height);
        return root.With(tabs, panel, arrows.InWide(Left, ArrowsAt - 200, ArrowsAt + 300), levels);
    }

    /// <summary>Only one of the first four tabs is shown at a time, so all tabs of an ordinary pen have room.</summary>
    static GameObject Tabs(AnimalInfoViewer viewer, InfoViewEnclosure pen, GameObject buttons)
    {
        // In Arabic the first tab is on the right, beside the cross that closes the panel.
        var cross = Kit.Box("Cross").Sized(44, 0).Hidden();
        return Kit.Row("Tabs", 0, inOrder: true).At(Bottom, 0, Height + 2, Width - 60, InspectorTab.Height)
            .And<ShownWhile>(s => (s.Part, s.Rule) = (cross, static () => Texts.RightToLeft)).With(
            cross,
            Tab("tabEnclosure", "home", pen, static v => v.OnTabPressed_Enclosure()),
            Tab("tabSpecial", "home", InfoViewSpecialEnclosure.Build(), static v => v.OnTabPressed_Enclosure()),
            Tab("tabBreeding", "nest", InfoViewBreedingEnclosure.Build(), static v => v.OnTabPressed_Enclosure()),
            Tab("tabPark", "leaf", InfoViewParkEnclosure.Build(buttons), static v => v.OnTabPressed_Enclosure()),
            Tab("tabAnimal", "paw", InfoViewAnimal.Build(), static v => v.OnTabPressed_Animal()),
            Tab("tabBaby", "heart", InfoViewBabyAnimal.Build(), static v => v.OnTabPressed_BabyAnimal()),
            Tab("tabHats", "hat", InfoViewHats.Build(), static v => v.OnTabPressed_Hats()),
            Tab("tabDecorations", "flowerpot", InfoViewDecoration.Build(), static v => v.OnTabPressed_Decorations()));

        GameObject Tab(string term, string icon, InfoViewBase view, Action<AnimalInfoViewer> press)
        {
            viewer.infoViews = [.. viewer.infoViews, view];
            var tab = InspectorTab.Build(term, icon, view);
            view.tabUnselected!.OnClick(viewer, press);
            return tab;
        }
    }

    /// <summary>The contents of all tabs lie over each other, and only those of the open tab are shown.</summary>
    static GameObject Views(AnimalInfoViewer viewer, GameObject buttons, GameObject arrows)
    {
        var head = new InspectorHead();
        var panel = Kit.Panel("Panel").At(Bottom, 0, 14, Width, Height);
        foreach (var view in viewer.infoViews)
        {
            head.Share(view);
            view.cycleButtons = arrows;
            panel.Add(view.Object.Fill(Margin, InspectorHead.Height, Margin, ButtonsHeight + 38).Hidden());
        }
        return panel.With(head.Build(), buttons, Kit.CloseButton().At(TopRight, 6, 22).OnClick(viewer, static v => v.Close()));
    }

    /// <summary>The arrows to the next pen or animal, at the edges of the screen above the panel.</summary>
    static GameObject Arrows(AnimalInfoViewer viewer) => Kit.Box("Arrows").Wide(Bottom, ArrowsAt, 100).With(
        Kit.RoundButton("Left", Hue.Blue, "left", 84).At(Left, 16, 0).OnClick(viewer, static v => v.CycleLeft()),
        Kit.RoundButton("Right", Hue.Blue, "right", 84).ComesFirst().At(Right, -16, 0).OnClick(viewer, static v => v.CycleRight()));

    static GameObject Buttons(AnimalInfoViewer viewer)
    {
        viewer.actionButtonPlay = Kit.Button("Play", Hue.Blue, "", icon: "play").OnlyOnceSeen().Term("play").OnClick(viewer, static v => v.Play());
        viewer.actionButtonRide = Kit.Button("Ride", Hue.Blue, "", icon: "lasso").Term("rideAnimal").OnClick(viewer, static v => v.Ride());
        viewer.actionButtonCompanion = Kit.Button("Companion", Hue.Blue, "", icon: "heart").Term("takeBabyAlong").OnClick(viewer, static v => v.TakeAlong());
        // On the farther ships a ride may have to wait.
        (viewer.actionButtonNoEnergy, viewer.actionButtonOceanCooldown) = (PlayPlace.NoEnergy(), PlayPlace.Cooldown());
        (viewer.actionButtonOceanCooldownSkip, viewer.actionButtonOceanCooldownGoldfish) = (PlayPlace.Video(), PlayPlace.Goldfish());
        // For decorations: buy the one that is picked, put it up, or see that it is up already.
        viewer.actionButtonExchange = Kit.Button("Exchange", Hue.Green, "", icon: "swap").Spends().Term("exchangeDecoration")
            .OnClick(viewer, static v => v.Exchange());
        viewer.actionButtonReplace = Kit.Button("Replace", Hue.Green, "", icon: "hammer").Term("replaceDecoration").OnClick(viewer, static v => v.Replace());
        viewer.actionButtonEquiped = Kit.Button("Equiped", Hue.Pale, "", icon: "check").Term("decorationEquiped");
        var row = Kit.Row("Buttons", 16).At(Bottom, 0, 26, Width - 2 * Margin, ButtonsHeight);
        foreach (var button in viewer.ActionButtons) row.Add(button.Hidden());
        return row.PartsFor<EnergyManager>(e =>
            (e.oceanEnclosureCooldownText, e.oceanEnclosurePlayGoldfishText) =
                (viewer.actionButtonOceanCooldown.Sub, viewer.actionButtonOceanCooldownGoldfish.Sub));
    }
}
