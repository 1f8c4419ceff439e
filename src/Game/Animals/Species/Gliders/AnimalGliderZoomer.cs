namespace Trovano;

/// <summary>Flutters off when it is landed on; angry, it runs as if its tail burned.</summary>
public class AnimalGliderZoomer : AnimalGlider
{
    public float zoomSpeedStart = 1.1f, zoomAccelerationRate = 0.1f, zoomMax = 1.6f;

    /// <summary>Even in the herd it runs like that.</summary>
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
