/*
 * Takes a lightning strike through its states, driven first by the rider's distance and then by a
 * timer. Within warningDistance the cloud and the warning appear; once IsTriggered holds, sparks
 * replace the warning and triggerCounter runs up to triggerTime. Strike then does the harm and
 * finishes the cycle, while the Flash routine clears bolt and cloud a moment later. OnEnable sets
 * everything back to waiting.
 */
namespace Trovano;

/// <summary>A cloud gathers above its place and lightning strikes. A rider who is near burns, and one who is too near is thrown.</summary>
public sealed class Lightning : SkyHazard
{
    public enum LightningState { waiting, warning, triggered, finished }

    public LightningState lightningState;

    public float warningDistance = 90, burnRadius = 9;

    /// <summary>Seconds from the last warning to the strike.</summary>
    public float triggerTime = 0.8f, triggerCounter;

    public bool whooshHasPlayed;
    public Particles? triggerParticle, cloud;

    /// <summary>The flash itself, seen for a moment only.</summary>
    public GameObject? bolt;
    public EffectsEvent? lightningEffectPrefab;

    public override void OnEnable()
    {
        base.OnEnable();
        (lightningState, triggerCounter, whooshHasPlayed) = (LightningState.waiting, 0, false);
        Show(triggerParticle, false);
        cloud?.Object.On = false;
        bolt?.On = false;
    }

    public override void OnUpdate()
    {
        // This distance is not scaled by speedScale, but the one in IsTriggered is. It must stay
        // the larger of the two, or the strike starts late and without a warning beforehand.
        if (lightningState == LightningState.finished || AheadOfRider > warningDistance) return;
        if (lightningState == LightningState.waiting)
        {
            lightningState = LightningState.warning;
            Show(warningParticle, true);
            cloud?.Object.On = true;
        }
        if (lightningState == LightningState.warning)
        {
            if (!IsTriggered) return;
            lightningState = LightningState.triggered;
            AudioGlobal.FXWhooshLightning(Object);
            whooshHasPlayed = true;
            Show(warningParticle, false);
            Show(triggerParticle, true);
        }
        triggerCounter += Time.Step;
        if (triggerCounter > triggerTime) Strike();
    }

    void Strike()
    {
        LightningStrike();
        lightningState = LightningState.finished;
        crater?.On = true;
        Show(triggerParticle, false);
        Run(Flash());
        if (lightningEffectPrefab is { } flash) EffectsEvent.SpawnEffect(flash, Position + flash.Object.Position);
    }

    /// <summary>
    /// Runs as a routine because OnUpdate does nothing more once the state is finished.
    /// </summary>
    Steps Flash()
    {
        const float seen = 0.22f;
        bolt?.On = true;
        yield return Waits.Seconds(seen);
        bolt?.On = false;
        cloud?.Object.On = false;
    }

    /// <summary>
    /// With a burnRadius of 9 and a smashRadius of 4, a steed 6 metres away only has its rider set
    /// alight, and one 3 metres away is struck as well.
    /// </summary>
    void LightningStrike()
    {
        if (SteedWithin(burnRadius, Position) is { resistFire: false } && !Player.Instance.onFire) Player.Instance.StartFire();
        StrikeAround(Position);
    }
}
