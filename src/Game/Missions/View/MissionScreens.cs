using static Engine.Anchor;
using static Trovano.UIMissionView;

namespace Trovano;

/// <summary>The places where missions appear on the screen.</summary>
static class MissionScreens
{
    /// <summary>The height that the menu of a paused ride leaves for missions in a tall window.</summary>
    const float BelowTheMenu = 420;

    [Template("HUD/MissionGame")]
    static GameObject InARun()
    {
        var missions = List("MissionList",
            EnabledPages.GENERIC_PROGRESS | EnabledPages.GENERIC_TIMER | EnabledPages.OCEAN | EnabledPages.EVENT_BOSS | EnabledPages.RETURN);
        var today = List("ChallengeList", EnabledPages.DAILY_CHALLENGE);
        UIMissionView[] lists = [missions.Get<UIMissionView>()!, today.Get<UIMissionView>()!];
        var headings = Kit.Row("Headings", 14, Centre).At(Bottom, 0, 18, MissionPages.Width, 54).With(
            UIMissionViewDropdown.Build("MissionsHeading", "missionsTab", lists[0], isInitiallyExpanded: true),
            UIMissionViewDropdown.Build("TodayHeading", "missionsDaily", lists[1], isInitiallyExpanded: false));
        foreach (var part in (GameObject[])[missions, today, headings]) part.InWide(Right, 0, BelowTheMenu);
        // It stands on the window of the pause and grows upwards, over numbers that this window shows too.
        var helps = Kit.Box("Helps").Fill().InWide(Right, BelowTheMenu, 1280).With(
            Kit.Box("AboveThePause").At(Top, 68, -104, 540, 124).With(Kit.Column("BuffContainer", 0).At(Bottom, 0, 0, 540, 0).And<FitSize>()));
        var view = Kit.Box("GameView").Fill().With(helps, missions, today, headings).Hidden();
        // Where the messages about missions come, which wait for it: any lower it would hide the marks over the animals.
        // It is read at a gallop, so its letters are as large as theirs. On its left are the coins of the ride.
        var hint = Kit.Panel("NowTryTo", Look.Glass, radius: 30).At(Top, 74, -NotificationBar.FromTop, 540, 96)
            .And<Entrance>().And<ReadsInOrder>().Hidden().With(
                Kit.Icon("Icon", "elephant", 70).At(Left, 14),
                Kit.Text("Text", "", Theme.Head.At(27).In(Colour.White), Left, wraps: true).BestFit().Fill(98, 6, 20, 6));
        var signs = MissionSigns.Build();
        var clock = Kit.Text("Clock", "", Theme.Number.At(46)).At(Top, 22, -112, 130, 56).With(Kit.Icon("Icon", "stopwatch", 48).At(Left, -36)).Hidden();
        var complete = Kit.Text("Complete", "", Theme.Hero.At(64)).At(Top, 0, -UIController.CompleteFromTop, 600, 84).Hidden();
        var clockInARun = Kit.Box("MissionClock").Fill().ShownIn(HudStates.GameStart).With(clock, complete)
            // It has no seconds to show during a pause, and alone it would stand in front of the menu.
            .And<ShownWhile>(s => (s.Part, s.Rule) = (clock.Find("Icon")!, static () => GM.Existing is not { gameState: GameState.Paused }))
            .PartsFor<UIController>(hud => hud.missionCompleteText = complete.Get<Text>());
        return Kit.Box("MissionGame").Fill().With(signs, clockInARun, view, hint).And<UIMissionGame>(g =>
        {
            (g.gameView, g.NowTryToArea, g.clock, g.signs) = (view, hint, clock.Get<Text>(), signs.GetInChildren<MissionSigns>(hidden: true));
            (g.missionListPages, g.missionViewDropdowns) = ([.. lists], headings.All<UIMissionViewDropdown>());
        });
    }

    /// <summary>The list stands on its heading, and grows upwards.</summary>
    static GameObject List(string name, EnabledPages pages)
    {
        var content = Kit.Column("Content", 0, Bottom).At(Bottom, 0, 80, MissionPages.Width + 8, 0).And<FitSize>();
        return Kit.Box(name).Fill()
            .With(content).And<UIMissionView>(v => (v.pageLayout, v.enabledPages, v.viewLocation) = (content, pages, MissionViewLocations.gameView));
    }

    /// <summary>The note beside the button for missions, above the play button.</summary>
    [Template("HUD/MissionZoo")]
    static GameObject InTheZoo()
    {
        var words = Kit.Text("Text", "", Theme.Head.At(25), Left).Wide(Bottom, 12, 34, 88, 18);
        var note = Kit.Panel("ZooMissions", Look.Card, radius: 22).At(BottomLeft, 124, 0, 390, 84).AboveTheBar(54).And<Entrance>().And<Button>().And<ReadsInOrder>().With(
            Kit.Icon("Picture", "airship", 66).At(Left, 12),
            Kit.Text("About", "", Theme.Small, Left).Term("missionsForTheShip").Wide(Top, -11, 26, 88, 18),
            words).Hidden();
        var besideTheBar = Kit.Box("BesideTheBar").Fill().With(note.OnClick(static () => UIController.Instance.ShowMissions()));
        var atHome = Kit.Box("SettingsView").Fill().ShownIn(HudStates.ZooOpen).With(besideTheBar)
            .And<ShownWhile>(s => (s.Part, s.Rule) = (besideTheBar, static () => UIController.Instance.zoo.Live is { barBot: { Shown: true } }));
        return Kit.Box("MissionZoo").Fill().With(atHome).And<UIMissionZoo>(z => (z.note, z.words) = (note, words.Get<Text>()!));
    }
}
