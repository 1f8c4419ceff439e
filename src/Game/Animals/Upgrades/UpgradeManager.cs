namespace Trovano;

/// <summary>The numbers that upgrades change for the whole game.</summary>
public sealed class UpgradeManager : Singleton<UpgradeManager>
{
    public UpgradeValue? GetGlobalUpgrade(UpgradeKeys key) => null;
}
