namespace Trovano;

/// <summary>The way from a run to the zoo.</summary>
public sealed partial class GM
{
    /// <summary>What happens when the player is home: an animal to show, a cruise, the end of the first lesson, or the map.</summary>
    readonly record struct Homecoming(AnimalVariantMetaBase? Animal, bool Cruise, bool AfterLesson, bool Map, GameToZooTransitionReason Reason);

    const float CameraLeavesFor = 0.29f;

    public void TransitionGameToZoo()
    {
        if (covered || PushMessageManager.Instance.CheckIsShowTaskPushDialog(TransitionGameToZoo)) return;
        Tell(wayHome);
        Travel(GameToZoo(default));
        StopBeginTimer();
    }

    public void TransitionGameToZoo(AnimalVariantMetaBase? animalToFocusOnArrival, bool startCruiseOnReturn = false,
        bool firstTimeAfterTutorial = false, bool openMapOnArrival = false, GameToZooTransitionReason reason = GameToZooTransitionReason.None) =>
        Travel(GameToZoo(new(animalToFocusOnArrival, startCruiseOnReturn, firstTimeAfterTutorial, openMapOnArrival, reason)));

    Steps GameToZoo(Homecoming home)
    {
        yield return All(LeaveTheRide());
        if (SpecialBossManager.Instance.bossMissionActivated) SpecialBossManager.Instance.DeactivateSpecialBossMission();
        AutoTuneManager.Instance.BeginZooLoading();
        if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is not { } levels) yield break;
        UIController.Instance.ShowZooUI();
        HideSpecialRun();
        if (gameState == GameState.Transitioning) CameraController.Instance.anim.Live?.SetTrigger(CameraController.Instance.animTriggerCamToGame);
        else yield return All(LeaveTheRun());
        PackUpRun();
        if (home == default && NewDay.HasBegun)
        {
            NewDay.Begin();
            // Waits here until the scene ends.
            while (true) yield return NextFrame;
        }
        yield return RealSeconds(0.05f);
        yield return Resources.CleanUp();

        var type = ZooAirshipManager.Instance.lastAirshipLoaded;
        if (home.Animal is { } animal)
        {
            type = AnimalManager.Instance.GetAnimalAirshipType(animal);
            UIPopupManager.Instance.IsIngoreGameToZooPopup = true;
        }
        yield return All(ShipIsThere(type, ZooTransitionReason.None));
        if (ZooAirshipManager.Instance.GetAirship() is not { } ship) yield break;
        yield return All(EnterTheZoo(ship, home, levels));
    }

    /// <summary>
    /// Called first on every way out of a ride. If the player has not seen the results, he is asked about his breeding match, and his
    /// missions are paid.
    /// </summary>
    Steps LeaveTheRide()
    {
        if (gameState is not (GameState.Game or GameState.Paused)) yield break;
        EndRun();
        // Also if the ride had not begun. From here on touches no longer steer the rider, but press buttons.
        Ride.IsOver = true;
        // As a routine of its own: if it fails, the player still gets home.
        yield return UIController.Instance.AfterTheRide(UIController.Instance.PayWithoutResults());
        Try(static () => AdToIAP_DoubleCoins.Existing?.PayRide());
    }

    Steps EnterTheZoo(ZooAirshipBase ship, Homecoming home, ZooAirshipUpgradeControllerBase levels)
    {
        if (npsManager.Instance.IsActive && activeWorldState == ActiveWorldState.Special_Boss) BossMissionManager.Instance.DeactivateBossMission();
        activeWorldState = ActiveWorldState.Normal;
        AudioGlobal.GameToZoo(ship);
        yield return RealSeconds(0.01f);
        Engine.Environment.ShadowReach = ShadowDistZoo;
        CameraTargetZoo.Instance.ResetCameraToDefaultPos();
        CameraTarget.Instance.SnapToState(CameraTargetState.zoo);

        var pen = Arrive(ship, home);
        Tell(zooArrival);
        OpenTheZoo(home, ship.airshipType);
        if (levels.GetNextUpgrade() is not null) UIController.Instance.ShowZooMissions();
        if (home.AfterLesson) yield return All(ShowTheNewShip(ship));
        else CameraTargetZoo.Instance.EnterZoo(pen, home.Cruise, isNewCruise: true, home.Map);
        Tell(zooReady);
    }

    Steps LeaveTheRun()
    {
        var hud = UIController.Instance;
        hud.ClearBars();
        hud.InvokeAnimation(UIController.animTriggerTransitioning);
        hud.missionTimerText.Live?.Object.On = false;
        var camera = CameraTarget.Instance;
        camera.Run(camera.TransitionToPosition(camera.Position + new Vector3(3, 10, -15), CameraLeavesFor, Ease.SineInOut));
        yield return All(Cover(gameToZooFadeInDuration));
    }

    void PackUpRun()
    {
        SetGameState(GameState.Transitioning);
        var lesson = TutorialController.Instance;
        if (lesson.activeState == eTutorialState.Savannah) lesson.SetTutorialState(eTutorialState.Inactive);
        Player.Instance.StopRoutines();
        LevelSpawner.Instance.PackUpWorld(retry: false);
        BoostedRunManager.Instance.OnGameToZoo();
    }

    /// <summary>Selects the pen of the animal for which the player comes home, and returns it. Null if there is none.</summary>
    static ZooEnclosureSection? Arrive(ZooAirshipBase ship, Homecoming home)
    {
        ZooEnclosureSection? pen = null;
        if (home.Animal is { } animal)
        {
            pen = animal.baseAnimalMeta is { } species ? ship.GetEnclosureForAnimalMeta(species) : null;
            if (pen is not null) ship.SelectEnclosure(pen);
            // New animals are presented first. The page of the pen would only be seen for a moment.
            if (AnimalCaptureController.Instance.HasRecentlyCapturedAnimals()) UIController.Instance.zooAnimalInfoPanel.Live?.Hide();
        }
        else if (home.Cruise)
        {
            LookAtTheBow(ship);
            UIPopupManager.Instance.IsIngoreGameToZooPopup = true;
        }
        ship.UpdateUpgradeUI();
        return pen;
    }

    static void LookAtTheBow(ZooAirshipBase ship)
    {
        if (ship.airshipFront.Live is { } bow) Helper2D.SetPosZ(CameraTargetZoo.Instance.Object, bow.Position.Z);
    }

    void OpenTheZoo(Homecoming home, ZooAirshipType type)
    {
        var hud = UIController.Instance;
        var popups = UIPopupManager.Instance;
        SetGameState(GameState.Zoo);
        CameraController.Instance.SetupLights(inGame: false);
        CameraController.Instance.SetAmbientPfx(inGame: false);
        TimeManager.Instance.ResetScales();
        hud.Run(Uncover(gameToZooFadeOutDuration));
        if (home is { Animal: null, Cruise: false, AfterLesson: false } && OstrixDataManager.Instance.IsFinishGuideOpenBusiness())
            PromotionIAPManager.Instance.GetPromotionProduct();
        AutoTuneManager.Instance.EndZooLoading();
        LassoManager.Instance.UpdateCurLasso();
        if (BreedingManager.Instance.HasBabyToShow || AnimalCaptureController.Instance.HasRecentlyCapturedAnimals())
            popups.IsIngoreGameToZooPopup = true;
        if (home.Reason == GameToZooTransitionReason.Evolution)
        {
            EvolutionManager.Instance.ui.ShowMenuUI();
            popups.IsIngoreGameToZooPopup = true;
        }
        if (home.Reason == GameToZooTransitionReason.Wardrobe) Run(LookAtTheWardrobe());
        if (!home.Map || type == ZooAirshipType.OCEAN) return;
        hud.ShowLevelSelect();
        popups.IsIngoreGameToZooPopup = true;
    }

    /// <summary>Opens the wardrobe when the ship is at rest and caught animals have been presented.</summary>
    static Steps LookAtTheWardrobe()
    {
        UIPopupManager.Instance.IsIngoreGameToZooPopup = true;
        while (Instance.gameState == GameState.Zoo && !(ZooAirshipManager.Instance.IsAtRest && UIController.Instance.uiAnim!.State().Is(HudStates.ZooOpen)))
            yield return NextFrame;
        if (Instance.gameState == GameState.Zoo) UIController.Instance.ShowHatSelection();
    }

    static Steps ShowTheNewShip(ZooAirshipBase ship)
    {
        ship.currentState = ZooAirshipState.INTERACTABLE;
        yield return All(ship.OnAirshipTransitionInCompleteCoroutine());
        CutsceneManager.Instance.Run(CutsceneManager.Instance.RunShipTutorialCutscene());
    }
}
