namespace Trovano;

// How an animal comes into a run and leaves it again. Between two runs it waits in a pool.
public partial class Animal
{
    public static readonly Vector3 defaultVec3 = new(-100, 0, -100);

    static readonly PerGame<List<Particles>> particles = new(static () => []);

    TemplateValues? born;

    public Vector3 initialScale;
    public Vector3 InitialScale => initialScale;

    /// <summary>
    /// Remembers the values that the animal begins each run with. A species that has other values must set them before it calls this.
    /// </summary>
    public override void OnCreate()
    {
        if (frontCollider is { } front)
        {
            (front.Object.On, front.Enabled) = (false, true);
            defaultFrontColliderScale = front.Object.LocalScale;
        }
        (initialScale, defaultSmashStrength, defaultBuckArray) = (Object.LocalScale, smashStrength, buckArray);
        CheckWeaponTrails();
        born = TemplateValues.Of(this);
    }

    /// <summary>Puts the animal into a run. Nothing is left of the run before.</summary>
    public virtual void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        StopRoutines();
        born?.Restore(this);
        if (anim is { } moves) (moves.Enabled, moves.Speed, moves.RealTime) = (true, 1, false);
        ResetAnimationTriggers();
        SetAnimTrigger("isResetEffects");
        hurlstormAI?.Init();
        state = AnimalState.running;

        if (model is { } body) (body.LocalScale, body.LocalPosition, body.LocalRotation) = (Vector3.One, default, Quaternion.Identity);
        Object.Euler = new(0, rotation, 0);
        Object.LocalScale = initialScale;
        Position = startPos;
        randomSpeedModifier = World.Dice.Range(1 - hurlstormingSpeedRandomRangeDeviation, 1 + hurlstormingSpeedRandomRangeDeviation);

        trailEffect?.Object.On = true;
        SeatMoves(false);
        ShowOwnColours();
        boxCollider?.Enabled = true;
        // It was switched off if the last ride ended while the animal prepared its throw.
        if (frontCollider is { } front) (front.Object.On, front.Enabled) = (false, true);
        OpenJaws(false);
        Reset();
        RestartParticles();
        if (GM.Instance.gameState != GameState.Zoo && SpecialEventManager.Instance.IsEnable()) DressUp(startAnimal);
    }

    void RestartParticles()
    {
        var all = particles.Value;
        all.Clear();
        Object.GetAll(all);
        foreach (var effect in all)
        {
            if (effect.PlaysWhenShown) effect.Restart();
            else effect.Stop();
        }
    }

    /// <summary>Shows or hides what a festival hangs on the animal.</summary>
    void DressUp(bool startAnimal)
    {
        Object.GetInChildren<ChanceToEnable>(hidden: true)?.Trigger();
        if (!SpecialEventManager.Instance.IsAnimalSpecial(animalVariantMeta)) return;
        foreach (var costume in Object.All<SpecialEventAttach>(hidden: true))
            if (startAnimal) costume.Dispear();
            else costume.Refresh();
    }

    /// <summary>
    /// Takes the animal out of the run. It returns to its pool two seconds later, so that whatever still refers to it doesn't meet a new
    /// animal.
    /// </summary>
    public virtual void RecycleAnimal()
    {
        if (isPvpAnimal || state == AnimalState.waitingForRecycle) return;
        if (IsSteed && Player.Instance.state is PlayerState.riding or PlayerState.landing)
            Player.Instance.MountedCrash(hitHighObstacle: true, "LEFT_BEHIND", withoutCrashAnim: false);
        anim?.Enabled = false;
        if (isBreedingMatch) BreedingManager.Instance.hasMarkedAnimalForBreeding = false;
        state = AnimalState.waitingForRecycle;
        Object.GetInChildren<ChanceToEnable>(hidden: true)?.Object.On = true;
        ClearFollower();
        LeaveTraces(false);
        // Otherwise a crash that is still playing would move it back to the track.
        StopRoutines();
        trailEffect?.Object.On = false;
        Position = defaultVec3;
        AnimalSpawner.Instance.RecycleAfterTime(this, 2);
    }

    public override void OnDisable()
    {
        trailEffect.Live?.Object.On = false;
        if (Pools.IsPooled(Object)) ClearFollower();
    }

    public override void OnDestroy()
    {
        trailEffect.Live?.Object.On = false;
    }
}
