namespace Trovano;

public sealed partial class EffectsEvent
{
    public readonly record struct EffectPacket(
        EffectsEvent effect, GameObject? parent, Vector3 position, Animal? animal, Player? player, float recycleTime);

    static readonly PerGame<List<EffectPacket>> pendingEffects = new(static () => []);

    /// <summary>Asks for an effect. It appears after this frame has been drawn.</summary>
    /// <param name="effect">The effect on its template.</param>
    /// <param name="position">If there is a parent this is measured from it.</param>
    /// <param name="source">The animal that causes the effect; null if the rider does.</param>
    /// <param name="recycleTime">The least time in seconds for which the effect stays.</param>
    public static void SpawnEffect(EffectsEvent effect, Vector3 position, GameObject? parent = null,
        Animal? source = null, Player? player = null, float recycleTime = 0) =>
        pendingEffects.Value.Add(new EffectPacket(effect, parent, position, source, player, recycleTime));

    /// <summary>Shows all effects that were asked for, in the same order.</summary>
    public static void ProcessPendingEffects()
    {
        var pending = pendingEffects.Value;
        // An effect may ask for another one, which has to wait until the next frame.
        int count = pending.Count;
        for (int i = 0; i < count; i++) Spawn(pending[i]);
        pending.RemoveRange(0, count);
    }

    static void Spawn(in EffectPacket packet)
    {
        var template = packet.effect;
        if (template.useGlobalParticleSystem)
        {
            template.PlayShared(packet);
            return;
        }
        var parent = packet.parent.Live;
        template.AppearAt(parent?.ToWorld(packet.position) ?? packet.position, packet.animal, parent, packet.recycleTime);
    }

    /// <summary>Shows a copy of the effect at once.</summary>
    /// <param name="seconds">The least time for which it stays.</param>
    public EffectsEvent AppearAt(Vector3 place, Animal? source = null, GameObject? parent = null, float seconds = 0)
    {
        var copy = Pools.Take(Object, place, parent: parent).Get<EffectsEvent>()!;
        copy.TriggerEffect(source, seconds);
        return copy;
    }

    /// <summary>Steps and dust are so frequent that they use the shared particles and need no copy.</summary>
    void PlayShared(in EffectPacket packet)
    {
        PlayGlobalParticle(packet.position);
        var animal = packet.animal.Live;
        if (soundEvent != "" && Allows(animal, onlyWhenRidden))
        {
            if (animal is null) Sounds.Post(soundEvent);
            else PlayFootStepSound(animal, false);
        }
        if (useShake && animal is not null && Allows(animal, supressShakeWhenNotRidden))
            CameraController.Existing?.AddShake(shake, animal.Object);
    }
}
