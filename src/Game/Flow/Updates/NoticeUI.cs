using static Engine.Anchor;

namespace Trovano;

/// <summary>A card that tells of something new in the game.</summary>
public sealed class NoticeUI : WindowScreen
{
    const float Width = 620, Height = 760, Picture = 300;

    GameObject clock = null!;

    [Template("Ostrix/Prefabs/UI/notice/PvPUpdateRoot")]
    static GameObject Races() => Panel<NoticeUI>("noticeRacesTitle", Hue.Red, Width, Height, static notice =>
    [
        Kit.Showcase(Hue.Red, Picture + 40,
            Kit.Icon("Flag", "finish", Picture).At(Centre, 0, 4, Picture, Picture),
            Marks.Clock(static () => PVPManager.Instance.SecondsLeftInSeason).At(BottomRight, -18, 18, 140, 40).Is(out notice.clock)),
        Kit.Text("Words", "", Theme.Body.At(29), wraps: true).Term("noticeRaces").Wide(Bottom, 158, 170, 44, 44).BestFit(),
        Kit.Button("Close", Hue.Green, "", style: Theme.Big.At(40)).Main().Term("noticeGo").At(Bottom, 0, 40, 320, 104).OnClick(notice, static n => n.ToTheRaces()),
    ]);

    /// <summary>Between two seasons there is nothing to count.</summary>
    public override void OnEnable() => clock.On = PVPManager.Instance.IsSeasonRunning();

    public void OnClose() => Close();

    void ToTheRaces()
    {
        OnClose();
        PVPManager.Instance.ui.ShowMainUI();
    }
}
