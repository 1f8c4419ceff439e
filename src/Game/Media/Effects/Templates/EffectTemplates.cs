/*
 * Turns the effect plans of content/Effects into template objects. A plan with particles of its
 * own gets emitters on its object, while a shared one gets only an index into the containers that
 * BuildShared makes. Both sides number the shared effects by the same Shared sequence, so they
 * must keep using it. Check rejects content that the builders could not handle.
 */
namespace Trovano;

/// <summary>Makes the effects of content/Effects. Other templates get one by "Effects/" and its name.</summary>
public static class EffectTemplates
{
    static readonly Func<string, Dictionary<string, EffectPlan>> files = Memo.Of<string, Dictionary<string, EffectPlan>>(static file =>
        Content.Read<Dictionary<string, EffectPlan>>($"Effects/{file}"));

    public static IEnumerable<KeyValuePair<string, EffectPlan>> All => Content.Names("Effects").SelectMany(files);

    static IEnumerable<KeyValuePair<string, EffectPlan>> Shared => All.Where(static effect => effect.Value.Shared);

    /// <summary>The template of an effect, for the fields of other templates. Throws if there is no such effect.</summary>
    public static EffectsEvent Of(string name) =>
        Resources.Template("Effects/" + name)?.Get<EffectsEvent>()
        ?? throw new FormatException($"no effect \"{name}\"{Nearest.Question(name, All.Select(static effect => effect.Key))}");

    /// <summary>
    /// An unknown name gives a default pair whose Value is null, so the pattern fails and the
    /// result is null, which Of turns into an exception. If two files use a name, the first one
    /// found wins.
    /// </summary>
    [Template("Effects/{name}")]
    static GameObject? Build(string name) =>
        All.FirstOrDefault(effect => effect.Key == name) is { Value: { } plan } ? Build(name, plan) : null;

    static GameObject Build(string name, EffectPlan plan)
    {
        var effect = new GameObject(name);
        // The first style's emitter sits on the effect itself, the others on children. ToArray
        // matters: each pass over the query would add the children again.
        var particles = plan.Shared ? [] : plan.Particles.Select((style, i) => Emitter(i == 0 ? effect : effect.Add(new GameObject(style)), style)).ToArray();
        effect.Add<EffectsEvent>(e =>
        {
            (e.useSound, e.soundEvent, e.positional, e.onlyWhenRidden) = (plan.Sound != "", plan.Sound, plan.Positional, plan.OnlyWhenRidden);
            (e.onlyOnGround, e.useMaterialOverride, e.particleSystems, e.colorKeys) = (plan.OnlyOnGround, plan.Tints.Length > 0, particles, plan.Tints);
            // Counts the shared effects before this one: with A, B and C shared, C gets index 2,
            // its place in BuildShared's array.
            if (plan.Shared) (e.useGlobalParticleSystem, e.globalParticleIndex) = (true, Shared.TakeWhile(other => other.Key != name).Count());
            if (plan.Slow is { } slow)
                (e.useTimeSlow, e.supressSlowWhenNotRidden, e.slowSpeed, e.slowDuration) = (true, plan.OnlyWhenRidden, slow.Rate, slow.Seconds);
            if (plan.Flash is { } flash) (e.useScreenFlash, e.flashColor, e.flashDuration) = (true, flash.Colour, flash.Seconds);
            // Leaves the whole lambda if there is no shake, so settings for other features must
            // stand above this line.
            if (plan.Shake is not { } shake) return;
            (e.useShake, e.supressShakeWhenNotRidden, e.shakeDelay) = (true, plan.OnlyWhenRidden, shake.Delay);
            // A Reach of 0 turns relativeToCamera off, and maxDistance is then 0 as well; a Reach
            // of 30 turns it on with that limit.
            e.shake = new()
            {
                amplitude = shake.Amplitude,
                frequency = shake.Frequency,
                duration = shake.Seconds,
                relativeToCamera = shake.Reach > 0,
                maxDistance = shake.Reach
            };
        });
        return effect;
    }

    static Particles Emitter(GameObject at, string style) => at.Add<Particles>(p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of(style), false));

    /// <summary>Builds the emitters that all frequent effects share. Their order gives their indices.</summary>
    [Template("Scene/GlobalParticleSystem")]
    public static GameObject BuildShared()
    {
        var shared = new GameObject("GlobalParticleSystem");
        var containers = Shared.Select(effect =>
        {
            var group = shared.Add(new GameObject(effect.Key));
            // Keeps the order of Particles, because tints are matched by position: the first key
            // colours the main emitter, the second the first sub-emitter.
            ParticleEmitDef[] emitters =
            [
                .. effect.Value.Particles.Select(style => new ParticleEmitDef(Emitter(group.Add(new GameObject(style)), style), ParticleStyle.Of(style).Burst))
            ];
            return new GlobalParticleContainer(emitters[0], emitters[1..]);
        }).ToArray();
        shared.Add<GlobalParticleSystem>(system => system.particleSystems = containers);
        return shared;
    }

    [ContentCheck("Effects/*.json")]
    static void Check(string path)
    {
        foreach (var (_, plan) in Content.Read<Dictionary<string, EffectPlan>>(path))
        {
            foreach (string style in plan.Particles)
                if (Content.File($"Particles/{style}") is null) throw Content.Unknown("kind of particle", style, Content.Names("Particles"), plan);
            if (plan.Sound != "") Sounds.Require(plan.Sound, plan);
            foreach (string tint in plan.Tints) Content.Require("colour of a zone", tint, WorldBuilder.Tints, plan);
            // BuildShared takes the first emitter as the main one and would fail on an empty list.
            if (plan.Shared && plan.Particles.Length == 0) throw Content.Wrong(plan, nameof(plan.Shared), "a shared effect needs particles to share");
        }
    }
}
