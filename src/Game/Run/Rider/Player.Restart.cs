namespace Trovano;

public sealed partial class Player
{
    /// <summary>Metres above the track, where steed and rider wait until the ride begins.</summary>
    const float WaitingHeight = 250;

    /// <summary>Prepares a new ride on the animal that the player has chosen in the zoo.</summary>
    public void RestartPlayer(bool waitToStart)
    {
        GM.Instance.BeginRide();
        landingStarted = false;
        ResetTrackedValues();
        BoostedRunManager.Instance.OnPlayerReset();
        TakeOverTouch();
        if (timeScale is null) timeScale = TimeManager.Instance.AddScale(1);
        else timeScale.ModifyScale(1);
        leftFirstAnimal = coinsInAir = willBeLanding = false;
        jumpCount = lassooNotEffectingJumpCount = 0;
        Position = Vector3.Zero;
        distanceMissionCounter = MetresPaidFor = 0;

        SpawnStartingAnimal();
        if (PlayerCustomizer.Instance.randomHatIsActive) PlayerCustomizer.Instance.RandomHatChange();
        AudioGlobal.EmitSpecialStop(steed);
        if (TutorialController.Instance.activeState == eTutorialState.Inactive && steed is { } waiting)
            Position = waiting.Position = new(0, WaitingHeight, 0);
        _speedScale = 1;
        temporarySpeedScaleDecrease = 0;
        startImmunityTimer = startImmunityTimerMax;
        canJumpTimer = canJumpDelay;
        Object.LocalRotation = Quaternion.Identity;
        PrepareLasso();

        SetAnimTrigger(TutorialController.Instance.activeState == eTutorialState.Savannah ? "isSittingStill" : "isIdle");
        SetAnimBool("isRunning", true);
        state = waitToStart ? PlayerState.waitingForStart : PlayerState.riding;
        if (waitToStart && aiAvoider is { } avoided) avoided.On = true;
        StopEffects();
        StartAirBubbles();
    }

    /// <summary>Measures the next drag from where the finger lies already.</summary>
    void TakeOverTouch()
    {
        if (Input.TouchCount > 0) lastTouchPos = Input.Touch(0).Position;
    }

    void PrepareLasso()
    {
        if (rope is { } line)
        {
            line.Object.On = true;
            line.ResetRope();
        }
        if (landingRange is not { } range) return;
        range.UpdateLassoSize(OfSteedWithVip(UpgradeKeys.lassooExtraSizeModifier, 0));
        range.Object.On = false;
    }

    public void SpawnStartingAnimal()
    {
        var variant = GM.SteedToSetOutOn();
        if (variant is not null) SubscribeManager.Instance.epicAnimalController.CheckSteedAnimal(ref variant);
        if (variant is null) return;
        if (steed.Live is { } old) old.RecycleAnimal();
        steed = AnimalSpawner.Instance.InstantiateAnimal(variant, true, AnimalAnimationType.game);
        if (steed is null) return;
        steed.isSpawningAndRidden = true;
        steed.Init(Vector3.Zero, 0, true);
        SpawnCompanionAnimal();
        InitCompanionAnimal();
        // Its patience is longer with some babies, and there was none yet.
        steed.Reset();
        Ride(steed, true);
        steed.isBreedingMatch = false;
        BreedingManager.Instance.hasMarkedAnimalForBreeding = false;
    }

    /// <summary>Brings the young animal that comes along with the rider. It only does so on ordinary rides.</summary>
    public void SpawnCompanionAnimal()
    {
        if (GM.Instance.activeWorldState != ActiveWorldState.Normal)
        {
            SendCompanionHome();
            return;
        }
        if (babyAnimal.Alive || steed is not { } parent || ZooManager.Instance.GetCompanionAnimal() is not { } variant) return;
        babyAnimal = AnimalSpawner.Instance.InstantiateBabyAnimal(variant);
        if (babyAnimal is null) return;
        babyAnimal.Position = parent.Position;
        babyAnimal.Object.LocalRotation = Quaternion.Identity;
        babyAnimal.Object.LocalScale = Vector3.One;
    }

    public void InitCompanionAnimal() => babyAnimal.Live?.Init_Game();

    /// <summary>Called when the player arrives in the zoo, perhaps out of a paused ride.</summary>
    public void OnZooTransition()
    {
        SendCompanionHome();
        StopEffects();
    }

    /// <summary>Ends what can be seen and heard of the ride: flames, wind, bubbles, and the sounds of the steed.</summary>
    public void StopEffects()
    {
        StopFire(supressEffects: true);
        StopBoost();
        StopAirBubbles();
        AudioGlobal.StopSliding();
        AudioGlobal.StopRolling();
        AudioGlobal.StopDigging();
    }

    void SendCompanionHome()
    {
        if (babyAnimal.Live is { } baby) baby.Object.Destroy();
        babyAnimal = null;
    }
}
