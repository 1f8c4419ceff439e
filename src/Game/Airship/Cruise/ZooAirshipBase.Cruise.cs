using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// The zoo opens: what it is worth is told pen by pen, the visitors are counted, come aboard, and pay.
public partial class ZooAirshipBase
{
    bool cruiseCheckAdDoing, cruiseDoublePassengers, cruiseFinishSequence;

    /// <summary>The numbers are on show, and the player may open the gates.</summary>
    public bool IsWaitingForGates { get; private set; }

    /// <summary>One at a time: of two, each would let its visitors in and pay for them.</summary>
    void Display(Steps visit)
    {
        display?.Stop();
        display = Run(visit);
    }

    Routine? display;

    static ZooAirshipManager Ships => ZooAirshipManager.Instance;
    static ZooManager Zoo => ZooManager.Instance;

    public virtual void StartCruise(int passengerCount)
    {
        if (currentState != ZooAirshipState.CRUISE) Display(CruiseSequence(passengerCount));
    }

    /// <summary>The next ship of the tour cannot be reached: the visitors pay here.</summary>
    public void FinishInterruptedCruise(int passengerCount) => Display(CruiseEnd(passengerCount, Zoo.GetFamilyCount(passengerCount)));

    Steps CruiseSequence(int passengerCount)
    {
        const float afterSweep = 0.75f;
        currentState = ZooAirshipState.CRUISE;
        cruiseDoublePassengers = cruiseFinishSequence = IsWaitingForGates = false;
        int families = Zoo.GetFamilyCount(passengerCount);
        TutorialTextBox.Hide(StartFirstCruise);
        DeselectAll();
        yield return FrameEnd;
        yield return All(CruiseSequence_EnclosureTicketValues());
        yield return Seconds(afterSweep);
        if (Ships.HasPendingCruises())
        {
            // The visitors leave this ship: it is only a stop on the way.
            currentState = ZooAirshipState.TRANSITION_IN;
            Ships.StartNextCruise();
            yield break;
        }
        yield return All(CruiseEnd(passengerCount, families));
    }

    Steps CruiseEnd(int passengerCount, int families)
    {
        currentState = ZooAirshipState.CRUISE;
        yield return All(CruiseSequence_FinaliseTicketValue(families));
        IsWaitingForGates = true;
        while (!cruiseDoublePassengers && !cruiseFinishSequence && !ArePaidFor) yield return NextFrame;
        bool paidFor = !cruiseDoublePassengers && !cruiseFinishSequence;
        cruiseDoublePassengers |= paidFor;
        cruiseCheckAdDoing = false;
        int times = cruiseDoublePassengers ? AdManager.Instance.advertLogicData.GetOpenBusinessTimes() : 1;
        if (cruiseDoublePassengers)
        {
            passengerCount *= times;
            families *= times;
            yield return All(CruiseSequence_DisplayDoublePassengers(families, times));
        }
        while (!cruiseFinishSequence) yield return NextFrame;
        IsWaitingForGates = false;
        Announce(passengerCount);
        yield return All(OpenGates("loadPunters"));
        int paid = Pay(families, times);
        if (paidFor) AdToIAP_Ticket.Instance.useDoubleChance();
        Run(ShipLeave(passengerCount, TourType.OpenBusiness));
        yield return Seconds(0.5f);
        EndDisplay();
        PayChest.Pour(paid);
        yield return All(FollowVisitors());
    }

    /// <summary>In China more visitors may have been bought, a moment ago or with a code.</summary>
    static bool ArePaidFor => AdToIAP_Ticket.Existing is { IsHasDouble: true };

    void Announce(int passengerCount)
    {
        UIController.Instance.InvokeAnimation(UIController.animTriggerCruisePassengersEntering);
        UIController.Instance.zoo.Live?.LayerPassengerReady(false);
        Ships.currentPunterCount.Value = passengerCount;
        AudioGlobal.UpdatePunters(passengerCount);
    }

    /// <summary>For those who come by balloon or by limousine.</summary>
    Steps OpenGates(string arrival)
    {
        const float beforeAndAfter = 0.05f;
        EconomyManager.Instance.ShopButtonsUninteractible();
        zooAnim?.SetTrigger(arrival);
        AudioGlobal.ZooGatesOpen(airshipType);
        yield return Seconds(beforeAndAfter);
        yield return Seconds(zooAnim?.State().Length ?? 0);
        yield return Seconds(beforeAndAfter);
    }

    void EndDisplay()
    {
        OstrixDataManager.Instance.mIsCanVisit = false;
        currentState = ZooAirshipState.INTERACTABLE;
        Zoo.SetTimerText();
        UIController.Instance.InvokeAnimation(UIController.animTriggerCruiseSequenceFinished);
        if (npsManager.Instance.IsActive) return;
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.GetNextUpgrade() is not null) UIController.Instance.ShowZooMissions();
        if (IsTutorialStep_AirshipUpgrade(out string key) && Zoo.cruiseCount.Value > 1) TutorialTextBox.Show(key);
    }

    /// <summary>The camera goes along with the crowd and then back to where most of the ship is seen.</summary>
    Steps FollowVisitors()
    {
        const float way = 60, seconds = 7, secondsBack = 3;
        var eye = CameraTargetZoo.Instance;
        return eye.GlideAlong((eye.Position.Z + way, seconds), (eye.RestingPlace(this), secondsBack));
    }

    /// <summary>The player's button. It counts only while the display waits for it.</summary>
    public void CruiseSequence_Finish()
    {
        if (!IsWaitingForGates) return;
        IsWaitingForGates = false;
        currentState = ZooAirshipState.CRUISE;
        if (selectedEnclosure.Alive || selectedAdultAnimal.Alive || selectedBabyAnimal.Alive) DeselectAll();
        CameraTargetZoo.Instance.SetCameraAtBackOfShip();
        OstrixDataManager.Instance.mFirstOpenGatesVideoAd = false;
        cruiseFinishSequence = true;
        PaceVideos();
        if (npsManager.Instance.IsActive) Report.Event(ThinkingDataOpenBusinessConstants.EVENT_OPEN_BUSINESS, (ThinkingDataOpenBusinessConstants.PK_TOTAL_COUNT, 1));
        RateManager.Instance.AddOpenTimes();
        Zoo.openZoo++;
    }

    void PaceVideos()
    {
        var videos = AdManager.Instance;
        if (videos.IsCanAddMultiple(AdvertLogicType.open_business) || cruiseDoublePassengers) videos.ClearNoPlayTime(AdvertLogicType.open_business);
        else videos.AddNoPlayTime(AdvertLogicType.open_business);
    }

    /// <summary>A video was watched: more visitors come.</summary>
    public void CruiseSequence_DoublePassengers() => cruiseDoublePassengers = true;
}
