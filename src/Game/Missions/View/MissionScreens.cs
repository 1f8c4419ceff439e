using static Engine.Anchor;
using static Trovano.UIMissionView;

namespace Trovano;

/// <summary>Where missions appear on the HUD.</summary>
static class MissionScreens
{
    [Template("HUD/MissionGame")]
    static GameObject InARun()
    {
        var pages = Kit.Column("Content", 0, Bottom).At(Bottom, 0, 26, MissionPages.Width + 8, 0).And<FitSize>();
        var effects = Kit.Column("BuffContainer", 0).At(Top, 46, -104, 500, 0).And<FitSize>();
        var list = Kit.Box("MissionList").Fill().With(pages, effects).And<UIMissionView>(v =>
            (v.pageLayout, v.enabledPages, v.viewLocation) = (pages, EnabledPages.GENERIC_PROGRESS | EnabledPages.GENERIC_TIMER | EnabledPages.OCEAN | EnabledPages.EVENT_BOSS | EnabledPages.RETURN, MissionViewLocations.gameView));
        var view = Kit.Box("GameView").Fill().With(list).Hidden();
        var hint = Kit.Toast("elephant", "", 560, "NowTryTo").At(Top, 0, -190).And<Entrance>().Hidden();
        hint.GetInChildren<Text>(hidden: true)!.Object.Term("nowTryElephant");
        var signs = MissionSigns.Build();
        var clock = Kit.Text("Clock", "", Theme.Number.At(46)).At(Top, 22, -112, 130, 56).With(Kit.Icon("Icon", "stopwatch", 48).At(Left, -36)).Hidden();
        var clockInARun = Kit.Box("MissionClock").Fill().And<HudScreen>(static s => s.ShownIn = ["UI_gameStart"]).With(clock);
        return Kit.Box("MissionGame").Fill().With(signs, clockInARun, view, hint).And<UIMissionGame>(g =>
            (g.gameView, g.missionList, g.NowTryToArea, g.clock, g.signs) = (view, list.Get<UIMissionView>(), hint, clock.Get<Text>(), signs.GetInChildren<MissionSigns>(hidden: true)));
    }

    [Template("HUD/MissionZoo")]
    static GameObject InTheZoo() => Kit.Box("MissionZoo").Fill().And<UIMissionZoo>();
}
