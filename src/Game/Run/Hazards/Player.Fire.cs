namespace Trovano;

// The rider on fire: he has a few seconds to find water before the ride is over.
public sealed partial class Player
{
    public bool onFire;

    /// <summary>How high the flames are: 0, 1 or 2. At 3 the ride is over.</summary>
    public int burnStage;

    /// <summary>How many seconds each stage lasts.</summary>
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

    /// <summary>Called when a burning rider runs into fire again. Nothing changes for him.</summary>
    public void Reburn() { }

    /// <param name="supressEffects">True when the run ends or begins anew: the fire disappears without steam and hiss.</param>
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

    /// <summary>Counts the stages down. On some species the fire grows more slowly, for as long as the player rides them.</summary>
    Steps BurnTimer()
    {
        float slower = 0,
            patience = UpgradeManager.Companion(UpgradeKeys.babyBurnTimeMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalBurnTimeMultiplier);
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

    /// <summary>Begins the next stage and returns how many seconds it lasts.</summary>
    float Blaze(float slower)
    {
        const int lost = 3;
        // The rider was landing on a new steed just when his time was up, and so he has got away with it.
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
