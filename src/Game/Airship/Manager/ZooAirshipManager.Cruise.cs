namespace Trovano;

// A cruise visits every airship that the player has, and ends on the one where it began.
public sealed partial class ZooAirshipManager
{
    /// <summary>The number of visitors on board.</summary>
    public readonly CloudInt currentPunterCount = new("currentPunterCount", 0, PersistenceType.HighestAndLatest);

    /// <summary>How many tours of each size were bought for the current cruise.</summary>
    public readonly CloudInt IAPTourOneCount = new("IAPTourOneCount", PersistenceType.Latest);
    public readonly CloudInt IAPTourTwoCount = new("IAPTourTwoCount", PersistenceType.Latest);
    public readonly CloudInt IAPTourThreeCount = new("IAPTourThreeCount", PersistenceType.Latest);

    readonly Queue<ZooAirshipType> cruiseOrder = [];

    /// <summary>Called when the cruise is over.</summary>
    public void ForgetVisitors()
    {
        currentPunterCount.Value = 0;
        ForgetTours();
    }

    public void ForgetTours() => IAPTourOneCount.Value = IAPTourTwoCount.Value = IAPTourThreeCount.Value = 0;

    /// <summary>Plans the cruise and returns its first airship.</summary>
    public ZooAirshipType SetCruiseOrder() => SetCruiseOrder(IsAirshipUnlocked);

    public ZooAirshipType SetCruiseOrder(Func<ZooAirshipType, bool> isUnlocked)
    {
        cruiseOrder.Clear();
        foreach (var type in Enum.GetValues<ZooAirshipType>())
            if (type != lastAirshipLoaded && isUnlocked(type)) cruiseOrder.Enqueue(type);
        cruiseOrder.Enqueue(lastAirshipLoaded);
        return cruiseOrder.Dequeue();
    }

    public bool HasPendingCruises() => cruiseOrder.Count > 0;

    public void StartNextCruise() => CruiseTo(cruiseOrder.Dequeue());

    public void CruiseTo(ZooAirshipType next) => Run(GoOn(next));

    /// <summary>Leaves out airships that cannot be reached, so that the visitors still come home and pay.</summary>
    Steps GoOn(ZooAirshipType next)
    {
        do
        {
            if (next == lastAirshipLoaded && GetAirship() is { } here)
            {
                here.StartCruise(currentPunterCount.Value);
                yield break;
            }
            yield return All(GM.Instance.ZooToZooCoroutine(next, ZooTransitionReason.Cruise));
            if (lastAirshipLoaded == next) yield break;
        }
        while (cruiseOrder.TryDequeue(out next));
        GetAirship()?.FinishInterruptedCruise(currentPunterCount.Value);
    }

    public void PlayConfettiPfx(bool isPlaying) => GetAirship()?.PlayConfettiPfx(isPlaying);
    public void SpawnCurrency() => GetAirship()?.SpawnCurrency();

    /// <summary>Called when the player opens the gates.</summary>
    public void UIResponse_FinishCruiseSequence()
    {
        if (GetAirship() is { IsWaitingForGates: false }) return;
        if (OstrixDataManager.Instance.IsGuideOpenBusiness())
        {
            OstrixDataManager.Instance.FinishGuideOpenBusiness();
            Report.GuidedStep(ThinkingDataTutorialNewConstants.STEP_OPEN_ZOO_GATES);
        }
        if (GetAirship() is not { } ship) return;
        ship.CruiseSequence_Finish();
        Deeds.OpenedTheGates();
        UIPopupManager.Instance.ContinuePopupExecute();
    }
}
