namespace Trovano;

public sealed partial class Player
{
    /// <summary>Seconds until the new steed is there; the bird that brings luck flies past meanwhile.</summary>
    const float ReviveDelay = 0.6f;

    /// <summary>For so long a finger that is lifted still belongs to the press that brought him back.</summary>
    const float PressToReturn = 2;

    /// <summary>He comes back a little before the place where he fell, but keeps his metres.</summary>
    public float MetresPaidFor { get; private set; }

    public Vector3 safeRevivePoint, safePosition, lastSafePosition;

    /// <summary>In the saddle again, at the place where the ride will go on.</summary>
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

    /// <summary>Saved, and seen on his next steed until a finger lies on the screen.</summary>
    bool WaitsToRideOn => state == PlayerState.crashed && steed is { Alive: true, state: AnimalState.launching };

    Routine? comingBack;

    /// <summary>He has been asked back, and sits in the saddle in a moment.</summary>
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

    /// <summary>The crashed one is replaced by another of its skin.</summary>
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
