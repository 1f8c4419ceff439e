namespace Trovano;

/// <summary>On the big button below a photo, where the way leads: from the farm into the savannah, and from the first ride there home.</summary>
sealed class RideOnOrHome : Component
{
    public override void OnEnable()
    {
        var lesson = TutorialController.Existing?.activeState;
        bool goesHome = lesson == eTutorialState.Savannah;
        Object.Term(goesHome ? "captureToZoo" : lesson == eTutorialState.Active ? "captureToSavannah" : "captureRideOn");
        // There is no home yet for the animal from the farm.
        Object.Parent?.Find("Zoo")?.On = !goesHome && lesson != eTutorialState.Active;
    }
}
