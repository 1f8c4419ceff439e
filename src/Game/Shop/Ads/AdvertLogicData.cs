namespace Trovano;

/// <summary>How much a video gives. Without videos, what is asked for comes back unchanged.</summary>
public sealed class AdvertLogicData
{
    /// <summary>Coins of a run from which a video multiplies them; with 0 it never does.</summary>
    public int doubleCoinsThreshold;

    public int GetReviveScore(int defaultValue) => defaultValue;
    public int GetMaxOpenBusinessValue(int defaultValue) => defaultValue;
    public int GetCoinTimes() => 2;
    public int GetDefaultCoinTimes() => 2;
    public int GetOpenBusinessTimes() => 2;
    public bool IsTriggerDoubleCoins() => doubleCoinsThreshold >= 1 && AdManager.Instance.EachRunMoney >= doubleCoinsThreshold;
}
