namespace Trovano;

/// <summary>Keeps particles flying while the game is paused.</summary>
public sealed class UnscaledTimeParticle : Component
{
    const float AsGoodAsPaused = 0.01f;

    public Particles? ps;

    public override void OnCreate() => ps = Get<Particles>();

    public override void OnUpdate()
    {
        if (Time.Scale < AsGoodAsPaused) ps.Live?.Advance(Time.RealStep);
    }
}
