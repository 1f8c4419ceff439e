/*
 * Tracks the bird rescues left and the film revives used. The bird count starts at 0, so
 * ResetUseReviveBirdCount has to run before HasUseReviveBirdCount can be true. UseReviveBird
 * subtracts without a check of its own, so ask HasUseReviveBirdCount first.
 */
namespace Trovano;

/// <summary>Counts how often the player can still be saved in this run by a bird, and how often he was offered another film to ride on.</summary>
public sealed class EconomyData
{
    public int currentUseReviveBirdCount { get; private set; }
    public int maxUseReviveBirdCount { get; private set; }
    public int reviveADCount { get; private set; }

    /// <summary>
    /// Each read recounts the birds and stores the result in maxUseReviveBirdCount; the birds left
    /// stay as they are until the next reset.
    /// </summary>
    public int MaxUseReviveBirdCount => maxUseReviveBirdCount = CountBirds();

    public void ResetUseReviveBirdCount() => currentUseReviveBirdCount = MaxUseReviveBirdCount;
    public bool HasUseReviveBirdCount() => currentUseReviveBirdCount > 0;
    public void UseReviveBird() => currentUseReviveBirdCount--;

    public void ResetUseADReviveCount() => reviveADCount = 0;
    public void UseADRevive() => reviveADCount++;

    static int CountBirds()
    {
        int birds = EconomyManager.Instance.IsPurchasedReviveBird(checkAvailable: true) ? 1 : 0;
        if (LuckyDrawManager.Instance.IsSetBuffValue(LuckyDrawBuffType.FreeResurrection)) birds += LuckyDrawManager.Instance.GetLuckydrawBuffValue();
        if (BoostEventManager.Instance.GetCurrentSelectBuffType() == LuckyDrawBuffType.FreeResurrection)
            birds += BoostEventManager.Instance.GetCurrentSelectBuffValue();

        var subscription = SubscribeManager.Instance;
        if (!subscription.IsSupportAddValueByType(SubscribePlusType.ReviveEveryGame)) return birds;
        int more = subscription.GetSubscribeAddValueByType(SubscribePlusType.ReviveEveryGame);
        // With 2 birds so far and 3 from the subscription, Combine gives 5, Replace gives 3, and
        // neither leaves 2.
        if (subscription.IsSubscribeAddType(SubscribePlusType.ReviveEveryGame, SubscribeAddType.Combine)) return birds + more;
        return subscription.IsSubscribeAddType(SubscribePlusType.ReviveEveryGame, SubscribeAddType.Replace) ? more : birds;
    }
}
