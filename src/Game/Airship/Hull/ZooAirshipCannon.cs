namespace Trovano;

/// <summary>Shoots the rider off into a run.</summary>
public sealed class ZooAirshipCannon : Component
{
    public Animator? cannonAnim;

    /// <summary>Where whoever is shot off takes place.</summary>
    public GameObject? cannonLaunchParent;

    public GameObject? LaunchParent => cannonLaunchParent;

    public void Salute()
    {
        if (cannonLaunchParent is { } mouth) EffectsEvent.SpawnEffect(EffectTemplates.Of("Confetti"), mouth.Position + mouth.Up * 2);
    }

    public void Launch() => cannonAnim.Live?.SetTrigger("launchGame");
}
