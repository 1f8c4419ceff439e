namespace Trovano;

/// <summary>Effects that were asked for during a frame appear once its camera has drawn it.</summary>
public sealed class CameraCalls : Component
{
    public override void OnEnable() => Get<Camera>()!.Drawn += EffectsEvent.ProcessPendingEffects;
    public override void OnDisable() => Get<Camera>()!.Drawn -= EffectsEvent.ProcessPendingEffects;
}
