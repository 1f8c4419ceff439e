namespace Trovano;

/// <summary>
/// Sits on the big button below a photo and says where it leads: from the farm to the savannah, after the first ride there home, otherwise
/// on with the ride.
/// </summary>
sealed class RideOnOrHome : Component
{
    public override void OnEnable()
    {
        var lesson = TutorialController.Existing?.activeState;
        bool goesHome = lesson == eTutorialState.Savannah;
        Object.Term(goesHome ? "captureToZoo" : lesson == eTutorialState.Active ? "captureToSavannah" : "captureRideOn");
        // The animal from the farm has no zoo to go to yet.
        Object.Parent?.Find("Zoo")?.On = !goesHome && lesson != eTutorialState.Active;
    }
}
