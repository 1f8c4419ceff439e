using static Engine.Anchor;

namespace Trovano;

/// <summary>Unrolls below the metres of a run to tell how a mission goes, one message after another.</summary>
public sealed class NotificationBar : Singleton<NotificationBar>
{
    const float Width = 440, Height = 110, Margin = 28, TickWidth = 56, UnfoldSeconds = 0.2f, ShownSeconds = 0.8f, GapSeconds = 0.2f;

    /// <summary>The messages are shown below the metres, in front of the sky, where they cover neither the coins nor the track.</summary>
    internal const float FromTop = 112;

    /// <summary>The messages are shown lower while the air or the clock of a mission stands below the metres.</summary>
    internal static float HeightAbove =>
        UIController.Instance is { oxygenBar: { Alive: true, Object.On: true } } or { missionTimerText: { Alive: true, Object.Shown: true } } ? 64 : 0;

    /// <param name="OutlastsTheRide">True if nothing else tells it, so that it may be told after the ride as well.</param>
    readonly record struct NotificationEntry(string Text, int CurrentProgress, int TotalProgress, bool ShowCheckmark, bool OutlastsTheRide);

    readonly List<NotificationEntry> notifications = [];
    bool notificationsShowing;

    /// <summary>The message that can be read now.</summary>
    NotificationEntry? shown;

    /// <summary>Until then everything else waits for the message. Afterwards it stays to be read as long as nothing needs its place.</summary>
    double shownUntil;

    public Text notificationText = null!, notificationProgressText = null!;
    public Bar notificationProgressFill = null!;
    public GameObject notificationImageCheckmark = null!;
    public CanvasGroup notificationCanvasGroup = null!;

    [Template("HUD/NotificationBar")]
    static GameObject Build()
    {
        var words = Kit.Text("Text", "", Theme.Head.At(26).In(Colour.White), Left, wraps: true);
        var bar = Kit.Bar("Progress", 0, Hue.Gold, " ");
        var tick = Kit.Tick("Tick", TickWidth).At(Right, -20);
        var root = Kit.Panel("NotificationBar", Look.Glass, radius: 30).At(Top, 0, -FromTop, Width, Height).And<ReadsInOrder>().With(words, bar, tick);
        root.Add<NotificationBar>(n =>
        {
            (n.notificationText, n.notificationProgressText) = (words.Get<Text>()!, bar.GetInChildren<Text>()!);
            (n.notificationProgressFill, n.notificationImageCheckmark) = (bar.Get<Bar>()!, tick);
            n.notificationCanvasGroup = root.Add<CanvasGroup>(static g => (g.Alpha, g.BlocksRaycasts) = (0, false));
        });
        return root;
    }

    public void AddNotification(string s, float currentProgress, float totalProgress, bool showCheckmark, bool outlastsTheRide = false)
    {
        var entry = new NotificationEntry(s, (int)MathF.Round(currentProgress), (int)MathF.Round(totalProgress), showCheckmark, outlastsTheRide);
        // A message that is being shown gets its new count at once. Otherwise "1/2" would stand beside the cheer for the second step.
        int waiting = notifications.FindIndex(other => other.Text == s);
        if (s == shown?.Text) Write(entry);
        else if (waiting >= 0) notifications[waiting] = entry;
        else notifications.Add(entry);
        if (!notificationsShowing) Run(NotificationLoop());
    }

    /// <summary>Drops the messages about the ride. The results tell the same, and in a later ride they would be wrong.</summary>
    public void CancelNotifications()
    {
        StopRoutines();
        if (Time.Real < shownUntil && shown is { } unread) notifications.Insert(0, unread);
        notifications.RemoveAll(static entry => !entry.OutlastsTheRide);
        shown = null;
        notificationsShowing = false;
        notificationCanvasGroup.Alpha = 0;
        if (notifications.Count > 0) Run(NotificationLoop());
    }

    /// <summary>False as soon as the message would make way.</summary>
    public bool IsTelling => notificationCanvasGroup.Alpha > 0 && Time.Real < shownUntil;

    /// <summary>The cheer for a catch, what a grown ship brings, a fall, the end of a ride and the crew have the screen to themselves.</summary>
    static bool IsAnythingElseTold => TimeManager.Instance.Paused
        || UIController.Instance.uiAnim?.State().Name is HudStates.GameOverMissions or HudStates.GameOverBars or HudStates.GameOver
        || ZooAirshipManager.Existing?.GetAirship() is { currentState: ZooAirshipState.TRANSITION_IN or ZooAirshipState.UPGRADING }
        || UIController.Instance is { missionGame: { Alive: true, NowTryToArea.Shown: true } } or { reviveOfferBar: { Alive: true, Shown: true } }
        || IsTheCrewSpeaking || IsOutOfSight;

    /// <summary>The ride has ended and its results or the way home follow, or a window or a short text covers the place of the messages.</summary>
    static bool IsOutOfSight => GM.Existing is { IsOnTheWay: true } or { gameState: not GameState.Zoo, Ride.IsOver: true }
        || UIBackController.Here is { HasWindow: true } || UIToast.IsShown;

    /// <summary>The box with the crew's words covers the place of the messages.</summary>
    static bool IsTheCrewSpeaking =>
        TutorialController.Existing?.tutorialTextBox.Live is { Object.Shown: true } || CutsceneManager.Existing?.chatBox is { Object.Shown: true };

    Steps NotificationLoop()
    {
        notificationsShowing = true;
        while (notifications.Count > 0)
        {
            do yield return NextFrame;
            while (IsAnythingElseTold);
            var next = notifications[0];
            notifications.RemoveAt(0);
            yield return All(ShowNotification(next));
            yield return Seconds(GapSeconds);
        }
        notificationsShowing = false;
    }

    void Write(NotificationEntry entry)
    {
        (shown, shownUntil) = (entry, Time.Real + UnfoldSeconds + ShownSeconds);
        notificationText.Value = entry.Text;
        notificationImageCheckmark.On = entry.ShowCheckmark;
        // Long texts are written smaller, so they get the tick's room while there is none.
        float beside = Margin + (entry.ShowCheckmark ? TickWidth : 0);
        Place(notificationText.Object, Top, -10, 48, beside);
        Place(notificationProgressFill.Object, Bottom, 16, 34, beside + (entry.ShowCheckmark ? 12 : 0));
        notificationProgressFill.Part = entry.TotalProgress > 0 ? entry.CurrentProgress / (float)entry.TotalProgress : 0;
        notificationProgressText.Write($"{entry.CurrentProgress}/{entry.TotalProgress}");
    }

    /// <summary>In Arabic the tick stands at the left.</summary>
    static void Place(GameObject part, Anchor edge, float y, float height, float beside) =>
        part.Wide(edge, y, height, Texts.RightToLeft ? beside : Margin, Texts.RightToLeft ? Margin : beside);

    Steps ShowNotification(NotificationEntry entry)
    {
        Write(entry);
        double readUntil = Time.Real + UIToast.SecondsToRead(entry.Text);
        Object.Rect.AnchoredPosition = new(0, -FromTop - HeightAbove);
        notificationCanvasGroup.Alpha = 1;
        yield return All(Unfold(from: 0, to: 1));
        // Below the air or a clock it would hide the end of the track for too long.
        while (!IsAnythingElseTold && (Time.Real < shownUntil || Time.Real < readUntil && notifications.Count == 0 && HeightAbove == 0))
            yield return NextFrame;
        // A message that was interrupted is shown again later.
        if (Time.Real < shownUntil && shown is { } unread) notifications.Insert(0, unread);
        shown = null;
        yield return All(Unfold(from: 1, to: 0));
        notificationCanvasGroup.Alpha = 0;
    }

    /// <summary>Ends at once when something else is told, so that the message makes way.</summary>
    Steps Unfold(float from, float to)
    {
        for (var time = new TweenTime(UnfoldSeconds, EaseType.SineInOut, unscaled: true); !IsAnythingElseTold && time.Next();)
        {
            Object.LocalScale = new(1, float.Lerp(from, to, time.Part), 1);
            yield return NextFrame;
        }
    }
}
