using static Engine.Waits;

namespace Trovano;

/// <summary>The cannon shoots rider and steed over the bow of the airship, with a trail of smoke.</summary>
static class CannonShot
{
    /// <summary>The trigger for the camera's animator when the rider leaves the barrel.</summary>
    public const string Bang = "bang";

    const float BreathSeconds = 0.5f, RecoilSeconds = 0.25f, FlightSeconds = 0.9f, SecondsBetweenPuffs = 0.09f;

    /// <summary>
    /// In metres. The bell and other ornaments stand before the muzzle. The picture changes with the bang, so nobody sees that the flight begins
    /// beyond them.
    /// </summary>
    static readonly Vector3 pastTheBell = new(-4, 3, 10), flight = new(-4, 6, 28);

    /// <summary>How far rider and steed look out of the barrel, in metres.</summary>
    static readonly Vector3 peek = new(0, 1, 3.6f);

    const float NoseUpDegrees = 25;

    public static Steps Fire(ZooAirshipCannon cannon, GameObject passenger)
    {
        if (cannon.cannonLaunchParent.Live is not { } mouth) yield break;
        var barrel = mouth.Parent ?? mouth;
        // Taken out of the barrel, because it is squeezed and stretched and they must not be.
        passenger.SetParent(null);
        passenger.LocalEuler = new(-NoseUpDegrees, 0, 0);
        cannon.Run(Auto.MoveTo(passenger, mouth.Position + peek, BreathSeconds / 2, Ease.BackOut));
        yield return All(Auto.ScaleTo(barrel, new(1.12f, 0.78f, 1.12f), BreathSeconds, Ease.CubeOut));
        EffectsEvent.SpawnEffect(EffectTemplates.Of("CannonShot"), mouth.Position);
        AudioGlobal.PlayerJump();
        barrel.LocalScale = new(0.92f, 1.2f, 0.92f);
        cannon.Run(Auto.ScaleTo(barrel, Vector3.One, RecoilSeconds, Ease.BackOut));
        yield return All(Fly(passenger));
    }

    static Steps Fly(GameObject passenger)
    {
        var (from, camera) = (passenger.Position + pastTheBell, CameraTarget.Instance);
        float nextPuff = 0;
        passenger.Position = camera.Position = from;
        camera.state = CameraTargetState.transitioning;
        CameraController.Instance.SnapCameraToTarget();
        CameraController.Instance.anim.Live?.SetTrigger(Bang);
        for (float time = 0; time < FlightSeconds && passenger.Get<Animal>()?.state == AnimalState.launching; time += Time.Step)
        {
            float flown = time / FlightSeconds;
            passenger.Position = camera.Position = from + flight * new Vector3(MathF.Sin(flown * MathF.PI / 2), MathF.Sin(flown * MathF.PI * 0.8f), flown);
            passenger.LocalEuler = new(NoseUpDegrees * (2 * flown - 1), 0, 0);
            if (time >= nextPuff)
            {
                nextPuff += SecondsBetweenPuffs;
                EffectsEvent.SpawnEffect(EffectTemplates.Of("CannonTrail"), passenger.Position);
            }
            yield return NextFrame;
        }
    }
}
