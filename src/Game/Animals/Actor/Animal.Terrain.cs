/*
 * Passes contact with special obstacles on to their EffectObstacleBase, and lets what they did to
 * the animal fade step by step. Wetness, depth, ice and web each have their own value, which the
 * DryOff methods run down by Time.Step. IceTurning reads iceTimer to decide how quickly the slide
 * catches up with currentAngle.
 */
namespace Trovano;

// How long water, ice and webs affect the animal after it has left them.
public partial class Animal
{
    /// <summary>How wet the animal is, and how deep in the water. Both from 0 to 1.</summary>
    public float wetness, waterDepth;

    /// <summary>The effects of the water that it was in last.</summary>
    public EffectsEvent? waterEnterEffect, waterStayEffect, waterTrailEffect;

    public float maxWaterDepth = 0.9f, waterSpeedMultiplier = -0.55f;
    public bool isInIce, iceAnimationScaling = true, resistFire;
    public float iceTimer, iceTimerMax = 0.2f, iceSlideAngle, iceSlideTurningSpeed = 25, iceHandlingScale = 1;
    public float webTimer, webEffectScale = 1, webSlowdownMultiplier = 1;

    public virtual void EnterSpecialObstacle(Collider other, bool changeYPos) =>
        other.Get<EffectObstacleBase>()?.HandleEvent(this, EffectObstacleBase.EVENT_TYPE.ENTER, changeYPos);

    public virtual void StayInSpecialObstacle(Collider other) =>
        other.Get<EffectObstacleBase>()?.HandleEvent(this, EffectObstacleBase.EVENT_TYPE.STAY, changeYPos: false);

    protected virtual void DryOff(bool changeYPos)
    {
        const float dryPerSecond = 0.7f, risePerSecond = 4, sinking = 7;
        wetness = MathF.Max(wetness - dryPerSecond * Time.Step, 0);
        waterDepth = MathF.Max(waterDepth - risePerSecond * Time.Step, 0);
        // Wetness and depth have already gone down here, so these states hold back only the
        // height.
        if (!changeYPos || state is AnimalState.launching or AnimalState.crashed or AnimalState.ignoreAll || state == AnimalState.ridden && RiderWaits) return;
        float height = Position.Y, afloat = -maxWaterDepth * waterDepth;
        // At depth 1 and the default maximum, afloat is -0.9. A step of 0.02 s covers 14% of the
        // way there, and the clamp keeps a long step from overshooting.
        if (height != afloat) Position = Position with { Y = height + (afloat - height) * Math.Clamp(sinking * Time.Step, 0, 1) };
    }

    void DryOffIce()
    {
        iceTimer -= Time.Step;
        if (!isInIce) return;
        if (iceTimer <= 0)
        {
            isInIce = false;
            // IceTurning turned the body apart from the animal, so it must be straightened.
            if (model is { } body) body.LocalEuler = body.LocalEuler with { Y = 0 };
            smashStrength -= (int)Learned(UpgradeKeys.iceSmashStrengthBonus);
            AudioGlobal.StopSliding();
        }
        else if (state != AnimalState.ridden) AudioGlobal.StopSliding();
    }

    void DryOffWeb()
    {
        const float freePerSecond = 0.3f, stickiest = 0.8f;
        if (webTimer <= 0) return;
        webTimer = Math.Clamp(webTimer - freePerSecond * Time.Step, 0, 1);
        // With the default scale and nothing learned, a webTimer of 0.5 leaves 0.6. The step that
        // reaches 0 still gets here and restores 1.
        webSlowdownMultiplier = 1 - webEffectScale * webTimer * stickiest * Learned(UpgradeKeys.webSlowdownScaleModifier, 1);
    }

    /// <summary>On ice the body turns at once, but the animal slides on in its old direction and follows slowly.</summary>
    protected virtual void IceTurning()
    {
        float grip = iceSlideTurningSpeed * (iceHandlingScale + Learned(UpgradeKeys.iceHandlingScaleModifier))
            * UpgradeManager.Companion(UpgradeKeys.babyIceHandlingScaleMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalIceHandlingScaleMultiplier);
        // The slide follows faster as the ice wears off: with a grip of 25, 25 degrees a second at
        // a full timer and 75 at 0.
        float rate = Helper2D.Map(MathF.Max(iceTimer, 0), iceTimerMax, 0, grip, 3 * grip);
        iceSlideAngle = Angles.Toward(iceSlideAngle, currentAngle, rate * Time.Step);
        Object.Euler = Object.Euler with { Y = iceSlideAngle };
        // Comes after the animal's own turn, which would otherwise carry the body along.
        FaceTo(currentAngle);
    }
}
