namespace Trovano;

// Coins from the shop bring special guests to the zoo.
public sealed partial class PaymentManager
{
    public void StartIAPCruise(int passengerCount, TourType cruiseLevel, bool saleCruise) => Run(Tour(passengerCount, cruiseLevel, saleCruise));

    static Steps Tour(int passengerCount, TourType cruiseLevel, bool saleCruise)
    {
        while (CameraController.Instance.logo3dAngled is { Alive: true, On: true }) yield return Waits.NextFrame;
        UIController.Instance.HideShop(UIController.eShopClosedReason.PURCHASE_ZOO_TOUR);
        var ships = ZooAirshipManager.Instance;
        if (!ships.IsAirshipLoaded())
        {
            ZooManager.Instance.cruiseCount.Value++;
            EventTimer.Instance.StartEventTimer("cruiseStarted");
            ships.currentPunterCount.Value = 0;
        }
        // Whoever buys them on his way, in a ride or during a cruise first sees what that has brought, there and at home.
        if (!ships.IsAtRest)
            while (GM.Instance.IsOnTheWay || !UIPopupManager.IsDeckInView || UIPopupManager.Instance.IsGreeting) yield return Waits.NextFrame;
        if (ships.lastAirshipLoaded != ZooAirshipType.REGULAR)
            yield return Waits.All(GM.Instance.ZooToZooCoroutine(ZooAirshipType.REGULAR, ZooTransitionReason.None));
        // The visitors who already wait at the gates are let in first.
        while (!ships.IsAtRest) yield return Waits.NextFrame;
        ships.GetAirship()?.StartCruiseIAP(passengerCount, cruiseLevel, saleCruise);
    }
}
