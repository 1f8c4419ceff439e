/*
 * Lets water, fire, ice and webs act on the animal, with one HandleEffectObstacle overload for
 * each kind of area, chosen by the type of the argument. Water, ice and webs raise values such as
 * wetness, iceTimer and webTimer, and SetSpeed later works wetness into the speed. Fire, and the
 * water that puts it out, act on the rider instead and so depend on CarriesRider.
 */
using static Trovano.EffectObstacleBase;

namespace Trovano;

// The effects of what the animal stands in: water, fire, ice and webs.
public partial class Animal
{
    /// <summary>The water that it entered last. Animals that lie in wait there notice it.</summary>
    public Water? lastWaterEntered;

    /// <summary>
    /// Both states are needed, because an animal can already be ridden while its rider still waits
    /// for the start.
    /// </summary>
    protected bool CarriesRider => state == AnimalState.ridden && Player.Instance.state == PlayerState.riding;

    public virtual void HandleEffectObstacle(EffectObstacleBase area, EVENT_TYPE eventType, bool changeYPos) =>
        Log.Warning($"No implementation for {area.GetType().Name} effect obstacle");

    public virtual void HandleEffectObstacle(Water water, EVENT_TYPE eventType, bool changeYPos)
    {
        const float wetterPerSecond = 1.1f, deeperPerSecond = 4.2f;
        if (eventType == EVENT_TYPE.STAY)
        {
            // After a splash, wetness climbs from 0.5 to 1 in about 0.45 seconds, and depth from
            // 0.65 to 1 in less than 0.1.
            wetness = MathF.Min(wetness + wetterPerSecond * Time.Step, 1);
            waterDepth = MathF.Min(waterDepth + deeperPerSecond * Time.Step, 1);
            PutOutRider();
            return;
        }
        lastWaterEntered = water;
        (waterEnterEffect, waterStayEffect, waterTrailEffect) = (water.enterEffectPrefab, water.stayEffectPrefab, water.trailEffectPrefab);
        SplashInto(changeYPos);
        PutOutRider();
        float longer = Learned(UpgradeKeys.waterIncreaseRideLength);
        // Only a calm animal gains time, since at stage 1 the same timer is measured against
        // warningLength.
        if (longer > 0 && angerStage == 0 && CarriesRider) angerTimer += longer;
    }

    /// <summary>An animal that is still wet makes no second splash.</summary>
    void SplashInto(bool changeYPos)
    {
        const float dripping = 0.7f, splashed = 0.5f, firstDepth = 0.65f;
        // At a wetness of 0.6 there is still a splash, which sets it back to 0.5; from 0.7 on,
        // height and depth stay as they are too.
        if (wetness >= dripping) return;
        (wetness, waterDepth) = (splashed, firstDepth);
        Puff(waterEnterEffect);
        if (changeYPos) Position = Position with { Y = -maxWaterDepth * waterDepth };
    }

    void PutOutRider()
    {
        if (!CarriesRider || !Player.Instance.onFire) return;
        Deeds.PutOutTheFire();
        Player.Instance.StopFire(supressEffects: false);
    }

    public virtual void HandleEffectObstacle(Fire fire, EVENT_TYPE eventType, bool changeYPos)
    {
        if (resistFire || !CarriesRider) return;
        if (Player.Instance.onFire) Player.Instance.Reburn();
        else Player.Instance.StartFire();
    }

    public virtual void HandleEffectObstacle(Ice ice, EVENT_TYPE eventType, bool changeYPos)
    {
        // This must come before ResetIceTimer, which sets isInIce. An animal that reaches another
        // patch while it slides keeps its first angle.
        if (eventType == EVENT_TYPE.ENTER && !isInIce) iceSlideAngle = currentAngle;
        ResetIceTimer();
    }

    protected void ResetIceTimer()
    {
        if (Learned(UpgradeKeys.iceImmune) > 0) return;
        // The check of isInIce adds the bonus once per slide, although the timer starts anew on
        // each call.
        if (state == AnimalState.ridden && !isInIce)
        {
            smashStrength += (int)Learned(UpgradeKeys.iceSmashStrengthBonus);
            isInIce = true;
            if (Genus.IsAnyOf(GenusName.walrus, GenusName.seal)) AudioGlobal.StartSliding();
        }
        iceTimer = iceTimerMax;
    }

    public virtual void HandleEffectObstacle(SpiderWeb web, EVENT_TYPE eventType, bool changeYPos)
    {
        const float stuckAtOnce = 0.5f, stuckPerSecond = 0.5f, spiderComesFrom = -45;
        // Starting from 0, a web gives 0.5 on entry and is full after one more second inside.
        webTimer = Math.Clamp(webTimer + (eventType == EVENT_TYPE.ENTER ? stuckAtOnce : stuckPerSecond * Time.Step), 0, 1);
        if (eventType != EVENT_TYPE.ENTER || state != AnimalState.ridden) return;
        AudioGlobal.EnterWeb();
        AnimalSpawner.Instance.SpawnAnimal(GenusName.spider, Player.Instance.Position + new Vector3(0, 0, spiderComesFrom), skipSpecialEventSpawn: true);
    }
}
