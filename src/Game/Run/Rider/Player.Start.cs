/*
 * Takes the rider from waiting to riding. StartRun reacts to the touch: in the Savannah tutorial
 * it goes to StartRunSetup as soon as the user is allowed in, otherwise it runs StartRunLanding,
 * which drops the steed and ends in TouchGround, and that calls StartRunSetup. RestartPlayer has
 * to come first, because it supplies the steed and clears landingStarted, the flag that keeps a
 * fall from being started twice. The boost and bubble methods switch effects that StopEffects ends
 * again.
 */
using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

public sealed partial class Player
{
    /// <summary>
    /// The fall onto the track at the start: its seconds, its height, and where along the track it begins and ends. In a race all riders
    /// fall side by side.
    /// </summary>
    internal const float DropSeconds = 0.38f, DropFrom = 50, DropStart = 9;

    const float DropEnd = 15;

    /// <summary>
    /// Set when the fall begins and cleared once the setup after it is done. A second touch in
    /// between would otherwise lift the steed back to DropFrom.
    /// </summary>
    public bool landingStarted;

    /// <summary>Begins the ride when the player touches the screen.</summary>
    public void StartRun()
    {
        if (TutorialController.Instance.activeState == eTutorialState.Savannah)
        {
            if (TutorialController.Instance.TutorialStage == STEP_CAPTURE_ZEBRA) AudioGlobal.StartMusicGame(0);
            // The answer comes through a callback, so StartRun returns before the ride has begun.
            // If it is false, the setup is not run.
            AntiAddictionManager.Instance.IndentifyUser(LoginManager.UserId, allowed =>
            {
                if (allowed) StartRunSetup();
            }, isOfflineLogin: false);
            return;
        }
        if (landingStarted) return;
        TakeOverTouch();
        Run(StartRunLanding());
    }

    /// <summary>Drops steed and rider out of the sky onto the track.</summary>
    public Steps StartRunLanding()
    {
        // StartRunSetup does this again, because the tutorial gets there without a fall.
        aiAvoider?.On = false;
        landingStarted = true;
        // Counted only now: by this time the player has chosen his boosts for this ride, and those of the last one are over.
        var revives = EconomyManager.Instance.economyData;
        revives.ResetUseReviveBirdCount();
        revives.ResetUseADReviveCount();
        // Used for both ends of the fall, so that a racer comes straight down in his own lane;
        // outside a race it stays 0.
        float across = 0;
        if (PVPManager.IsRacing)
        {
            across = PVPManager.Instance.GetStartTrackOffset();
            PVPManager.Instance.StartPlayback(true);
        }
        if (steed is not { } mount) yield break;
        mount.Position = new(across, DropFrom, DropStart);
        mount.SetAnimTrigger("isLandedOn");
        AudioGlobal.PlayerFall();
        if (BoostedRunManager.Instance.IsBoostActive) StartBoost();
        // A steed that is no AnimalFlyer ends at height 0, for example from (0, 50, 9) to (0, 0,
        // 15) in 0.38 seconds. The steed alone is moved: while the state is waitingForStart,
        // OnAfterUpdate seats the rider on it in each frame.
        yield return All(Auto.MoveTo(mount.Object, new(across, (mount as AnimalFlyer)?.cruiseHeight ?? 0, DropEnd), DropSeconds));
        TouchGround(mount);
    }

    void TouchGround(Animal mount)
    {
        const float babyBarksAfter = 1;
        mount.model?.LocalRotation = Quaternion.Identity;
        offset?.LocalRotation = Quaternion.Identity;
        CameraTarget.Instance.CameraAdjustLead();
        if (effectStartLanding is { } effect) EffectsEvent.SpawnEffect(effect, mount.Position);
        AudioGlobal.PlayerLand();
        // False, because the effect of the start has just been spawned. The animals around are
        // still pushed, unless the steed is a flyer.
        LandingShockwave(false);
        StartRunSetup();
        landingStarted = false;
        Deeds.CameDown();
        Bark(mount.Object, mount.animalVariantMeta, isBaby: false);
        if (babyAnimal is { Alive: true, animalVariantMeta: { } young } baby)
            Run(AudioGlobal.BarkDelayed(babyBarksAfter, baby.Object, young.genusName, young.id, 100, false, true));
        AudioGlobal.EmitSpecialStart(mount);
        // Taken after the move, so both begin where the steed came down and not up in the sky.
        safePosition = lastSafePosition = mount.Position;
        if (SpecialBossManager.Instance.bossMissionActivated) AnimalCaptureController.Instance.Land(mount);
    }

    static void Bark(GameObject at, AnimalVariantMetaBase? variant, bool isBaby)
    {
        if (variant is not null) AudioGlobal.Bark(at, variant.genusName, variant.id, 100, false, isBaby);
    }

    /// <summary>
    /// The moment from which the ride counts: timers, missions and oxygen begin here. It must not
    /// rely on a fall, since the tutorial calls it without one.
    /// </summary>
    public void StartRunSetup()
    {
        state = PlayerState.riding;
        RecordVideoManager.Instance.StartRecordVideo();
        RecordVideoManager.Instance.ShowRecordVideoButton(false);
        aiAvoider?.On = false;
        // RestartPlayer sets this trigger in the Savannah tutorial. It is withdrawn first, so that
        // it does not compete with isIdle.
        ResetAnimTrigger("isSittingStill");
        SetAnimTrigger("isIdle");
        UIController.Instance.OnGameBegin();
        runTimer = timeMissionCounter = 0;
        MissionManager.Instance.StartRun();
        Deeds.WasShotAhead(cannonDist);
        RunDistenceAnalytic.Instance.CountAttempt();
        // Replaces the value from RestartPlayer, so the time spent waiting does not shorten the
        // protection.
        startImmunityTimer = RunFeel.Tuned.Start.SafeSeconds;
        OxygenManager.Instance.ResetOxygen();
        var area = LevelSpawner.Instance.LoadedArea;
        // A festival is reported under its own name, while the tuning below still gets the loaded
        // area.
        string label = GM.Instance.activeWorldState == ActiveWorldState.Special_Event ? "WinterFestival" : area.ToString();
        Report.Event(RunAnalyticConstants.START_RUN, (label, steed?.animalVariantMeta?.id ?? ""));
        AutoTuneManager.Instance.BeginGamePlaying(area);
    }

    public void SetSittingAnim()
    {
        SetAnimTrigger("isSittingStill");
        rope.Live?.SwitchOffRope();
    }

    public void StartBoost()
    {
        foreach (var stream in boostPfx)
        {
            if (!stream.Alive) continue;
            stream.Object.On = true;
            stream.Restart();
        }
    }

    public void StopBoost()
    {
        foreach (var stream in boostPfx)
            stream.Live?.Object.On = false;
    }

    /// <summary>
    /// RestartPlayer calls this after StopEffects; the other way round, the bubbles would be
    /// stopped at once.
    /// </summary>
    public void StartAirBubbles()
    {
        if (ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN) bubblePFX.Live?.Play();
    }

    public void StopAirBubbles() => bubblePFX.Live?.Stop();
}
