namespace Trovano;

/// <summary>
/// Greets the player in the zoo with one window at a time. A feature hands in a routine that opens its window and ends when
/// the window is closed.
/// </summary>
public sealed partial class UIPopupManager : OstrixSingleton<UIPopupManager>
{
    readonly Queue<(Steps Routine, bool IsOwed)> uiExePopQueue = [];
    bool airTransitionInFinsh;
    Routine? runner;

    /// <summary>A window stays open after its routine; the queue waits until <see cref="ContinuePopupExecute"/>.</summary>
    public bool IsSkipCurrentPopup { get; set; }

    /// <summary>The next arrival from a run opens something of its own.</summary>
    public bool IsIngoreGameToZooPopup { get; set; }

    public override void OnCreate()
    {
        base.OnCreate();
        OstrixEventManager.Instance.Register(OstrixEventKey.AIRSHIP_TRANSITION_IN_COMPLETE, this, OnListener);
        uiPushOnlineData = UIPushOnlineData.Create();
        CheckAndResetData(saveData: true);
    }

    /// <summary>The airship flies in, or has arrived.</summary>
    void OnListener(EventData? data) => airTransitionInFinsh = EventDataUtils.GetValue(data, airTransitionInFinsh);

    public bool IsRunning => runner is { Done: false };

    /// <summary>A window greets the player, or waits to.</summary>
    public bool IsGreeting => IsRunning || uiExePopQueue.Count > 0;

    /// <param name="isOwed">It brings what the player has paid for or earned, and does not count as a window that opens unasked.</param>
    public void EnqueuePopupExecuteQueue(Steps? routine, bool isOwed = false)
    {
        if (routine is not null) uiExePopQueue.Enqueue((routine, isOwed));
    }

    public void ContinuePopupExecute()
    {
        if (IsRunning) return;
        IsSkipCurrentPopup = false;
        runner = Run(RunPop());
    }

    /// <summary>Young animals, and those just caught, are presented first; they start the queue when they are done.</summary>
    public void PopupQueueExecute()
    {
        if (OstrixSDKManager.HasDeeplink() || BreedingManager.Instance.HasBabyToShow
            || AnimalCaptureController.Instance.HasRecentlyCapturedAnimals()) return;
        ContinuePopupExecute();
    }

    /// <summary>A window that is open stays, and who waits for the next one still comes after it. What the player is owed is his, and comes when it can.</summary>
    public void ClearUIPopupQueue()
    {
        for (int left = uiExePopQueue.Count; left > 0; left--)
            if (uiExePopQueue.Dequeue() is { IsOwed: true } debt) uiExePopQueue.Enqueue(debt);
    }

    public void StopPopup()
    {
        StopRoutines();
        ClearUIPopupQueue();
    }

    Steps RunPop()
    {
        while (!IsSkipCurrentPopup && uiExePopQueue.Count > 0)
        {
            yield return FrameEnd;
            while (!airTransitionInFinsh || AntiAddictionManager.Instance.IsTelling || ZooAirshipManager.Instance.IsWelcoming || UIToast.IsShown) yield return NextFrame;
            // It may have been called off meanwhile.
            if (!uiExePopQueue.TryDequeue(out var popup)) yield break;
            int began = Time.Frame;
            // On its own: one that fails must not keep the others from the player.
            yield return Run(popup.Routine);
            if (!popup.IsOwed && HasShown(began)) HaveGreeted();
        }
    }
}
