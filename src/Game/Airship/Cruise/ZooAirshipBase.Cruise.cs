using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// A cruise: the ticket price is added up pen by pen, the visitors are counted, come aboard, and pay.
public partial class ZooAirshipBase
{
    bool cruiseCheckAdDoing, cruiseDoublePassengers, cruiseFinishSequence;

    /// <summary>True while the numbers are shown and the player may open the gates.</summary>
    public bool IsWaitingForGates { get; private set; }

    /// <summary>Runs a cruise and stops the one before. Two at once would each let visitors in and pay for them.</summary>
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

    /// <summary>Called when the next airship of the cruise cannot be reached. The visitors then pay here.</summary>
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
            // The visitors go on to the next airship.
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
        while (!cruiseFinishSequence && !AreMorePromised) yield return NextFrame;
        cruiseDoublePassengers = !cruiseFinishSequence;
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
        if (cruiseDoublePassengers) AdToIAP_Ticket.Instance.useDoubleChance();
        Run(ShipLeave(passengerCount, TourType.OpenBusiness));
        yield return Seconds(0.5f);
        EndDisplay();
        PayChest.Pour(paid);
        yield return All(FollowVisitors());
    }

    /// <summary>For a film. In China the player may also have bought more visitors, or got them with a code.</summary>
    static bool AreMorePromised => AdToIAP_Ticket.Existing is { IsHasDouble: true };

    void Announce(int passengerCount)
    {
        UIController.Instance.InvokeAnimation(UIController.animTriggerCruisePassengersEntering);
        UIController.Instance.zoo.Live?.LayerPassengerReady(false);
        Ships.currentPunterCount.Value = passengerCount;
        AudioGlobal.UpdatePunters(passengerCount);
    }

    /// <summary>Plays the arrival of the vehicle that brings the visitors.</summary>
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

    /// <summary>The camera follows the visitors along the ship, and then goes back to where most of the ship can be seen.</summary>
    Steps FollowVisitors()
    {
        const float way = 60, seconds = 7, secondsBack = 3;
        var eye = CameraTargetZoo.Instance;
        return eye.GlideAlong((eye.Position.Z + way, seconds), (eye.RestingPlace(this), secondsBack));
    }

    /// <summary>Called by the button that opens the gates. Ignored unless the cruise is waiting for it.</summary>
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
        if (npsManager.Instance.IsActive)
            Report.Event(ThinkingDataOpenBusinessConstants.EVENT_OPEN_BUSINESS, (ThinkingDataOpenBusinessConstants.PK_TOTAL_COUNT, 1));
        RateManager.Instance.AddOpenTimes();
        Zoo.openZoo++;
    }

    void PaceVideos()
    {
        var videos = AdManager.Instance;
        if (cruiseDoublePassengers) videos.ClearNoPlayTime(AdvertLogicType.open_business);
        else if (videos.IsVideoAdReady()) videos.CountUnwatched(AdvertLogicType.open_business);
    }

    /// <summary>Called when the player has watched a film that brings more visitors.</summary>
    public void CruiseSequence_DoublePassengers() => AdToIAP_Ticket.Instance.OnVideoWatched();
}
