namespace Trovano;

// On fire: there are a few seconds left to find water, and then the ride is over.
public sealed partial class Player
{
    public bool onFire;

    /// <summary>How high the flames are: 0, 1, 2; at 3 the rider is lost.</summary>
    public int burnStage;

    /// <summary>Seconds of each stage.</summary>
    public float burnTimeStage1 = 4, burnTimeStage2 = 3, burnTimeStage3 = 3;

    public void StartFire()
    {
        Flare(burnPFXStage1);
        Hide(burnPFXStage2);
        Hide(burnPFXStage3);
        AudioGlobal.FireIgnite();
        if (igniteEffectPrefab is { } flash) EffectsEvent.SpawnEffect(flash, Vector3.Zero, parent: Object);
        (burnStage, onFire) = (0, true);
        StopRoutine(nameof(BurnTimer));
        Run(BurnTimer());
    }

    /// <summary>Whoever burns already burns on as before.</summary>
    public void Reburn() { }

    /// <param name="supressEffects">The run begins anew or ends: nobody put the fire out.</param>
    public void StopFire(bool supressEffects)
    {
        StopRoutine(nameof(BurnTimer));
        Hide(burnPFXStage1);
        Hide(burnPFXStage2);
        Hide(burnPFXStage3);
        burnPFXExtinguish.Live?.Clear();
        if (onFire && supressEffects) AudioGlobal.StopPlayerFire();
        else if (onFire)
        {
            Flare(burnPFXExtinguish);
            AudioGlobal.FireExtinguish();
            if (extinguishEffectPrefab is { } steam) EffectsEvent.SpawnEffect(steam, Vector3.Zero, parent: Object);
        }
        onFire = false;
    }

    /// <summary>Some animals run so fast that the flames are slower to grow, for as long as one sits on them.</summary>
    Steps BurnTimer()
    {
        float slower = 0, patience = UpgradeManager.Companion(UpgradeKeys.babyBurnTimeMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalBurnTimeMultiplier);
        float left = burnTimeStage1 * patience;
        AudioGlobal.UpdateOnFire(0);
        while (onFire)
        {
            if (state is PlayerState.crashed or PlayerState.waitingForStart or PlayerState.UI) onFire = false;
            else
            {
                if (state != PlayerState.riding) slower = 0;
                else if (slower == 0) slower = MathF.Max(OfSteed(UpgradeKeys.slowerBurnTime, 0), 0);
                if (left > 0) left -= Time.Step * (1 - slower);
                else left = Blaze(slower) * patience;
            }
            yield return NextFrame;
        }
    }

    /// <summary>The next stage, and how long it lasts.</summary>
    float Blaze(float slower)
    {
        const int lost = 3;
        // Whoever came down on a new steed just when his time was up has got away with it.
        if (burnStage == lost) return 0;
        AudioGlobal.UpdateOnFire(++burnStage);
        if (burnStage < lost)
        {
            Flare(burnStage == 1 ? burnPFXStage2 : burnPFXStage3);
            return (burnStage == 1 ? burnTimeStage2 : burnTimeStage3) + slower;
        }
        if (state is PlayerState.riding or PlayerState.flying)
        {
            MountedCrash(hitHighObstacle: false, Burnt, withoutCrashAnim: true);
            onFire = false;
        }
        return 0;
    }

    static void Flare(Particles? flames)
    {
        if (flames.Live is not { } fire) return;
        fire.Object.On = true;
        fire.Restart();
    }

    static void Hide(Particles? flames)
    {
        flames.Live?.Object.On = false;
    }
}
