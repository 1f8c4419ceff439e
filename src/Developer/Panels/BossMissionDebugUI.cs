/*
 * Lets a tester step through the boss missions and start one. The template builds the dialog and
 * ties its buttons to the panel, ShowBossMissionUI loads it or shows the living one, and
 * RefreshView turns the inherited selectIndex into the mission's text. OnActiveClick closes the
 * panel and replaces the tracked missions with the chosen boss. The open panel is held in a
 * PerGame field, where the static methods find it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Chooses the boss for the next ride.</summary>
public sealed class BossMissionDebugUI : SpecialBossNaviBaseUI
{
    public const int BossMissionPreIndex = BossMissionManager.FirstId;
    const float ToastSeconds = 1.5f;

    static readonly PerGame<GameObject?> open = new(static () => null);

    public Text bossMissionNameTxt = null!;

    static IReadOnlyList<BossMission> Bosses => BossMissionManager.Instance.bossMissions;

    /// <summary>
    /// The last valid index. With an empty list it is -1, and the lookups by ElementAtOrDefault
    /// then find nothing.
    /// </summary>
    public override int SelectMax => Bosses.Count - 1;

    [Template("Ostrix/Prefabs/UI/BossMissionDebugUI")]
    static GameObject Build()
    {
        var root = Kit.Dialog("BossMissionDebugUI", "Boss", Hue.Violet, 620, 420);
        var panel = root.Add<BossMissionDebugUI>();
        root.Add<UIBack>(b => b.hideUIEvent.Add(panel, static p => p.OnCloseClick()));
        root.Find("Panel")!.With(
            Kit.CloseButton().OnClick(panel, static p => p.OnCloseClick()),
            Kit.Text("Name", "", Theme.Head.At(30), wraps: true).Fill(110, 80, 110, 150).Set<Text>(text => panel.bossMissionNameTxt = text),
            Kit.RoundButton("Left", Hue.Blue, "left", 76).At(Left, 34, 30).OnClick(panel, static p => p.OnLeftClick()).Is(out panel.leftButton),
            Kit.RoundButton("Right", Hue.Blue, "right", 76).At(Right, -34, 30).OnClick(panel, static p => p.OnRightClick()).Is(out panel.rightButton),
            Kit.Button("Active", Hue.Green, "Appoint").Main().At(Bottom, 0, 36, 330, 100).OnClick(panel, static p => p.OnActiveClick()));
        return root;
    }

    public static void ShowBossMissionUI()
    {
        if (UIController.Existing is null) return;
        DeveloperConsole.Close();
        // A reference to a destroyed panel does not count, so a new one is loaded in its place.
        if (open.Value is not { Alive: true }) open.Value = GamePrefabsLoader.LoadUiPrefabs("BossMissionDebugUI");
        open.Value?.On = true;
    }

    public static void HideBossMissionUI()
    {
        open.Value.Live?.Destroy();
        open.Value = null;
    }

    /// <summary>Begins at the boss that is chosen at the moment.</summary>
    public override void Initialise()
    {
        // The option holds the number without BossMissionPreIndex: 3 looks for the id
        // BossMissionPreIndex + 3. FindIndex gives -1 when no boss has that id, and Max turns this
        // into the first entry.
        selectIndex = Math.Max(0, Bosses.ToList().FindIndex(static boss => boss.id == CheatOptions.Current.AppointBossion + BossMissionPreIndex));
        base.Initialise();
    }

    public override void RefreshView()
    {
        base.RefreshView();
        bossMissionNameTxt.Value = Bosses.ElementAtOrDefault(selectIndex)?.mission?.localizedDesc ?? "";
    }

    public void OnActiveClick()
    {
        // The panel closes whatever follows, so a refusal appears only as a toast and leaves the
        // missions as they were.
        HideBossMissionUI();
        if (Bosses.ElementAtOrDefault(selectIndex) is not { } boss) UIToast.ShowToast("No Animals", ToastSeconds);
        else if (ZooAirshipManager.Instance.lastAirshipLoaded != ZooAirshipType.REGULAR) UIToast.ShowToast("Need Nimbarium", ToastSeconds);
        else
        {
            // This comes before the missions are completed: a boss can take one of the places that become free.
            BossMissions.AppointBossion = boss.id % BossMissionPreIndex;
            Missions.CompleteAllMissions();
            BossMissionManager.Instance.setDefaultBossionMissionSpace();
            var missions = MissionManager.Instance.GetActiveMissionController();
            // New missions may have taken the places of the completed ones.
            missions?.trackedMissions.Clear();
            // Tracks the boss with the check switched off. Without an active controller this and
            // the clearing are skipped, yet ActivateBossMission still runs.
            missions?.TrackMission(boss.id, verifyMission: false);
            BossMissionManager.Instance.ActivateBossMission();
        }
    }

    public void OnCloseClick() => HideBossMissionUI();
}
