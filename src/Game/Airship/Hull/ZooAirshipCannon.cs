namespace Trovano;

/// <summary>The cannon that fires the rider into a run.</summary>
public sealed class ZooAirshipCannon : Component
{
    public Animator? cannonAnim;

    /// <summary>Where the rider and his animal sit in the barrel.</summary>
    public GameObject? cannonLaunchParent;

    public GameObject? LaunchParent => cannonLaunchParent;

    public void Salute()
    {
        if (cannonLaunchParent is { } mouth) EffectsEvent.SpawnEffect(EffectTemplates.Of("Confetti"), mouth.Position + mouth.Up * 2);
    }

    public void Launch() => cannonAnim.Live?.SetTrigger("launchGame");
}
