/*
 * Replaces the usual boost after a landing with a charge, if alwaysCharge or the upgrade allows
 * it. Charge first holds the animal back while anticipatingCharge blocks its steering, and then
 * gives a boost that shrinks with the time left. The greater smashStrength and smashAnimals apply
 * from the start of the charge until its grace period is over.
 */
namespace Trovano;

/// <summary>Prepares for a moment after the rider has landed, and then charges through everything in its way.</summary>
public class AnimalCharger : Animal
{
    /// <summary>
    /// Multiplies smashStrength at the start of a charge and divides it at the end: 2 becomes 6 and
    /// then 2 again.
    /// </summary>
    const int StrengthOfACharge = 3;
    const float ChargingCamera = 0.075f;

    public EffectsEvent? chargeEffect, chargeTrailEffect;

    /// <summary>When set it charges without an upgrade.</summary>
    public bool alwaysCharge;

    public float chargeDurationBonus, chargeSpeedBonus, chargeDuration = 0.5f, maxSpeedBoost = 30, minSpeedBoost = 5;
    public float gracePeriod = 0.3f, anticpationLength = 0.12f;
    public bool anticipatingCharge;

    public override void Turn(float a)
    {
        if (!anticipatingCharge) base.Turn(a);
    }

    protected override void CalculateCurrentAngle()
    {
        if (!anticipatingCharge) base.CalculateCurrentAngle();
    }

    /// <summary>
    /// Immunity to walls depends on the charge alone, as the value from the caller is not passed
    /// on.
    /// </summary>
    public override void ObstacleCrash(Obstacle obstacle, bool immuneToWalls) => base.ObstacleCrash(obstacle, immuneToWalls: smashAnimals);

    protected override Steps LandingBoost() =>
        alwaysCharge || Learned(UpgradeKeys.special) > 0 ? Charge() : base.LandingBoost();

    Steps Charge()
    {
        const float holdingBack = -20;
        // With the default duration, no bonus and a modifier of 0.5 this is 0.5 * 1.5, so 0.75
        // seconds.
        float total = (chargeDurationBonus + chargeDuration) * (Learned(UpgradeKeys.landingBoostLengthModifier) + 1);
        var camera = CameraController.Instance;
        EffectsEvent? trail = null;
        (landingBoost, anticipatingCharge) = (holdingBack, true);
        (smashStrength, smashAnimals) = (smashStrength * StrengthOfACharge, true);
        try
        {
            yield return Seconds(anticpationLength);
            anticipatingCharge = false;
            TakeStance(1);
            Attach(chargeEffect, ahead: 1, total);
            trail = Attach(chargeTrailEffect, ahead: -1, total + 0.3f);
            // When the ride ends the loop stops early, and the finally block takes the boost away.
            for (float timer = total; timer > 0 && state == AnimalState.ridden; timer -= Time.Step)
            {
                // With the defaults the boost goes from 30 at the start towards 5 at the end.
                landingBoost = Helper2D.Map(timer / total, 1, 0, maxSpeedBoost + chargeSpeedBonus, minSpeedBoost);
                camera.lerpSpeed = Helper2D.Map(timer / total, 1, 0, ChargingCamera, camera.defaultLerpSpeed);
                yield return NextFrame;
            }
        }
        finally
        {
            // Also when the animal is eaten or removed during its charge. Otherwise the camera would stay slow for the rest of the run.
            trail.Live?.particles?.Stop();
            (landingBoost, anticipatingCharge) = (0, false);
            camera.lerpSpeed = camera.defaultLerpSpeed;
            TakeStance(0);
        }
        // A ridden animal can still smash things for a moment after its boost is gone. Without a
        // rider this wait is left out.
        if (state == AnimalState.ridden) yield return Seconds(gracePeriod);
        (smashStrength, smashAnimals) = (smashStrength / StrengthOfACharge, false);
    }

    EffectsEvent? Attach(EffectsEvent? effect, float ahead, float seconds) =>
        effect.Live?.AppearAt(Object.ToWorld(new(0, 1, ahead)), this, Object, seconds);
}
