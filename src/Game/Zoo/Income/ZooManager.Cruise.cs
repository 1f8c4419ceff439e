namespace Trovano;

// The button that opens the gates and starts a cruise.
public sealed partial class ZooManager
{
    public void UIResponse_StartCruise()
    {
        // The ship must not sail off while a pen is being built.
        if (IsGateShut || !ZooAirshipManager.Instance.IsAtRest) return;
        if (LearnsToBuild) Report.Step(ThinkingDataTutorialConstants.STEP_OPEN_ZOO_ + openZoo);
        StartCruise(true);
    }

    /// <summary>In the first lesson the gates stay shut, because the player is to build before he earns.</summary>
    public bool IsGateShut => openZoo == 0 && LearnsToBuild;

    bool LearnsToBuild => openZoo <= FirstCruises && GetGenusUpgradeLevel(GenusName.buffalo) >= 1 && GetTotalUpgradeCount(Area.Savannah) <= 2;

    public void StartCruise(bool isNewCruise)
    {
        var airships = ZooAirshipManager.Instance;
        // Two quick clicks must not run two cruises that both pay.
        if (airships.GetAirship() is { currentState: ZooAirshipState.CRUISE }) return;
        if (isNewCruise) airships.currentPunterCount.Value = 0;
        if (airships.GetAirship() is not { } airship) return;
        UpdateTicketRadio();
        var bus = OstrixEventManager.Instance;
        bus.PostNotify(OstrixEventKey.SUBSCRIBE_REFRESH_TICKET_COST_UI);
        Report.Event(HomeAnalyticConstants.OPEN_BUSINESS_CLICK);
        if (OstrixDataManager.Instance.IsGuideOpenBusiness()) EndFirstLesson();
        int passengers = GetPassengerCount();
        if (isNewCruise)
        {
            airships.SetCruiseTicketValue(TicketRadio * EntranceFee);
            var first = airships.SetCruiseOrder();
            if (first != airships.lastAirshipLoaded)
            {
                airships.CruiseTo(first);
                return;
            }
        }
        airship.StartCruise(passengers);
    }

    static void EndFirstLesson()
    {
        Report.Event(GuideAnalyticConstants.OPEN_BUSINESS_CLICK);
        Report.Step(ThinkingDataTutorialConstants.STEP_OPEN_ZOO_GATES, ThinkingDataTutorialNewConstants.STEP_OPEN_ZOO_CLICK);
        TutorialController.Instance.SetTutorialState(eTutorialState.Inactive);
    }
}
