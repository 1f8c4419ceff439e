using static Engine.Anchor;

namespace Trovano;

/// <summary>Covers the game while it waits for an answer from outside. It closes by itself after some time.</summary>
public sealed class OstrixLoading : Component
{
    static readonly PerGame<OstrixLoading?> shown = new(static () => null);

    const float DegreesPerSecond = 260, SecondsPerDot = 1.3f;

    public GameObject ring = null!;
    public Text words = null!;

    string message = "";
    int dots = -1;

    [Template("Ostrix/Prefabs/UI/OstrixLoading")]
    static GameObject Build()
    {
        var ring = Kit.Box("Ring").Fill(26, 26, 26, 26).And<RingBar>(static r => (r.Width, r.Part) = (14, 0.7f));
        // With an empty UIBack the back key does nothing while this is shown.
        var words = Kit.Text("Words", "", Theme.Big.At(34)).At(Centre, 0, -136, 640, 60);
        return Kit.Screen("OstrixLoading").And<OstrixLoading>(l => (l.ring, l.words) = (ring, words.Get<Text>()!)).And<UIBack>().With(
            Kit.Panel("Disc", Look.Glass, radius: 90).At(Centre, 0, 0, 180, 180).With(ring), words);
    }

    // Uses real time, because the game may be paused.
    public override void OnUpdate()
    {
        ring.LocalEuler = new(0, 0, (float)(-Time.Real * DegreesPerSecond % 360));
        int now = (int)(Time.Real / SecondsPerDot) % 4;
        if (message == "" || now == dots) return;
        dots = now;
        words.Value = message + new string('.', dots);
    }

    public static bool IsLoading => shown.Value.Alive;

    /// <param name="message">Says what the game waits for.</param>
    public static void ShowLoading(float displayTime, string message = "")
    {
        if (!IsLoading) shown.Value = GamePrefabsLoader.LoadUiPrefabs("OstrixLoading")?.Get<OstrixLoading>();
        shown.Value?.message = message;
        shown.Value?.ShowLoadingAutoClose(displayTime);
    }

    public static void HideLoading()
    {
        shown.Value.Live?.Object.Destroy();
        shown.Value = null;
    }

    void ShowLoadingAutoClose(float displayTime)
    {
        StopRoutines();
        Run(DelayedCloseLoading(displayTime));
    }

    static Steps DelayedCloseLoading(float displayTime)
    {
        yield return RealSeconds(displayTime);
        HideLoading();
    }
}
