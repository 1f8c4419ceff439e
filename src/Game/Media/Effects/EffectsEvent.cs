namespace Trovano;

/// <summary>
/// One thing that happens to the world for eye and ear: a landing, a splash, a crash with slow motion. It stands on an
/// object template; the game asks for it with <see cref="SpawnEffect"/>, and the pool lends a copy until all of it is over.
/// </summary>
public sealed partial class EffectsEvent : Component
{
    public bool useShake, supressShakeWhenNotRidden;
    public float shakeDelay;
    public ShakeEvent shake = new();

    /// <summary>Its own, on the same object.</summary>
    public Particles? particles;

    public bool useTimeSlow, supressSlowWhenNotRidden;
    public float slowSpeed = 1, slowDuration;

    public bool useScreenFlash;
    public Colour flashColor = Colour.White;
    public float flashDuration;

    /// <summary>Plays one of the particles that all share, instead of its own or beside them.</summary>
    public bool useGlobalParticleSystem;
    public int globalParticleIndex;

    /// <summary>Moves of an animal leave it out while the foot is in the air.</summary>
    public bool onlyOnGround;

    /// <summary>Tints particles with the colours of the zone, by the key of the same place in the list.</summary>
    public bool useMaterialOverride;
    public Particles?[] particleSystems = [];
    public string[] colorKeys = [];

    public bool useSound, positional = true, onlyWhenRidden;
    public string soundEvent = "";
    public SoundParam[] soundParams = [];

    /// <summary>The same in the water of each area; the first belongs to the first area.</summary>
    public EffectsEvent[] waterEffects = [];

    /// <summary>Seconds until it goes back to its pool.</summary>
    float recycleIn;
    bool recycling;

    /// <summary>A file names the effect that it wants.</summary>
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

    /// <param name="recycleTime">It stays at least so long.</param>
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
        // First, since a burst keeps the colour that it is born with.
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
