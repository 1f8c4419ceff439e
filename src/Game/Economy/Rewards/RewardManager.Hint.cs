using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// When an animal has to wait for its place for the first time, the player is led to the list that tells what it waits for.
public sealed partial class RewardManager
{
    /// <summary>In seconds: how long the guide waits for each touch.</summary>
    const float Patience = 8;

    /// <summary>In seconds: earlier touches were not meant for the guide, because the player had not read it yet.</summary>
    const float TimeToRead = 0.5f;

    const float Opening = 0.4f;

    /// <summary>1 once the player has been led there.</summary>
    readonly CloudInt newAnimalFUTE = new(CloudKeyConstants.HAS_NEWANIMAL_FUTE, 0, PersistenceType.Highest);

    bool isHintDue;

    /// <summary>Puts the guide into the queue of windows that greet the player.</summary>
    void OfferHint()
    {
        if (isHintDue || newAnimalFUTE.Value > 0) return;
        isHintDue = true;
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(WaitRectPanel());
        if (GM.Instance.gameState == GameState.Zoo) UIPopupManager.Instance.ContinuePopupExecute();
    }

    Steps WaitRectPanel()
    {
        while (IsOnStage) yield return NextFrame;
        isHintDue = false;
        HomeButtons.Refresh();
        yield return NextFrame;
        if (!ZooAirshipManager.Instance.IsAtRest || !IsAnyWaiting || unlockAnimalTipsControl.IsOpen
            || UIController.Instance.zoo?.Object.Get<HomeBoard>() is not { } home)
            yield break;
        newAnimalFUTE.Value = 1;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.NEW_ANIMAL_LIBRARY_FUTE);
        var hub = home.hub;
        yield return All(LeadTo(home.DoorToHub, () => hub.IsOpen));
        // While the panel opens, its buttons are not in their final places.
        yield return RealSeconds(Opening);
        if (hub.IsOpen) yield return All(LeadTo(hub.Shelf(HomePlace.HubBoard).Find(RewardButtons.WaitingAnimals), () => unlockAnimalTipsControl.IsOpen));
        if (hub.IsOpen) hub.Close();
    }

    /// <summary>Only an offer: the guide ends if the player waits or touches anything else.</summary>
    static Steps LeadTo(GameObject? button, Func<bool> isThere)
    {
        if (button is not { Shown: true }) yield break;
        TutorialTextBox.Show(AnimalTrial);
        UIController.Instance.inputBlocker?.BlockInputExcept(button, showTutorialFinger: true);
        double read = Time.Real + TimeToRead, until = Time.Real + Patience;
        while (!isThere() && Time.Real < until && !(Time.Real > read && IsTouchOver)) yield return Waits.NextFrame;
        TutorialTextBox.Hide(AnimalTrial);
    }

    static bool IsTouchOver => Input.TouchCount > 0 && Input.Touch(0).Phase == TouchPhase.Ended;
}
