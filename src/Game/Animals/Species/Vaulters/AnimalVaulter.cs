/*
 * Leaps from an obstacle in an arc under gravity and smashes what it meets on the way and where it
 * lands. VaultingThrower starts VaultRoutine and passes on what is hit in the air, and vaultState
 * decides whether another animal is smashed or crashed into.
 */
namespace Trovano;

/// <summary>Jumps on top of obstacles, leaps on from there, and smashes what it lands on.</summary>
public sealed class AnimalVaulter : VaultingThrower
{
    public float jumpForce = 14, gravity = 38;
    public EffectsEvent? landingShockwave, landingShockwaveLarge;

    /// <summary>Half the width and height of the area that a landing smashes. The second one replaces only its length, after an upgrade.</summary>
    public float shockwaveRadius = 3, shockwaveRadiusLarge = 5;
    public Layers shockwaveMask = Layers.Animal | Layers.Obstacle;
    public bool smashOnLanding = true;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (vaultState == VaultState.none) base.AnimalCrash(otherAnimal);
        else SmashAnimal(otherAnimal, wasSmashedByPlayer: true);
    }

    protected override void MeetInTheAir(Obstacle obstacle, bool immuneToWalls)
    {
        // Comes first, because a wall that the rider meets is dealt with completely in there.
        if (MeetsWall(obstacle)) return;
        if (obstacle is { indestructable: false, isLevelEdge: false, isCenterEdge: false }) SmashObstacle(obstacle);
        else Crash(obstacle, immuneToWalls);
    }

    protected override Steps VaultRoutine(Obstacle? obstacle)
    {
        vaultState = VaultState.preparing;
        StandOn(obstacle);
        yield return PushOff();

        vaultState = VaultState.jumping;
        float height = Position.Y;
        // With these values it rises about 14 * 14 / (2 * 38) = 2.6 metres above the obstacle. A
        // start at height 0 would skip the leap.
        for (float rising = jumpForce; height > 0; rising -= gravity * Time.Step)
        {
            height += rising * Time.Step;
            Position = Position with { Y = height };
            yield return NextFrame;
        }
        // The last step usually ends below the ground.
        Position = Position with { Y = 0 };
        SetAnimTrigger("attack");
        // Without a rider, or when a fall begins, the landing smashes nothing.
        if (CarriesRider && !CheckAndStartFall()) SmashLanding();
        vaultState = VaultState.none;
    }

    void SmashLanding()
    {
        bool large = Learned(UpgradeKeys.vaulterLargerSmashArea) > 0;
        float reach = large ? shockwaveRadiusLarge : shockwaveRadius;
        ShowLanding(large ? landingShockwaveLarge : landingShockwave, shockwaveRadius);
        if (smashOnLanding)
            FlattenAll(Ahead(reach), new(shockwaveRadius, shockwaveRadius, reach), BelowALanding(shockwaveMask), Learned(UpgradeKeys.specialCoins));
    }
}
