namespace Trovano;

/// <summary>
/// Opens the windows that greet the player in the zoo, one at a time. A feature adds a routine that opens its window and ends when the
/// window is closed.
/// </summary>
public sealed partial class UIPopupManager : OstrixSingleton<UIPopupManager>
{
    readonly Queue<(Steps Routine, bool IsOwed)> uiExePopQueue = [];
    bool airTransitionInFinsh;
    Routine? runner;

    /// <summary>Set by a routine whose window stays open. The queue then waits until <see cref="ContinuePopupExecute"/> is called.</summary>
    public bool IsSkipCurrentPopup { get; set; }

    /// <summary>When set, no window greets the player after this run, because something else is shown then.</summary>
    public bool IsIngoreGameToZooPopup { get; set; }

    public override void OnCreate()
    {
        base.OnCreate();
        OstrixEventManager.Instance.Register(OstrixEventKey.AIRSHIP_TRANSITION_IN_COMPLETE, this, OnListener);
        uiPushOnlineData = UIPushOnlineData.Create();
        CheckAndResetData(saveData: true);
    }

    /// <summary>The event tells whether the airship has arrived.</summary>
    void OnListener(EventData? data) => airTransitionInFinsh = EventDataUtils.GetValue(data, airTransitionInFinsh);

    /// <summary>False while the player looks at a page: the one for which he came home, one that a link has opened, or a pen's.</summary>
    internal static bool IsDeckInView => ZooAirshipManager.Instance.IsAtRest && UIBackController.Here is not { HasWindow: true }
        && UIController.Instance.zooAnimalInfoPanel.Live is not { isShowing: true };

    public bool IsRunning => runner is { Done: false };

    /// <summary>Whether a window greets the player or waits to do so.</summary>
    public bool IsGreeting => IsRunning || uiExePopQueue.Count > 0;

    /// <param name="isOwed">True if the window brings something that the player has paid for or earned. It then doesn't count as one that
    /// opens by itself.</param>
    public void EnqueuePopupExecuteQueue(Steps? routine, bool isOwed = false)
    {
        if (routine is not null) uiExePopQueue.Enqueue((routine, isOwed));
    }

    public void ContinuePopupExecute()
    {
        // A dialog that closes in a ride goes on here too, but the windows greet the player at home.
        if (IsRunning || GM.Instance.gameState is GameState.Game or GameState.Paused) return;
        IsSkipCurrentPopup = false;
        runner = Run(RunPop());
    }

    /// <summary>Opens the waiting windows, unless young or new animals are presented first. Those start the queue when they are done.</summary>
    public void PopupQueueExecute()
    {
        if (OstrixSDKManager.HasDeeplink() || BreedingManager.Instance.HasBabyToShow
            || AnimalCaptureController.Instance.HasRecentlyCapturedAnimals()) return;
        ContinuePopupExecute();
    }

    /// <summary>Removes all waiting windows except those that the player is owed. A window that is open stays.</summary>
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
        while (uiExePopQueue.Count > 0)
        {
            yield return FrameEnd;
            while (!airTransitionInFinsh || !IsDeckInView || AntiAddictionManager.Instance.IsTelling || ZooAirshipManager.Instance.IsWelcoming
                || UIToast.IsShown)
                yield return NextFrame;
            // The queue may have been cleared in the meantime.
            if (!uiExePopQueue.TryDequeue(out var popup)) yield break;
            // It may have been set on a page behind which the windows waited.
            IsSkipCurrentPopup = false;
            int began = Time.Frame;
            // As a routine of its own: if it fails, the other windows still open.
            yield return Run(popup.Routine);
            if (!popup.IsOwed && HasShown(began)) HaveGreeted();
            if (IsSkipCurrentPopup) yield break;
        }
    }
}
