/*
 * Answers false when asked about revive birds and keeps no count.
 */
namespace Trovano;

public sealed class EconomyData
{
    public bool HasUseReviveBirdCount() => false;
    public void UseReviveBird() { }
}
