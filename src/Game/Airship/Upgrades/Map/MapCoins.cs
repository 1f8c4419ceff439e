namespace Trovano;

/// <summary>The player's coins, while the counters of the zoo are out of sight.</summary>
public sealed class MapCoins : Component
{
    public override void OnUpdate() => Get<RollingNumber>()!.Value = EconomyManager.Instance.CurrentMoney;
}
