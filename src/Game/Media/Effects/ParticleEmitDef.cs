namespace Trovano;

/// <summary>An emitter and how many particles it emits at once.</summary>
public sealed record ParticleEmitDef(Particles particleSystem, int emitCount)
{
    public void Emit() => particleSystem.Emit(emitCount);

    public ParticleEmitDef For(Func<Node, Node> led) => this with { particleSystem = (Particles)led(particleSystem) };
}
