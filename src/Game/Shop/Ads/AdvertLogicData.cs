namespace Trovano;

/// <summary>How much a video gives. Without videos, what is asked for comes back unchanged.</summary>
public sealed class AdvertLogicData
{
    public int GetReviveScore(int defaultValue) => defaultValue;
    public int GetMaxOpenBusinessValue(int defaultValue) => defaultValue;
    public int GetCoinTimes() => 2;
    public int GetDefaultCoinTimes() => 2;
    public int GetOpenBusinessTimes() => 2;
    public bool IsTriggerDoubleCoins() => false;
}
