namespace Trovano;

/// <summary>On the big button below a photo: the ride that ends the lesson leads home, and only there.</summary>
sealed class RideOnOrHome : Component
{
    public override void OnEnable()
    {
        var lesson = TutorialController.Existing?.activeState;
        bool goesHome = lesson == eTutorialState.Savannah;
        Object.Term(goesHome ? "captureToZoo" : "captureRideOn");
        // There is no home yet for the animal from the farm.
        Object.Parent?.Find("Zoo")?.On = !goesHome && lesson != eTutorialState.Active;
    }
}
