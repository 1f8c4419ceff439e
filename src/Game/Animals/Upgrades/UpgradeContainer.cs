namespace Trovano;

/// <summary>The upgraded numbers of one species, one baby or the whole game.</summary>
public sealed class UpgradeContainer
{
    public UpgradeValue? GetUpgrade(UpgradeKeys key) => null;
}
