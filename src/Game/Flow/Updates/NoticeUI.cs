/*
 * Builds the window that announces the races and leads the player to them. While the template is
 * built, the window receives its clock panel, and PVPPushUI receives the time and unlock texts.
 * OnEnable then decides whether the clock is seen, and the button goes through ToTheRaces.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A window that announces something new in the game.</summary>
public sealed class NoticeUI : WindowScreen
{
    const float Width = 620, Height = 760, Picture = 300;

    /// <summary>
    /// Assigned inside Races by Is(out notice.clock). OnEnable uses it without a null check, so the
    /// template must keep that call.
    /// </summary>
    GameObject clock = null!;

    [Template("Ostrix/Prefabs/UI/notice/PvPUpdateRoot")]
    static GameObject Races() => Panel<NoticeUI>("noticeRacesTitle", Hue.Red, Width, Height, static notice =>
    [
        Kit.Showcase(Hue.Red, Picture + 40,
            Kit.Icon("Flag", "finish", Picture).At(Centre, 0, 4, Picture, Picture),
            Kit.Panel("Clock", Look.Glass).At(BottomRight, -18, 18, 190, 40).Is(out notice.clock)
                .With(Kit.Text("Text", "", Theme.Number.At(23) with { LineWidth = 0, Drop = 2 }).Fill(8, 0, 8, 0).Is(out Text time))),
        Kit.Text("Words", "", Theme.Body.At(29), wraps: true).Term("noticeRaces").Wide(Bottom, 214, 116, 44, 44).BestFit(),
        Kit.Text("Unlock", "", Theme.Small.At(24), wraps: true).Term("PvPPushUnlock").Wide(Bottom, 152, 58, 44, 44).BestFit().Is(out var unlock),
        Kit.Box("Season").And<PVPPushUI>(push => (push.timeText, push.unlockText) = (time, unlock)),
        Kit.Button("Close", Hue.Green, "", style: Theme.Big.At(40)).Main().Term("noticeGo").At(Bottom, 0, 40, 320, 104)
            .OnClick(notice, static n => n.ToTheRaces()),
    ]);

    /// <summary>Between two seasons there is no time to show.</summary>
    public override void OnEnable() => clock.On = PVPManager.Instance.IsSeasonRunning();

    public void OnClose() => Close();

    void ToTheRaces()
    {
        // UpdateNoticeManager waits only until this window closes, not for the race screen opened
        // next.
        OnClose();
        PVPManager.Instance.ui.ShowMainUI();
    }
}
