namespace Trovano;

/// <summary>One of the week's missions, with the way to where it is done.</summary>
static class ClanMissionItem
{
    /// <summary>The reward asks for all four, so all four are in sight.</summary>
    const float Height = 126;
    public const float Gap = 8;

    public static GameObject Build(ClanMissionItemData mission)
    {
        bool done = mission.IsFinished();
        var right = Kit.Box("Right").With(done ? Kit.Tick().At(Anchor.Centre) : Kit.RoundButton("Go", Hue.Green, "play", 76).At(Anchor.Centre).OnClick(() => Go(mission)));
        // However little is done, there is something to see.
        var row = MissionRow.Build($"Mission{mission.missionId}", Kit.Icon("Icon", ClanAims.Icon(mission.type), 74), mission.Title, mission.progress, mission.goal, done ? Hue.Gold : null, right, Height, room: 92);
        row.Find("Bar")!.Get<Bar>()!.Part = Math.Clamp((float)mission.progress / mission.goal, 0.01f, 1);
        return row;
    }

    static void Go(ClanMissionItemData mission)
    {
        PVPManager.Instance.ui.HideClanUI();
        EventMissionManager.GotoEvent(mission.type, mission.IsAllArea() ? "" : mission.scene.ToString(), mission.mode);
    }
}
