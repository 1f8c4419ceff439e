namespace Trovano;

/// <summary>A festival with tokens, shop and tasks of its own.</summary>
public class SpecialEventBase
{
    public string eventId = "";
    public Sprite? tokensCollectedIcon;

    public virtual int tokensCollected => 0;

    public virtual bool IsEventUnlocked() => false;

    /// <summary>One of its tasks pays with it.</summary>
    public virtual bool ContainReward(string rewardId) => false;

    /// <summary>None when its shop doesn't sell it.</summary>
    public virtual SpecialEventExchangeData? FindExchangeWithReward(string rewardId) => null;

    /// <summary>False without enough of them.</summary>
    public virtual bool SpendTokens(int amount) => false;
    public virtual void EarnTokens(int count) { }
    public virtual void ShowMenuUI(string tab, int seconds) { }
}
