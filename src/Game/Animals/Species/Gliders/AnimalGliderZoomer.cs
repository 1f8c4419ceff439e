namespace Trovano;

/// <summary>Glides for a moment when the rider lands on it. When it is angry, it runs faster and faster.</summary>
public class AnimalGliderZoomer : AnimalGlider
{
    public float zoomSpeedStart = 1.1f, zoomAccelerationRate = 0.1f, zoomMax = 1.6f;

    /// <summary>When set, it also runs in its angry pose in the herd.</summary>
    public bool runAnimInHurlstorm;

    public bool coinsFromGoingMaxSpeed, ignoreZoomAnimation;

    public AnimalGliderZoomer() => (buckWhenAngry, angryRunSpeedModifier) = (false, 0);

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        if (runAnimInHurlstorm) Run(BuildUpToRun());
    }

    public override void Ride(bool startingAnimal)
    {
        if (runAnimInHurlstorm) StopRoutine(nameof(BuildUpToRun));
        base.Ride(startingAnimal);
    }

    protected override float GetGlideWeight(float glideTimeTotalActual) => Math.Clamp(4 - 4 * glideTime / glideTimeTotalActual, 0, 1);

    protected override void GetAngry()
    {
        base.GetAngry();
        Run(AngryLoop());
    }

    protected virtual Steps AngryLoop() =>
        GetEverFaster(zoomSpeedStart, zoomAccelerationRate, zoomMax, coinsFromGoingMaxSpeed, share => ignoreZoomAnimation ? 0 : 2 * share);
}
