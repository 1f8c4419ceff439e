namespace Trovano;

// Animals are not born and do not die: they rest in a pool between their runs.
public partial class Animal
{
    public static readonly Vector3 defaultVec3 = new(-100, 0, -100);

    static readonly PerGame<List<Particles>> particles = new(static () => []);

    TemplateValues? born;

    public Vector3 initialScale;
    public Vector3 InitialScale => initialScale;

    /// <summary>A species that begins with other numbers sets them before it calls this.</summary>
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

    /// <summary>Puts it into the run as if it had never been in one.</summary>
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
        frontCollider?.Object.On = false;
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

    /// <summary>Festivals hang things on animals.</summary>
    void DressUp(bool startAnimal)
    {
        Object.GetInChildren<ChanceToEnable>(hidden: true)?.Trigger();
        if (!SpecialEventManager.Instance.IsAnimalSpecial(animalVariantMeta)) return;
        foreach (var costume in Object.All<SpecialEventAttach>(hidden: true))
            if (startAnimal) costume.Dispear();
            else costume.Refresh();
    }

    /// <summary>Leaves the run. It lies in wait a moment longer, so that nothing that still looks at it meets another animal.</summary>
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
        // A crash still lays it on the ground where it was.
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
