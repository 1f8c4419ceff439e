using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// A small round sign for each mission at the edge of a ride. Its rim fills with the mission's progress, it jumps when something counts,
/// and it turns golden when the mission is done. So nothing ever covers the track.
/// </summary>
public sealed class MissionSigns : Component
{
    const float Size = 74, Gap = 10, LeapSeconds = 0.35f, Leap = 0.35f;

    sealed class Sign
    {
        public required GameObject Object;
        public required RingBar Rim;
        public required GameObject Tick;
        public Mission? Mission;
        public float SinceLeap = LeapSeconds;
        public bool IsDone;
    }

    readonly List<Sign> signs = [];

    static UIController Hud => UIController.Instance;

    public static GameObject Build() =>
        Kit.Box("SignsOfARun").At(TopLeft, 18, -150, Size, 3 * (Size + Gap)).Outermost().ShownIn(HudStates.GameStart)
            .With(
                Kit.Column("Signs", Gap).Fill().And<MissionSigns>(),
                Kit.Text("Count", "", Theme.Number.At(32)).BestFit().At(TopLeft, 0, 0, Size, Size).Hidden().Is(out Text count))
            .PartsFor<UIController>(hud => hud.missionProgressNumberText = count);

    /// <summary>Also called when the ride goes on after a pause, with what it has completed by then.</summary>
    public override void OnEnable()
    {
        signs.Clear();
        foreach (var old in Object.Children) old.DestroyNow();
        HideWords();
        if (GM.Instance.activeWorldState is not (ActiveWorldState.Normal or ActiveWorldState.Special_Event)) return;
        foreach (var slot in MissionManager.Instance.GetActiveMissionController()?.trackedMissions ?? [])
            if (slot.missionInstance is { status: not MissionStatus.rewarded } mission) signs.Add(Add(mission));
    }

    /// <summary>A pause, or the end of the ride, stops these two half-way. They would stay in front of the pause menu, and in the next ride.</summary>
    public static void HideWords()
    {
        Hud.missionProgressNumberText.Live?.Object.On = false;
        Hud.missionCompleteText.Live?.Object.On = false;
    }

    Sign Add(Mission mission)
    {
        var rim = Kit.Box("Rim").Fill().And<RingBar>(static r => r.Width = 8);
        var tick = Kit.Tick("Done", 40).At(BottomRight, 6, -6);
        tick.On = mission.status == MissionStatus.complete;
        var sign = Kit.Panel("Sign", Look.Glass, radius: Size / 2).Sized(Size, Size).With(MissionPicture.Build(mission, Size * 0.78f).At(Centre), rim, tick);
        return new() { Object = Object.Add(sign), Rim = rim.Get<RingBar>()!, Tick = tick, Mission = mission, IsDone = tick.On };
    }

    public void Flash(Mission mission)
    {
        int place = signs.FindIndex(sign => sign.Mission == mission);
        if (place < 0) return;
        signs[place].SinceLeap = 0;
        Hud.missionProgressNumberText.Live?.Object.Rect.AnchoredPosition = new(0, -place * (Size + Gap));
        Hud.FlashMissionProgressNumber(mission.StepsDone, (int)mission.taskTarget);
    }

    public override void OnUpdate()
    {
        foreach (var sign in signs)
        {
            var mission = sign.Mission!;
            bool done = mission.status != MissionStatus.active;
            float share = done ? 1 : mission.Share;
            if (MathF.Abs(sign.Rim.Part - share) > 0.005f) sign.Rim.Part = share;
            if (done && !sign.IsDone)
            {
                (sign.IsDone, sign.Tick.On, sign.SinceLeap) = (true, true, 0);
                Hud.FlashMissionComplete();
            }
            if (sign.SinceLeap >= LeapSeconds) continue;
            sign.SinceLeap += Time.Step;
            sign.Object.LocalScale = new(1 + Leap * MathF.Sin(MathF.PI * Math.Min(sign.SinceLeap / LeapSeconds, 1)));
        }
    }
}
