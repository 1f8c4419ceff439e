namespace Trovano;

/// <summary>The bar of one mission after a run.</summary>
public sealed class MissionBar : Component;
