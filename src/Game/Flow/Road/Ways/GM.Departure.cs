using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

/// <summary>The ways from the zoo into a run.</summary>
public sealed partial class GM
{
    public void StartGame()
    {
        if (gameState != GameState.Zoo) TransitionGameToGame();
        else if (npsManager.Instance.IsActive) npsTransitionZooToGame();
        else TransitionZooToGame();
    }

    public void TransitionZooToGame()
    {
        UIPopupManager.Instance.StopPopup();
        if (npsManager.Instance.IsActive)
        {
            UIController.Instance.npsShowAreaSelection();
            return;
        }
        if (!TransitionToGame()) return;
        BeginToPlay();
        PlayerCustomizer.Instance.TakeOffWhatWasLent();
        Tell(departure);
    }

    /// <summary>Called by the screen of guided progress on which the player chooses a world.</summary>
    public void npsTransitionZooToGame()
    {
        UIController.Instance.npsHideAreaSelection();
        if (TransitionToGame()) BeginToPlay();
    }

    static void BeginToPlay()
    {
        if (SpecialBossManager.Instance is { bossMissionActivated: true } boss && boss.HasEnoughChallengeCount())
        {
            boss.UsePlayTimes();
            boss.OnCaptureUIUpdate();
        }
        RecordVideoManager.Instance.ShowRecordVideoButton(true);
        AdManager.Instance.PlayStartEventTimer();
    }

    /// <summary>Begins a run. False if that isn't possible now: the airship is busy, or the player has to take the first lesson instead.</summary>
    public bool TransitionToGame()
    {
        const int lessonUntil = 2;
        if (gameState == GameState.Transitioning) return false;
        TutorialTextBox.Hide(CatchMoreAnimals);
        if (TutorialController.IsTaught && ZooManager.Instance.AnimalCountTotal_AlreadyGet() < lessonUntil)
        {
            if (ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR)
            {
                Travel(ZooToLesson());
                return false;
            }
            // Somebody who has bought another world wants to ride there now. The lesson goes on when he sets out from the first ship.
            TutorialController.Instance.SetTutorialState(eTutorialState.Inactive);
        }
        if (ZooAirshipManager.Instance.GetAirship() is not { currentState: ZooAirshipState.INTERACTABLE } ship) return false;
        Travel(ZooToGame(ship));
        fromGameOpenEnclosure = false;
        return true;
    }

    /// <summary>Called when the player has chosen a world on the map. The map closes first.</summary>
    public void TransitionMapToGame()
    {
        // A greeting that has waited behind the map would be seen for a moment.
        UIPopupManager.Instance.StopPopup();
        UIController.Instance.HideLevelSelect();
        Run(LeaveTheMap());
    }

    Steps LeaveTheMap()
    {
        const float mapCloses = 0.15f;
        UIController.Instance.HideZooUI();
        yield return Seconds(mapCloses);
        UIController.Instance.ShowZooUI();
        TransitionZooToGame();
    }

    /// <summary>The animal on which the run begins. Without one there can be no run, and the player is told so.</summary>
    static AnimalVariantMeta? StartingAnimal()
    {
        if (SteedToSetOutOn() is { } animal) return animal;
        Log.Error("No starting animal meta, cannot start game");
        Apologise("wayClosed");
        return null;
    }

    /// <summary>The animal that the player has chosen in the zoo, unless a boss mission needs another one.</summary>
    internal static AnimalVariantMeta? SteedToSetOutOn()
    {
        if (ZooManager.Instance.GetStartingAnimal() is not { } animal) return null;
        if (BossMissionManager.Instance.bossMissionActivated
            && MissionManager.Instance.GetActiveMissionController()?.TrackedBossMission?.BossMissionInstance is { } mission)
            animal = AnimalManager.Instance.GetAnimalVariant(mission.startingAnimalId) ?? animal;
        if (SpecialBossManager.Instance is { bossMissionActivated: true } boss && boss.GetActiveStartAnimalId() is { Length: > 0 } id)
            animal = AnimalManager.Instance.GetAnimalVariant(id) ?? animal;
        return animal;
    }
}
