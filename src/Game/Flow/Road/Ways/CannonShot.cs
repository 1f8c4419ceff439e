using static Engine.Waits;

namespace Trovano;

/// <summary>The barrel draws its breath, and then rider and steed are high in the sky.</summary>
static class CannonShot
{
    const float BreathSeconds = 0.58f, FlightSeconds = 0.8f, RecoilSeconds = 0.25f, Reach = 70;

    public static Steps Fire(ZooAirshipCannon cannon, GameObject passenger)
    {
        if (cannon.cannonLaunchParent.Live is not { } mouth) yield break;
        var barrel = mouth.Parent ?? mouth;
        yield return All(Auto.ScaleTo(barrel, new(1.12f, 0.78f, 1.12f), BreathSeconds, Ease.CubeOut));
        EffectsEvent.SpawnEffect(EffectTemplates.Of("CannonShot"), null, mouth.Position, null, null, 0);
        AudioGlobal.PlayerJump();
        barrel.LocalScale = new(0.92f, 1.2f, 0.92f);
        cannon.Run(Auto.ScaleTo(barrel, Vector3.One, RecoilSeconds, Ease.BackOut));

        // The barrel springs back; whoever it shot off does not.
        if (!passenger.Alive) yield break;
        passenger.SetParent(null);
        yield return All(Auto.MoveTo(passenger, passenger.Position + mouth.Up * Reach, FlightSeconds, Ease.SineOut));
    }
}
