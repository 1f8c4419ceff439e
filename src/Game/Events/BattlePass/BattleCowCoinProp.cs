namespace Trovano;

/// <summary>Marks a pickup that counts for the pass.</summary>
public sealed class BattleCowCoinProp : Component;
