namespace Trovano;

/// <summary>
/// Something that happens in the world for the player to see and hear: a landing, a splash, or a crash with slow motion. Effects are templates. The
/// game asks for one with <see cref="SpawnEffect"/>, and a pool provides a copy until it is over.
/// </summary>
public sealed partial class EffectsEvent : Component
{
    public bool useShake, supressShakeWhenNotRidden;
    public float shakeDelay;
    public ShakeEvent shake = new();

    /// <summary>The effect's own particles, on the same object.</summary>
    public Particles? particles;

    public bool useTimeSlow, supressSlowWhenNotRidden;
    public float slowSpeed = 1, slowDuration;

    public bool useScreenFlash;
    public Colour flashColor = Colour.White;
    public float flashDuration;

    /// <summary>If true, it plays particles that all effects share.</summary>
    public bool useGlobalParticleSystem;
    public int globalParticleIndex;

    /// <summary>If true, an animation skips the effect while the foot is in the air.</summary>
    public bool onlyOnGround;

    /// <summary>If true, the particles are tinted with the colours of the zone. Each uses the key with the same index.</summary>
    public bool useMaterialOverride;
    public Particles?[] particleSystems = [];
    public string[] colorKeys = [];

    public bool useSound, positional = true, onlyWhenRidden;
    public string soundEvent = "";
    public SoundParam[] soundParams = [];

    /// <summary>The effects that replace this one in the water of each area, by the area's index.</summary>
    public EffectsEvent[] waterEffects = [];

    /// <summary>How many seconds are left until the copy returns to its pool.</summary>
    float recycleIn;
    bool recycling;

    /// <summary>Lets files refer to an effect by its name.</summary>
    [Example("Step")]
    static EffectsEvent Parse(string name) => EffectTemplates.Of(name);

    public override void OnCreate() => particles ??= Get<Particles>();

    public override void OnUpdate()
    {
        if (!recycling || (recycleIn -= Time.Step) > 0) return;
        if (soundEvent != "" && Sounds.IsPlaying(soundEvent, Object)) return;
        recycling = false;
        Pools.Return(Object);
    }

    /// <param name="recycleTime">The least time in seconds for which it stays.</param>
    public void TriggerEffect(Animal? sourceAnimal, float recycleTime)
    {
        const float margin = .05f;
        if (useTimeSlow && Allows(sourceAnimal, supressSlowWhenNotRidden))
        {
            Run(Auto.Sleep(slowDuration, slowSpeed));
            recycleTime = MathF.Max(recycleTime, slowDuration);
        }
        if (useShake && Allows(sourceAnimal, supressShakeWhenNotRidden))
        {
            if (shakeDelay > 0) Later(shakeDelay, StartShake);
            else StartShake();
            recycleTime = MathF.Max(recycleTime, shake.duration + shakeDelay);
        }
        // Tinted first, because particles keep the colour that they begin with.
        if (useMaterialOverride) TintParticles();
        if (particles.Alive)
        {
            particles.Restart();
            recycleTime = MathF.Max(recycleTime, particles.Duration + particles.Lifetime);
        }
        if (useScreenFlash) CameraController.Existing?.Flash(flashColor, flashDuration);
        if (useGlobalParticleSystem) PlayGlobalParticle(Position);
        if (useSound) PlaySound(sourceAnimal);
        if (recycling) return;
        (recycling, recycleIn) = (true, recycleTime + margin);
    }

    public void CancelRecycle() => recycling = false;

    static bool Allows(Animal? source, bool onlyWhenRidden) => !source.Alive || source.state == AnimalState.ridden || !onlyWhenRidden;

    public void StartShake() => CameraController.Existing?.AddShake(shake, Object);

    public void PlayGlobalParticle(Vector3 position) =>
        GlobalParticleSystem.Existing?.PlayParticlesAtPos(globalParticleIndex, position, useMaterialOverride ? colorKeys : []);

    void TintParticles()
    {
        if (LevelSpawner.Existing?.GetZoneDefAtDepth(Position.Z)?.pfxPaletteDict is not { } palette) return;
        for (int i = 0; i < particleSystems.Length; i++)
        {
            if (particleSystems[i].Live is not { } tinted) continue;
            string key = i < colorKeys.Length ? colorKeys[i] : "";
            if (key == "") Log.Warning("Attempting to spawn particle effect without matching color key. Skipped");
            else if (palette.TryGetValue(key, out var colour)) tinted.Colour = colour with { A = colour.A * tinted.Colour.A };
        }
    }
}
