namespace Trovano;

/// <summary>Shows effects when an object's animation asks for them, such as dust under a foot.</summary>
public sealed class EffectsEventAnimLink : Component
{
    /// <summary>A foot that is higher than this does not touch the ground.</summary>
    const float Ground = .5f;

    public Player? player;
    public EffectsEventSelector[] events = [];
    Animal? sourceAnimal;

    public override void OnCreate() => sourceAnimal = Get<Animal>();

    public void PlayEffectWithID(string id) => PlayEffect(Array.FindIndex(events, selector => selector.id == id));

    public void PlayEffect(int i)
    {
        if (i < 0 || i >= events.Length || TimeManager.Existing is { Paused: true }) return;
        var (_, target, parentEffect, effect) = events[i];
        var anchor = target.Live ?? Object;
        if (!effect.Alive) Log.Warning("Missing effect event!");
        else if (effect.onlyOnGround && anchor.Position.Y > Ground) return;
        else if (parentEffect) EffectsEvent.SpawnEffect(effect, Vector3.Zero, parent: anchor, source: sourceAnimal, player: player);
        else EffectsEvent.SpawnEffect(effect, anchor.Position, source: sourceAnimal, player: player);
    }

    /// <summary>For animations that need to name a method although nothing should happen.</summary>
    public void PlayNoEffect() { }
}
