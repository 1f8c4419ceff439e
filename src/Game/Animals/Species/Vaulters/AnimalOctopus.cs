/*
 * Gives the octopus a leap in two parts: a quick rise, then a long float that its rider can steer.
 * VaultingThrower starts VaultRoutine at an obstacle that is weak enough, and the routine sets
 * vaultState and currentlyControllable. Both together make Floats true, which opens the arms and
 * lets the steering and turning methods work in the air.
 */
namespace Trovano;

/// <summary>Pushes off an obstacle, opens its arms like an umbrella and floats far. The player can steer it while it floats.</summary>
public sealed class AnimalOctopus : VaultingThrower
{
    const float Learnt = 0.01f;

    /// <summary>How much stronger obstacles it can leap off after an upgrade.</summary>
    public int vaultStrengthBonus = 2;

    public float jumpMaximumHeight = 5, jumpRiseDuration = 0.35f, jumpFloatDuration = 1.6f;
    /// <summary>
    /// The rise goes from the starting height to the top, while the float is a share of the top.
    /// One ends at 1 and the other begins there, so the height doesn't jump between them.
    /// </summary>
    public Curve jumpRiseCurve = new((0, 0), (0.6f, 0.85f), (1, 1)), jumpFloatCurve = new((0, 1), (0.5f, 0.85f), (0.85f, 0.4f), (1, 0));
    public Particles? inkSquirtPfx;

    /// <summary>True while it floats with open arms.</summary>
    public bool currentlyControllable;

    public int VaultStrength => Learned(UpgradeKeys.specialExtra) > Learnt ? vaultStrength + vaultStrengthBonus : vaultStrength;
    protected override int StrengthOfVaults => VaultStrength;
    protected override float HasteInTheAir => 2;

    bool Floats => vaultState == VaultState.jumping && currentlyControllable;

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        if (!startingAnimal) inkSquirtPfx.Live?.Play();
    }

    public override void OnUpdate()
    {
        TakeStance(Floats ? 1 : 0);
        base.OnUpdate();
    }

    protected override void MeetInTheAir(Obstacle obstacle, bool immuneToWalls)
    {
        if (!MeetsWall(obstacle)) Crash(obstacle, immuneToWalls);
    }

    protected override Steps VaultRoutine(Obstacle? obstacle)
    {
        vaultState = VaultState.preparing;
        yield return Seconds(0.01f);
        StandOn(obstacle);
        // Landing leaves this true, so without the reset a second leap could be steered while it
        // still rises.
        currentlyControllable = false;
        yield return PushOff();

        vaultState = VaultState.jumping;
        // Rises at least 1 metre: from a height of 2 the top is 5, from 4.5 it is 5.5.
        float from = Position.Y, top = MathF.Max(jumpMaximumHeight, from + 1);
        for (float time = 0; time < jumpRiseDuration;)
        {
            time += Time.Step;
            // The share is capped at 1, so a long last frame still ends exactly at the top.
            Position = Position with { Y = from + (top - from) * jumpRiseCurve.At(MathF.Min(time / jumpRiseDuration, 1)) };
            yield return NextFrame;
        }
        currentlyControllable = true;
        for (float time = 0; time < jumpFloatDuration;)
        {
            time += Time.Step;
            Position = Position with { Y = top * jumpFloatCurve.At(MathF.Min(time / jumpFloatDuration, 1)) };
            yield return NextFrame;
        }
        Position = Position with { Y = 0 };
        vaultState = VaultState.none;
    }

    protected override void CalculateCurrentAngle()
    {
        if (Floats) SteerAsOnTheGround();
        else base.CalculateCurrentAngle();
    }

    protected override void TurnOrBuck()
    {
        // The upgrade doubles the turning value in the air.
        if (Floats) TurnSlowly(Learned(UpgradeKeys.special) > Learnt ? 0.15f : 0.075f);
        else base.TurnOrBuck();
    }
}
