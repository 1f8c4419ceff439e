namespace Trovano;

/// <summary>The row of one of the week's missions, with a button that leads to the right place.</summary>
static class ClanMissionItem
{
    /// <summary>Low enough to show all four missions at once, because the reward requires all of them.</summary>
    const float Height = 126;
    public const float Gap = 8;

    public static GameObject Build(ClanMissionItemData mission)
    {
        bool done = mission.IsFinished();
        var right = Kit.Box("Right")
            .With(done ? Kit.Tick().At(Anchor.Centre) : Kit.RoundButton("Go", Hue.Green, "play", 76).At(Anchor.Centre).OnClick(() => Go(mission)));
        // The bar always shows a little progress, or it would not be seen as a bar.
        var row = MissionRow.Build($"Mission{mission.missionId}", Kit.Icon("Icon", ClanAims.Icon(mission.type), 74),
            mission.Title, mission.progress, mission.goal, done ? Hue.Gold : null, right, Height, room: 92);
        row.Find("Bar")!.Get<Bar>()!.Part = Math.Clamp((float)mission.progress / mission.goal, 0.01f, 1);
        return row;
    }

    static void Go(ClanMissionItemData mission)
    {
        PVPManager.Instance.ui.HideClanUI();
        EventMissionManager.GotoEvent(mission.type, mission.IsAllArea() ? "" : mission.scene.ToString(), mission.mode);
    }
}
