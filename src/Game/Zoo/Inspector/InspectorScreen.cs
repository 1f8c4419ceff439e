using static Engine.Anchor;

namespace Trovano;

/// <summary>The inspector's panel at the lower edge, with a head that all tabs share.</summary>
static class InspectorScreen
{
    public const float Height = 520;
    const float Width = 692, TabWidth = 168, ButtonsHeight = 104, Margin = 30;

    [Template("HUD/Zoo/info")]
    static GameObject Build()
    {
        var root = Kit.Box("info").Fill();
        var viewer = root.Add<AnimalInfoViewer>();
        var head = new InspectorHead();
        var (buttons, arrows) = (Buttons(viewer), Arrows(viewer));
        var panel = Kit.Panel("Panel").At(Bottom, 0, 14, Width, Height);

        var pen = EnclosureTab.Build(buttons);
        var animal = AnimalTab.Build();
        var hats = HatsTab.Build();
        viewer.infoViews = [pen, animal, hats];
        var tabs = Kit.Box("Tabs").At(Bottom, 0, Height + 2, Width - 60, 74).With(
            Tab(0, "tabEnclosure", pen, viewer, static v => v.OnTabPressed_Enclosure()),
            Tab(1, "tabAnimal", animal, viewer, static v => v.OnTabPressed_Animal()),
            Tab(2, "tabHats", hats, viewer, static v => v.OnTabPressed_Hats()));

        foreach (var view in viewer.infoViews)
        {
            head.Share(view);
            view.cycleButtons = arrows;
            panel.Add(view.Object.Fill(Margin, InspectorHead.Height, Margin, ButtonsHeight + 38).Hidden());
        }
        // The levels lie over the rest, and the back key finds them at "Zoo/info/UpgradesView".
        var levels = LevelsSheet.Build(pen).At(Bottom, 0, 14, Width, Height).Hidden();
        pen.upgradesView = levels;
        return root.With(
            tabs,
            panel.With(head.Build(), buttons, Kit.CloseButton().OnClick(viewer, static v => v.Close())),
            arrows,
            levels);
    }

    static GameObject Tab(int place, string term, InfoViewBase view, AnimalInfoViewer viewer, Action<AnimalInfoViewer> press)
    {
        var tab = Kit.Tab(term, "").At(BottomLeft, place * (TabWidth + 8), 0, TabWidth, 74);
        foreach (string face in (string[])["Selected/Text", "Unselected/Text"]) tab.Find(face)!.Term(term);
        (view.tabRoot, view.tabSelected, view.tabUnselected) = (tab, tab.Find("Selected"), tab.Find("Unselected")!.OnClick(viewer, press));
        return tab;
    }

    /// <summary>To the next pen or animal, at the edges of the open stage.</summary>
    static GameObject Arrows(AnimalInfoViewer viewer) => Kit.Box("Arrows").Wide(Bottom, Height + 190, 100).With(
        Kit.RoundButton("Left", Hue.Blue, "left", 84).At(Left, 16, 0).OnClick(viewer, static v => v.CycleLeft()),
        Kit.RoundButton("Right", Hue.Blue, "right", 84).At(Right, -16, 0).OnClick(viewer, static v => v.CycleRight()));

    static GameObject Buttons(AnimalInfoViewer viewer)
    {
        viewer.actionButtonPlay = Kit.Button("Play", Hue.Blue, "", icon: "play").Term("play").OnClick(viewer, static v => v.Play());
        viewer.actionButtonRide = Kit.Button("Ride", Hue.Blue, "", icon: "lasso").Term("rideAnimal").OnClick(viewer, static v => v.Ride());
        // On the farther ships a ride may have to wait.
        (viewer.actionButtonNoEnergy, viewer.actionButtonOceanCooldown) = (PlayPlace.NoEnergy(), PlayPlace.Cooldown());
        (viewer.actionButtonOceanCooldownSkip, viewer.actionButtonOceanCooldownGoldfish) = (PlayPlace.Video(), PlayPlace.Goldfish());
        return Kit.Row("Buttons", 16).At(Bottom, 0, 26, Width - 2 * Margin, ButtonsHeight).With(
            viewer.actionButtonPlay.Hidden(), viewer.actionButtonRide, viewer.actionButtonNoEnergy.Hidden(), viewer.actionButtonOceanCooldown.Hidden(),
            viewer.actionButtonOceanCooldownSkip.Hidden(), viewer.actionButtonOceanCooldownGoldfish.Hidden());
    }
}
