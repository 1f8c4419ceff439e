namespace Trovano;

public sealed partial class Player
{
    /// <summary>Seconds until he sets off in a flash of light. The bird that brings luck needs as long to reach him.</summary>
    const float ReviveDelay = 0.6f;

    /// <summary>If the finger that brought the rider back is lifted within so many seconds, that is no jump.</summary>
    const float PressToReturn = 2;

    /// <summary>How far the rider had come when he fell. He comes back a little before that place, but keeps these metres.</summary>
    public float MetresPaidFor { get; private set; }

    public Vector3 safeRevivePoint, safePosition, lastSafePosition;

    /// <summary>Puts the rider into the saddle again, at the place where the ride will go on.</summary>
    public void SetupRevivePoint()
    {
        foreach (var effect in Object.All<EffectsEvent>(hidden: true)) Pools.Return(effect.Object);
        Position = safeRevivePoint;
        OpenTheRoad();
        steed = FreshSteed(safeRevivePoint with { Y = 0 });
        ShowBody(steed is not null);
        if (steed is not { } fresh) return;
        fresh.HoldStill();
        anim?.Controller = fresh.ridingOverrideController ?? defaultController;
        SetAnimTrigger("isIdle");
        if (Revives.HasUseReviveBirdCount()) Run(ReviveBirdSequence(ReviveDelay, safeRevivePoint with { Y = 0 }));
    }

    void ShowBody(bool shown)
    {
        model?.On = shown;
        offset?.On = shown;
    }

    /// <summary>True while a saved rider sits on his new steed and the player has not touched the screen yet.</summary>
    bool WaitsToRideOn => state == PlayerState.crashed && steed is { Alive: true, state: AnimalState.launching };

    Routine? comingBack;

    /// <summary>True from the player's touch until the ride goes on.</summary>
    public bool IsComingBack => comingBack is { Done: false };

    public void RevivePlayer() => comingBack = Run(ReviveSequence());

    public Steps ReviveSequence()
    {
        const float breath = 0.25f, landing = 0.025f;
        var ground = safeRevivePoint with { Y = 0 };
        GM.Instance.Ride.reviveUsed = true;
        MetresPaidFor = GM.Instance.finalRunDist;
        var hud = UIController.Instance;
        hud.reviveOfferBarRestartObject?.On = false;
        hud.reviveOfferAdShowAfterText?.On = true;
        TakeOverTouch();
        TimeManager.Instance.Resume();
        TimeManager.Instance.ResetScales();
        AnimalSpawner.Instance.BringTheHerdBack(ground);
        yield return Seconds(breath);

        UseReviveBird();
        if (reviveEffectPrefab is { } light) EffectsEvent.SpawnEffect(light, ground);
        AudioGlobal.UIRevive();
        yield return Seconds(ReviveDelay);

        if (steed.Live is not { } fresh)
        {
            hud.AfterTheRide(hud.ReviveCoroutine_CancelRevive(isGameOver: true, uiDelay: 0));
            yield break;
        }
        BackInTheRun(fresh);
        yield return Seconds(landing);

        fresh.SetAnimTrigger("isLandedOn");
        AudioGlobal.EmitSpecialStart(fresh);
        StopFire(true);
        if (BoostedRunManager.Instance.IsBoostActive) StartBoost();
        safePosition = lastSafePosition = fresh.Position;
        ReviveDur();
        MissionManager.Instance.StartRun();
        Deeds.CameBackAfterAFall();
    }

    /// <summary>Replaces the steed that crashed with a new animal of the same variant.</summary>
    Animal? FreshSteed(Vector3 at)
    {
        var old = steed.Live;
        var oldSleigh = old?.Object.GetInChildren<ChanceToEnable>(hidden: true);
        bool keepsSleigh = oldSleigh is { wasEnabled: true, captured: false };
        int sleighType = oldSleigh?.sleighType ?? 0;
        bool wasMatch = old is not null && (old.isBreedingMatch || old == BreedingManager.Instance.lastAnimalCaptureAttempt);
        var fresh = AnimalSpawner.Instance.InstantiateAnimal(steed?.animalVariantMeta, true, AnimalAnimationType.game);
        old?.RecycleAnimal();
        if (fresh is null) return null;

        if (keepsSleigh)
        {
            var sleigh = ChanceToEnable.HangOn(fresh);
            (sleigh.forceEnabled, sleigh.sleighType) = (true, sleighType);
        }
        fresh.isBreedingMatch = BreedingManager.Instance.GetCapturedBreedVariant() is null && wasMatch;
        fresh.isSpawningAndRidden = true;
        fresh.Init(at, 0, false);
        return fresh;
    }

    void BackInTheRun(Animal fresh)
    {
        Ride(fresh, false);
        Position = fresh.Position;
        CameraTarget.Instance.state = CameraTargetState.leadPlayer;
        canJumpTimer = canJumpDelay;
        Object.LocalRotation = Quaternion.Identity;
        PrepareLasso();
        fresh.SetAnimBool("isIdle", false);
        SetAnimTrigger("isIdle");
        SetAnimBool("isRunning", true);
        ResetTrackedValues();
        Deeds.CameDown();
        state = PlayerState.riding;
        RideOnAnew(PressToReturn);
        GradualRestart();
        OxygenManager.Instance.GainOxygenAfterRevive();
        StartAirBubbles();
    }
}
