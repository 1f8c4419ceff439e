namespace Trovano;

/// <summary>Marks an object on the track as a star of the pass.</summary>
public sealed class BattleCowCoinProp : Component;
