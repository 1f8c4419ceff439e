using static Engine.Anchor;

namespace Trovano;

/// <summary>Says in other places that a season runs, and how long it still does.</summary>
public sealed class PVPPushUI : Component
{
    GameObject unlockText = null!;
    Text timeText = null!;

    public static GameObject Build() => Kit.Panel("PVPPush", Look.Card).Sized(420, 150).And<PVPPushUI>(static ui => ui.Object.With(
        Kit.Icon("Icon", "finish", 100).At(Left, 18),
        Kit.Text("Time", "", Theme.Head.At(30), Left).At(Left, 136, 22, 260, 44).Is(out ui.timeText),
        Kit.Text("Unlock", "", Theme.Small.At(21), Left, wraps: true).Term("PvPPushUnlock").At(Left, 136, -28, 260, 60).Is(out ui.unlockText)));

    public override void OnEnable()
    {
        unlockText.On = !PVPManager.Instance.data.IsTutorialComplete;
        Run(CountDown());
    }

    Steps CountDown()
    {
        const int inHaste = 1, usual = 30;
        var races = PVPManager.Instance;
        int left = races.IsSeasonRunning() ? races.seasonData.endTimestamp - EventTimer.Instance.GetCurrTime() : 0, step = left <= SecondsIn.Day ? inHaste : usual;
        do
        {
            timeText.Value = OstrixGameUtils.GetDHM(left, 3);
            left -= step;
            yield return RealSeconds(step);
        }
        while (left >= 1);
    }
}
