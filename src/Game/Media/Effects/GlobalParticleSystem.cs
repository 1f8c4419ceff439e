namespace Trovano;

/// <summary>Particle emitters that all effects of the scene share. Particles stay where they were emitted, so one emitter can serve many places.</summary>
public sealed class GlobalParticleSystem : Singleton<GlobalParticleSystem>
{
    public GlobalParticleContainer[] particleSystems = [];

    public void PlayParticlesAtPos(int index, Vector3 position)
    {
        Position = position;
        var container = particleSystems[index];
        container.mainParticles.Emit();
        foreach (var emitter in container.subEmitters) emitter.Emit();
    }

    /// <summary>Tints the particles first. The first key is for the main emitter, and the others are for its sub-emitters.</summary>
    public void PlayParticlesAtPos(int index, Vector3 position, string[] colorKeys)
    {
        if (colorKeys.Length > 0 && LevelSpawner.Existing?.GetZoneDefAtDepth(position.Z)?.pfxPaletteDict is { } palette)
        {
            var container = particleSystems[index];
            for (int k = 0; k < colorKeys.Length && k <= container.subEmitters.Length; k++)
                if (palette.TryGetValue(colorKeys[k], out var colour))
                    (k == 0 ? container.mainParticles : container.subEmitters[k - 1]).particleSystem.Colour = colour;
        }
        PlayParticlesAtPos(index, position);
    }
}
