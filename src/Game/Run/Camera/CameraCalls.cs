namespace Trovano;

/// <summary>Shows the effects that were asked for during a frame, as soon as its camera has drawn it.</summary>
public sealed class CameraCalls : Component
{
    public override void OnEnable() => Get<Camera>()!.Drawn += EffectsEvent.ProcessPendingEffects;
    public override void OnDisable() => Get<Camera>()!.Drawn -= EffectsEvent.ProcessPendingEffects;
}
