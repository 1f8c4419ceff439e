using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// The first animal that has to wait: the player is led to the list that tells for what.
public sealed partial class RewardManager
{
    /// <summary>Seconds that the player may take for each touch.</summary>
    const float Patience = 60;

    const float Opening = 0.4f;

    /// <summary>1 once the player was shown.</summary>
    readonly CloudInt newAnimalFUTE = new(CloudKeyConstants.HAS_NEWANIMAL_FUTE, 0, PersistenceType.Highest);

    bool isHintDue;

    /// <summary>It takes its turn among the windows that greet the player.</summary>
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
        if (!ZooAirshipManager.Instance.IsAtRest || !IsAnyWaiting || unlockAnimalTipsControl.IsOpen || UIController.Instance.zoo?.Object.Get<HomeBoard>() is not { } home) yield break;
        newAnimalFUTE.Value = 1;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.NEW_ANIMAL_LIBRARY_FUTE);
        var hub = home.hub;
        yield return All(LeadTo(home.DoorToHub, () => hub.IsOpen));
        // Until the panel has sprung open its buttons are elsewhere.
        yield return RealSeconds(Opening);
        if (hub.IsOpen) yield return All(LeadTo(hub.Shelf(HomePlace.HubBoard).Find(RewardButtons.WaitingAnimals), () => unlockAnimalTipsControl.IsOpen));
        if (hub.IsOpen) hub.Close();
    }

    static Steps LeadTo(GameObject? button, Func<bool> isThere)
    {
        if (button is not { Shown: true }) yield break;
        TutorialTextBox.Show(AnimalTrial);
        UIController.Instance.inputBlocker?.BlockInputExcept(button, showTutorialFinger: true);
        for (double until = Time.Real + Patience; !isThere() && Time.Real < until;) yield return Waits.NextFrame;
        TutorialTextBox.Hide(AnimalTrial);
    }
}
