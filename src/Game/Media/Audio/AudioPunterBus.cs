namespace Trovano;

/// <summary>The bus that brings visitors. Its hum is higher the farther it is from its stop.</summary>
public sealed class AudioPunterBus : Component
{
    public override void OnEnable() => Sounds.Post("AmbPropellerBus", Object);
    public override void OnDisable() => Sounds.Stop("AmbPropellerBus", Object);
    public override void OnUpdate() => AudioGlobal.UpdatePunterBus(MathF.Abs(Position.X));
}
