namespace Trovano;

// An animal's day: it stands, walks to where there is room, and now and then shows what it can.
public partial class ZooAnimal
{
    const float Sight = 100, EyeHeight = 0.1f;
    const int BarkPercent = 15;

    bool checkDirectionThisFrame;
    float directionCache;

    protected virtual void UpdateStateIdle()
    {
        if (stateChangeTimer >= 0) return;
        if (World.Dice.Chance(0.5f)) StartWalking();
        else
        {
            currentState = ZooState.Special;
            anim?.SetTrigger("isSpecial");
            stateChangeTimer = SpecialLength;
        }
    }

    void StartWalking()
    {
        currentState = ZooState.Walking;
        anim?.SetTrigger("isWalking");
        stateChangeTimer = World.Dice.Range(minLengthMultiplier * walkingLength, walkingLength * maxLengthMultiplier);
        targetRotation = ChooseDirection();
        checkDirectionThisFrame = true;
        Bark(BarkPercent, isSad: animal?.animalVariantMeta?.baseAnimalMeta?.enclosureBuilt.Value != true);
    }

    protected virtual void UpdateStateWalking()
    {
        Position += Object.Forward * speed * Time.Step;
        if (!dontWander && stateChangeTimer > 0 && CheckDirection() >= Trunk.Z + speed) return;
        StandAbout();
    }

    protected virtual void UpdateStateSpecial()
    {
        if (stateChangeTimer < 0) StandAbout();
    }

    /// <summary>Places the animal in the pen as if it had come out long before the player looked.</summary>
    public virtual void BeAtHome()
    {
        (LocalPosition, Object.LocalScale, scalingCounter) = (spawnTargetPosition, defaultScale, 1);
        Object.Rotation = targetRotation = Facing(World.Dice.Range(0, 360));
        StandAbout();
    }

    void StandAbout()
    {
        currentState = ZooState.Idle;
        anim?.ResetTrigger("isWalking");
        anim?.SetTrigger("isResetIdle");
        stateChangeTimer = World.Dice.Range(minLengthMultiplier * idleLength, idleLength * maxLengthMultiplier);
        PassTheTime();
        firstSpawnMoveComplete = true;
    }

    /// <summary>Draws two directions and takes the one with more room.</summary>
    Quaternion ChooseDirection()
    {
        var best = Quaternion.Identity;
        float farthest = 0;
        for (int i = 0; i < 2; i++)
        {
            var way = Facing(World.Dice.Range(0, 360));
            if (Look(Position, Vector3.Transform(Vector3.UnitZ, way)) is not { } hit || hit.Distance <= farthest) continue;
            (best, farthest) = (way, hit.Distance);
        }
        return best;
    }

    /// <summary>Metres of free room ahead. Looking costs three rays, so the animal looks in every other frame only.</summary>
    float CheckDirection()
    {
        if (!checkDirectionThisFrame)
        {
            checkDirectionThisFrame = true;
            return directionCache;
        }
        checkDirectionThisFrame = false;
        float nearest = Sight, halfWidth = Trunk.X / 2;
        for (int side = -1; side <= 1; side++)
            if (Look(Position + new Vector3(side * halfWidth, 0, 0), Object.Forward) is { } hit) nearest = MathF.Min(nearest, hit.Distance);
        return directionCache = nearest;
    }

    static Hit? Look(Vector3 from, Vector3 way) => Physics.Ray(from + new Vector3(0, EyeHeight, 0), way, Sight, Layers.Animal | Layers.Obstacle);

    /// <summary>Called when the player taps the animal: it turns round and shows whether it likes its home.</summary>
    public void AcknowledgeClick()
    {
        if (currentState == ZooState.Spawning) return;
        currentState = ZooState.Idle;
        stateChangeTimer = idleLength;
        WakeUp();
        targetRotation = Facing(World.Dice.Range(120, 200));
        if (anim is null || animal?.animalVariantMeta is not { } variant) return;
        bool isHappy = variant.baseAnimalMeta?.enclosureBuilt.Value == true;
        anim.SetTrigger(isHappy ? "isHappy" : "isResetIdle");
        Bark(100, !isHappy);
        if (!isHappy && ZooAirshipManager.Instance.GetAirship()?.sadEffectPrefab is { } sad)
            EffectsEvent.SpawnEffect(sad, Position + new Vector3(0, 2, 2));
    }

    /// <summary>Called when a new animal has come aboard: this one turns to it and jumps for joy.</summary>
    public void Cheer(ZooAnimal newcomer)
    {
        const float latest = 0.9f;
        if (currentState is ZooState.Spawning or ZooState.Despawning) return;
        (currentState, stateChangeTimer) = (ZooState.Idle, idleLength);
        WakeUp();
        var way = newcomer.Position - Position;
        targetRotation = Facing(MathF.Atan2(way.X, way.Z) * Angles.ToDegrees);
        Later(World.Dice.Range(0, latest), () => anim?.SetTrigger("isHappy"));
        Bark(BarkPercent, isSad: false);
    }

    void Bark(int probability, bool isSad)
    {
        if (animal?.animalVariantMeta is { } variant) AudioGlobal.Bark(Object, variant.genusName, variant.id, probability, isSad, isBaby: false);
    }
}
