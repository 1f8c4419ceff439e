namespace Trovano;

public sealed partial class EffectsEvent
{
    public readonly record struct EffectPacket(
        EffectsEvent effect, GameObject? parent, Vector3 position, Animal? animal, Player? player, float recycleTime);

    static readonly PerGame<List<EffectPacket>> pendingEffects = new(static () => []);

    /// <summary>Asks for an effect; it appears when this frame has been drawn.</summary>
    /// <param name="effect">On its template.</param>
    /// <param name="position">In the parent's space, if there is one.</param>
    /// <param name="source">The animal that causes it, or the rider does.</param>
    /// <param name="recycleTime">It stays at least so many seconds.</param>
    public static void SpawnEffect(EffectsEvent effect, Vector3 position, GameObject? parent = null, Animal? source = null, Player? player = null, float recycleTime = 0) =>
        pendingEffects.Value.Add(new EffectPacket(effect, parent, position, source, player, recycleTime));

    /// <summary>Lets all that were asked for appear, in the order of asking.</summary>
    public static void ProcessPendingEffects()
    {
        var pending = pendingEffects.Value;
        // An effect may ask for another; that one waits for the next frame.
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

    /// <summary>Lets a copy go off at once.</summary>
    /// <param name="seconds">It stays at least so long.</param>
    public EffectsEvent AppearAt(Vector3 place, Animal? source = null, GameObject? parent = null, float seconds = 0)
    {
        var copy = Pools.Take(Object, place, parent: parent).Get<EffectsEvent>()!;
        copy.TriggerEffect(source, seconds);
        return copy;
    }

    /// <summary>Steps and dust come by the dozen: they borrow the shared particles and need no copy.</summary>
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
