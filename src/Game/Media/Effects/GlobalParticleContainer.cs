/*
 * Ties one main emitter to its sub-emitters; copying maps each through `led` and keeps their
 * order.
 */
namespace Trovano;

/// <summary>Emitters that are always used together.</summary>
public sealed record GlobalParticleContainer(ParticleEmitDef mainParticles, ParticleEmitDef[] subEmitters) : ICopied
{
    public object CopyFor(Func<Node, Node> led) =>
        new GlobalParticleContainer(mainParticles.For(led), [.. subEmitters.Select(emitter => emitter.For(led))]);
}
