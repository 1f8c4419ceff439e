namespace Trovano;

/// <summary>Bonuses that last for some time.</summary>
public sealed class BuffManager : Singleton<BuffManager>
{
    public BuffData? GetBuffData(BuffType type) => null;
}
