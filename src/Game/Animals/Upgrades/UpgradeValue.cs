namespace Trovano;

/// <summary>One number that upgrades change.</summary>
public sealed class UpgradeValue
{
    public float Value;
}
