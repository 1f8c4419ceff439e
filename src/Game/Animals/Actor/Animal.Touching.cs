namespace Trovano;

// What a ridden animal runs into: it is smashed, or it ends the ride.
public partial class Animal
{
    public int smashStrength = 1;

    /// <summary>smashAnimals: it smashes animals that are in its way. smashAnimalStengthLimited: only those that are weaker.</summary>
    public bool smashAnimals, smashAnimalStengthLimited;

    public bool immuneToSmashing;

    protected int Strength =>
        smashStrength + (int)LearnedByVip(UpgradeKeys.smashStrength) + (int)Learned(UpgradeKeys.coralSmashStrength);

    public virtual void RidingCollision(Collider other)
    {
        // Inside of a gate the steed is switched off.
        if (isPvpAnimal || !Enabled) return;
        if (state == AnimalState.ridden && Player.Instance.state == PlayerState.riding)
        {
            // Only the body of another animal counts, and not the large colliders of its senses.
            if (other.Get<Animal>() is { } animal && animal != this && animal.state != AnimalState.crashed) Meet(animal);
            if (other.Get<Obstacle>() is { } obstacle) Meet(obstacle);
            if (other.Get<Pickup>() is { pickedUp: false } pickup) pickup.Collect();
        }
        else if (state == AnimalState.falling && other.Object.Layer == Layers.Obstacle && other.Get<Obstacle>() is null) AlpinePillarCollision(other);
    }

    void Meet(Animal other)
    {
        if (SmashesByItself(other) || PVPManager.HasRaceBuff(PVPBuff.Invincible)) SmashAnimal(other, wasSmashedByPlayer: true);
        else AnimalCrash(other);
    }

    bool SmashesByItself(Animal other) => smashAnimals && !other.immuneToSmashing && (!smashAnimalStengthLimited || Strength > other.smashStrength);

    /// <summary>Whether the animal smashes another one instead of crashing into it.</summary>
    public virtual bool RunsOver(Animal other) => SmashesByItself(other);

    /// <summary>
    /// Called when the side of a ridden animal touches another one. It smashes the other if it can; otherwise the other steps aside.
    /// </summary>
    public void Brush(Animal other)
    {
        if (state != AnimalState.ridden || Player.Instance.state != PlayerState.riding || other.state is not (AnimalState.running or AnimalState.idle)) return;
        if (RunsOver(other) && other.boxCollider is { } body) RidingCollision(body);
        else other.StepAside(Position.X);
    }

    void Meet(Obstacle obstacle)
    {
        if (obstacle.isFallEdge) StepOver(obstacle);
        else if (obstacle.isLevelEdge || Strength <= obstacle.smashStrength && !PVPManager.HasRaceBuff(PVPBuff.Invincible))
            ObstacleCrash(obstacle, immuneToWalls: Player.Instance.IsSettling);
        else if (!obstacle.smashed) SmashObstacle(obstacle);
    }

    void StepOver(Obstacle edge)
    {
        bool left = edge.Object.LossyScale.X > 0;
        float toTheMiddle = edge.isFrontEdge ? 0 : left ? GetFallOffset() : -GetFallOffset();
        if (Player.Instance.IsGroundAtLocation(Position + new Vector3(toTheMiddle, 0, 0))) return;
        if (PassesThings && NeedsGround) GetPast(edge);
        else StartFall(left, fromCollision: true, edge.isFrontEdge);
    }

    protected virtual void AlpinePillarCollision(Collider other) { }

    public virtual void SmashAnimal(Animal otherAnimal, bool wasSmashedByPlayer)
    {
        if (otherAnimal.immuneToSmashing)
        {
            otherAnimal.ShockwaveKnockback(Position);
            return;
        }
        if (wasSmashedByPlayer)
        {
            Player.Instance.lastAnimalSmashed = otherAnimal;
            Deeds.SmashedAnAnimal();
        }
        otherAnimal.AnimalSmashed();
        Bark(30);
    }

    public virtual void SmashObstacle(Obstacle obstacle)
    {
        if (obstacle.smashed) return;
        // Wild animals come down on obstacles too.
        if (state == AnimalState.ridden)
        {
            Player.Instance.lastObstacleSmashed = obstacle;
            Deeds.SmashedAnObstacle();
        }
        obstacle.DestroyObstacle();
    }

    /// <summary>Called when the obstacle on which the animal stands breaks.</summary>
    public virtual void ObstacleOnSmashed() { }

    protected virtual void AnimalCrash(Animal otherAnimal)
    {
        var rider = Player.Instance;
        if (rider.IsSettling)
        {
            otherAnimal.StepAside(Position.X);
            return;
        }
        rider.IsStoppedBy(otherAnimal.Object,
            () => rider.MountedCrash(hitHighObstacle: smashStrength != otherAnimal.smashStrength, "HIT_ANIMAL", withoutCrashAnim: false));
    }
}
