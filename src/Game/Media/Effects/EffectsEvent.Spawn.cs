namespace Trovano;

public sealed partial class EffectsEvent
{
    public readonly record struct EffectPacket(
        EffectsEvent effect, GameObject? parent, Vector3 position, Animal? animal, Player? player, float recycleTime);

    static readonly PerGame<List<EffectPacket>> pendingEffects = new(static () => []);

    /// <summary>Asks for an effect; it appears when this frame has been drawn.</summary>
    /// <param name="effect">On its template.</param>
    /// <param name="position">In the parent's space, if there is one.</param>
    public static void SpawnEffect(EffectsEvent effect, GameObject? parent, Vector3 position, Animal? animal, Player? player, float recycleTime) =>
        pendingEffects.Value.Add(new EffectPacket(effect, parent, position, animal, player, recycleTime));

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
        var place = packet.parent.Live?.ToWorld(packet.position) ?? packet.position;
        Pools.Take(template.Object, place, parent: packet.parent.Live).Get<EffectsEvent>()!.TriggerEffect(packet.animal, packet.recycleTime);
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
