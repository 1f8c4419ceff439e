namespace Trovano;

/// <summary>
/// From the zoo into a ride: the cannon fires the rider off the airship, and behind the wipe the world of the run replaces the airship.
/// </summary>
public sealed partial class GM
{
    const float Sky = 100;

    Steps ZooToGame(ZooAirshipBase ship)
    {
        // Asked while the zoo is still on screen. Without an animal to ride the player just stays there.
        if (StartingAnimal() is not { } animal) yield break;
        LeaveTheZoo(ship, animal);
        yield return All(CameraTarget.Instance.CameraFireTransition());

        BoardTheCannon(ship);
        yield return FrameEnd;
        Fire(ship);
        // Otherwise this routine would keep the airship in memory during the whole ride.
        ship = null!;
        yield return RealSeconds(CameraTarget.Instance.transitionToFrontFireDelay);

        RecordVideoManager.Instance.ShowRecordVideoButton(false);
        yield return All(Cover(zooToGameFadeInDuration, showMissions: true));

        LiftTheRider();
        UseStartFromBuffs(fromBoostEvent: true);
        ZooAirshipManager.Instance.UnloadAirship();
        TextureQualityManager.Instance.ReleaseCache();
        yield return FrameEnd;

        CameraTarget.Instance.SnapToState(CameraTargetState.leadPlayer);
        CameraController.Instance.anim.Live?.SetTrigger(CameraController.Instance.animTriggerCamToGame);
        Engine.Environment.ShadowReach = ShadowDistGame;
        yield return All(LayTheLand(ZooAirshipManager.Instance.lastAirshipLoaded, runStart));
        if (!IsWorldThere()) yield break;
        AnimalSpawner.Instance.InitialSpawnWave();
        yield return RealSeconds(0.05f);

        yield return Resources.CleanUp();
        AudioGlobal.StartHurlstorm();
        yield return RealSeconds(0.05f);

        BeginRun(animal);
    }

    void LeaveTheZoo(ZooAirshipBase ship, AnimalVariantMetaBase animal)
    {
        var hud = UIController.Instance;
        // A ride can start from any page, or by a link from outside, so all open pages are closed.
        ZooAirshipManager.Instance.ClearTheDeck();
        WindowScreen.CloseAll();
        TutorialTextBox.Hide("all");
        hud.HideMissions();
        SetGameState(GameState.Transitioning);
        hud.InvokeAnimation(UIController.animTriggerZooCruiseIAPComplete);
        EconomyManager.Instance.ShopButtonsInteractible();
        AutoTuneManager.Instance.BeginWorldLoading("ZooToGame", ship.airshipType, activeWorldState);
        ship.StopRoutines();
        ship.DeselectAll();
        ship.ClearUpgradeUI();
        Player.Instance.Position = Vector3.Zero;
        CameraTarget.Instance.SnapCameraToTarget();
        AudioGlobal.ZooToGame();
        hud.InvokeAnimation(UIController.animTriggerTransitioning);
        DailyMissionManager.Instance.AddAnimalDataForStartRun(animal);
        AnimalSpawner.Instance.CreateStartingPool(animal);
    }

    static void BoardTheCannon(ZooAirshipBase ship)
    {
        Player.Instance.RestartPlayer(waitToStart: true);
        if (Player.Instance.steed.Live is { } steed)
        {
            steed.state = AnimalState.launching;
            if (ship.cannonInstance.Live?.cannonLaunchParent is { } barrel)
            {
                steed.Object.SetParent(barrel, keepWorld: false);
                steed.LocalPosition = Vector3.Zero;
            }
            if (IsButterfly(steed)) steed.SetAnimTrigger("forceBuck");
        }
        AudioGlobal.InitPlayerFeet();
    }

    static void Fire(ZooAirshipBase ship)
    {
        var rig = CameraController.Instance;
        bool toSpace = ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.SPACE;
        rig.anim.Live?.SetTrigger(toSpace ? rig.animTriggerLaunchSpace : rig.animTriggerLaunch);
        if (ship.cannonInstance.Live is { } cannon)
        {
            cannon.Launch();
            if (Player.Instance.steed.Live is { } steed) cannon.Run(CannonShot.Fire(cannon, steed.Object));
        }
        ship.zooAnim.Live?.SetTrigger("transitionToZoo");
    }

    /// <summary>Takes the rider and his animal off the airship before it is unloaded, and puts them high above the new world.</summary>
    static void LiftTheRider()
    {
        if (Player.Instance.steed.Live is { } steed)
        {
            steed.Object.SetParent(null);
            steed.Position = new(0, Sky, 0);
            steed.Object.LocalRotation = Quaternion.Identity;
            steed.state = AnimalState.ridden;
            if (IsButterfly(steed)) steed.SetAnimTrigger("forceRidden");
        }
        Player.Instance.Position = new(0, Sky, 0);
    }

    static bool IsButterfly(Animal animal) => animal.animalVariantMeta?.genusName == GenusName.butterfly;

    /// <summary>
    /// Lets the run start further on, if the player has won or bought that. Not for bosses, who wait at a fixed place, nor in races, where
    /// all start side by side.
    /// </summary>
    static void UseStartFromBuffs(bool fromBoostEvent)
    {
        if (BossMissionManager.IsBossAbout || PVPManager.IsRacing) return;
        var draw = LuckyDrawManager.Instance;
        if (draw.IsSetBuffValue(LuckyDrawBuffType.StartFrom)) draw.BuffEffectStarFrom(draw.GetLuckydrawBuffValue());
        var boost = BoostEventManager.Instance;
        if (fromBoostEvent && boost.GetCurrentSelectBuffType() == LuckyDrawBuffType.StartFrom) boost.BuffEffectStarFrom(boost.GetCurrentSelectBuffValue());
    }

    static bool IsWorldThere()
    {
        var world = LevelSpawner.Instance;
        if (!world.WorldIsReady) return false;
        if (AnimalManager.Instance.GetWorldAnimalMeta(world.LoadedArea) is not null) return true;
        Log.Error($"Could not find world animal meta for {world.LoadedArea}");
        return false;
    }
}
