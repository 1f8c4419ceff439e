/*
 * Presents the animals caught in the run on one popup, as a routine that ends at once if the map
 * is open or none are waiting. Each round hides the card, takes the first animal of the list,
 * fills and grows the card, and waits until the popup is switched off. Locked animals get no card
 * but can lead to the unlock tips at the end.
 */
namespace Trovano;

// Back in the zoo: each animal caught in the run is presented, one after the other.
public sealed partial class AnimalCaptureController
{
    readonly GameWindow popup = new("RecentlyCapturedPopup");

    public GameObject? recentlyCapturedPopupRoot => popup.Screen;

    public bool HasRecentlyCapturedAnimals() => recentlyCapturedAnimals.Count > 0;

    public Steps RecentlyCaptured()
    {
        const float arrival = 1, breath = 0.1f, growth = 0.25f;
        // The caught animals are presented only after the player has closed the map, if that was open when he came home.
        if (ZooAirshipUpgradeManager.Instance.IsMapOpen || !HasRecentlyCapturedAnimals()) yield break;
        bool anyLocked = false;
        // Read before the first card, because the airship is sent to the animals in between and
        // returns here at the end.
        var comesFor = ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure;
        var shown = popup.Open<RecentlyCapturedPopup>()!;
        shown.Open();
        yield return RealSeconds(arrival);
        while (HasRecentlyCapturedAnimals())
        {
            // Needed in each round: closing the last card switched the popup off, and the backing
            // must be at zero before it grows again.
            shown.Open();
            yield return RealSeconds(breath);
            var variant = recentlyCapturedAnimals[0];
            // Comes before the test for locked animals, so that these are met as well.
            recentlyCapturedAnimals.Meet(variant);
            if (AnimalManager.Instance.IsAnimalLocked(variant.id, needBaseAnimal: true))
            {
                anyLocked = true;
                continue;
            }
            if (BadgeManager.Existing is not { IsGuiding: true })
                ZooAirshipManager.Instance.ShowAnimalInAirship(variant.id, hideUI: false, showBabyAnimal: false, callback: null);
            shown.Present(variant);
            AudioGlobal.UINewAnimalCollected();
            yield return All(Auto.ScaleTo(shown.Backing!, Vector3.One, growth, Ease.CubeOut));
            shown.AllowClosing();
            while (shown.Object.On) yield return NextFrame;
        }
        shown.Close();
        ZooAirshipManager.Instance.GetAirship()?.ReturnTo(comesFor);
        if (anyLocked && RewardManager.Instance.ShowUnlockAnimalTips() is { } tips)
            while (tips is { Alive: true, Shown: true }) yield return NextFrame;
        UIPopupManager.Instance.PopupQueueExecute();
    }
}
