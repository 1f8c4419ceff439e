namespace Trovano;

/// <summary>The bus that brings visitors. Its hum is higher the farther it is from its stop.</summary>
public sealed class AudioPunterBus : Component
{
    /// <summary>The sound of its propeller. The fine bus, for guests who pay more, has a quieter one.</summary>
    public string propeller = "AmbPropellerBus";

    public override void OnEnable() => Sounds.Post(propeller, Object);
    public override void OnDisable() => Sounds.Stop(propeller, Object);
    public override void OnUpdate() => AudioGlobal.UpdatePunterBus(MathF.Abs(Position.X));
}
