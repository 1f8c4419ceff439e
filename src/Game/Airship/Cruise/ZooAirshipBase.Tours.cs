/*
 * Plays a bought tour, from the view of the stern to the closing of the gates. StartCruiseIAP
 * hands CruiseSequenceIAP to Display. That sequence moves the camera, opens the gates and starts
 * ShipLeave without waiting for it, so the menus return while guests still board. The state is
 * CRUISE from the start until half a second after the gates.
 */
namespace Trovano;

// Tours that the player has bought bring special guests. Afterwards the visitors leave again.
public partial class ZooAirshipBase
{
    public Particles?[] currencyPfx = [];
    public Particles? confettiPfx;

    public void PlayConfettiPfx(bool isPlaying)
    {
        if (isPlaying) confettiPfx?.Play();
        else confettiPfx?.Stop();
    }

    public void SpawnCurrency()
    {
        // A picked slot may be null, and then there is neither burst nor sound.
        if (currencyPfx.Length == 0 || World.Dice.Pick(currencyPfx) is not { } burst) return;
        burst.Emit(1);
        AudioGlobal.FXFireworks(burst.Object);
    }

    Steps ShipLeave(int passengerCount, TourType tourType)
    {
        const float stay = 8;
        yield return All(VisitorPathManager.Instance.BoardPunters(passengerCount, tourType));
        yield return Seconds(stay);
        // A new TourType falls to limoLeave here but to loadPunters on arrival, so extend both
        // choices together.
        zooAnim?.SetTrigger(tourType is TourType.OpenBusiness or TourType.IAPSmall ? "balloonLeave" : "limoLeave");
        EconomyManager.Instance.ShopButtonsInteractible();
        AudioGlobal.ZooGatesClose(airshipType);
    }

    public void StartCruiseIAP(int passengerCount, TourType tourType, bool saleCruise) => Display(CruiseSequenceIAP(passengerCount, tourType, saleCruise));

    Steps CruiseSequenceIAP(int passengerCount, TourType tourType, bool saleCruise)
    {
        const float flight = 300, beforeGates = 0.75f;
        // Leaving before the state is set keeps the ship from staying in CRUISE.
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is not { } levels) yield break;
        var hud = UIController.Instance;
        currentState = ZooAirshipState.CRUISE;
        cruiseFinishSequence = false;
        DeselectAll();
        if (!saleCruise) hud.HideMenu();
        hud.HideShop(UIController.eShopClosedReason.PURCHASE_ZOO_TOUR);
        yield return Seconds(0.1f);
        hud.uiAnim?.ResetTrigger(UIController.animTriggerZooCruiseIAPComplete);
        hud.InvokeAnimation(UIController.animTriggerZooCruiseIAPEnter);
        hud.zoo.Live?.LayerPassengerReady(false);

        var eye = CameraTargetZoo.Instance;
        float stern = eye.bottomLeft!.Position.Z;
        while (!saleCruise && eye.Position.Z > stern)
        {
            Helper2D.SetPosZ(eye.Object, eye.Position.Z - flight * Time.Step);
            yield return NextFrame;
        }
        // The last step may pass the stern: 2 away with a step of 5 ends 3 beyond. This corrects
        // it, and takes a sale cruise there at once.
        Helper2D.SetPosZ(eye.Object, stern);
        yield return Seconds(beforeGates);
        bool byLimousine = tourType is TourType.IAPMedium or TourType.IAPLarge;
        if (byLimousine) AudioGlobal.LimoDoorOpen();
        yield return All(OpenGates(byLimousine ? "limoArrive" : "loadPunters"));
        Run(ShipLeave(passengerCount, tourType));
        yield return Seconds(0.5f);
        currentState = ZooAirshipState.INTERACTABLE;
        hud.InvokeAnimation(UIController.animTriggerCruiseSequenceFinished);
        if (levels.GetNextUpgrade() is not null) hud.ShowZooMissions();
        if (!saleCruise) yield return All(FollowVisitors());
    }
}
