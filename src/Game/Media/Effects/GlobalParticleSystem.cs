namespace Trovano;

/// <summary>Particles that all effects of the scene share. They stay where they were born, so one emitter serves many places.</summary>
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

    /// <summary>The first key tints the main emitter, the others those below it.</summary>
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
