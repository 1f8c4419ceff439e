/*
 * Pays a token for staying on a marked animal during a ride on the event's own map. OnRide checks
 * the animal and starts CheckAnimalToken, which counts the time frame by frame, fills the ring on
 * the HUD and pays through OnAnimalTokensGet. isTokenGot remembers the payment, so that a revive
 * onto the animal does not pay twice.
 */
namespace Trovano;

// A rider who stays on a marked animal of the event's map for a while gets a token.
public partial class SpecialEventBase
{
    const float SecondsForAToken = 5;

    /// <summary>True once the ride on this animal has paid its token.</summary>
    public bool isTokenGot { get; protected set; }

    public virtual bool IsAnimalCanGetToken(Animal? animal, bool startingAnimal) =>
        !startingAnimal && IsRunning && animal?.animalVariantMeta is { } variant && IsAnimalSpecial(variant);

    public virtual void OnRide(Animal animal, bool startingAnimal)
    {
        if (!IsAnimalCanGetToken(animal, startingAnimal)) return;
        // Ends the count for the previous animal, so that two routines never fill the same ring.
        StopRoutines();
        Run(CheckAnimalToken(animal));
    }

    public virtual Sprite? CaptureIconDisplay() => tokensCollectedIcon;

    /// <summary>The colours of the ring above a marked animal.</summary>
    protected virtual string CaptureIconColour => "white";
    protected virtual string? CaptureFillColour => null;

    public virtual int OnAnimalTokensGet(Animal animal)
    {
        foreach (var costume in animal.Object.All<SpecialEventAttach>(hidden: true)) costume.Dispear();
        EarnTokens(1);
        return 1;
    }

    Steps CheckAnimalToken(Animal animal)
    {
        var hud = UIController.Instance;
        // Still crashed with the token already paid means a revive: the costumes are switched off
        // and no new count begins.
        if (Player.Instance.state == PlayerState.crashed && isTokenGot)
        {
            foreach (var costume in animal.Object.All<SpecialEventAttach>(hidden: true)) costume.Object.On = false;
            yield break;
        }
        isTokenGot = false;
        float ridden = 0;
        try
        {
            // Checks the rider anew each frame; after 2.5 of the 5 seconds the ring stands at 0.5.
            // Only the first pass accepts a crashed rider.
            for (bool first = true; ridden < SecondsForAToken && Stays(animal, first); first = false)
            {
                float share = ridden / SecondsForAToken;
                hud.showCaptureRing = true;
                if (hud.radialIndicator.Live is { } ring)
                {
                    ring.SetIconSprite(CaptureIconDisplay(), CaptureIconColour);
                    ring.SetFillColor(CaptureFillColour);
                    ring.SetTime(share);
                }
                AudioGlobal.UpdateLoveCounter(share, true);
                yield return FrameEnd;
                ridden += Time.Step;
            }
            // Leaving early pays nothing, and time on this animal is not carried over, as ridden
            // starts at 0 in each routine.
            if (ridden < SecondsForAToken) yield break;
            AudioGlobal.UICounter(OnAnimalTokensGet(animal));
            hud.missionGame.Live?.HideNowTryTo();
            isTokenGot = true;
        }
        finally
        {
            // Runs after a payment and after an early exit alike, so the ring and its sound do not
            // outlast the count.
            hud.showCaptureRing = false;
            if (hud.radialIndicator.Live is { } ring)
            {
                ring.SetIconSprite(null, null);
                ring.SetFillColor(null);
            }
            AudioGlobal.StopLoveCounter();
        }

        // A revive puts the rider onto the animal's back while he still counts as crashed.
        static bool Stays(Animal on, bool first) => Player.Instance is var rider && rider.steed == on
            && (rider.state is PlayerState.riding or PlayerState.landing || first && rider.state == PlayerState.crashed);
    }
}
