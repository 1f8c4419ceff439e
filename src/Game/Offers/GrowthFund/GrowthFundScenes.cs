/*
 * Stages the growth fund's windows for a player at home on level 16, in several languages. Fund
 * shows either the state after Purchased or the main window, while TryAWorld goes on to the choice
 * of a world.
 */
namespace Trovano;

/// <summary>The growth fund before and after the purchase, at level 16 of the ship.</summary>
sealed class GrowthFundScenes : OfferScenes
{
    void Fund(string language, bool isBought) => AtHome(() =>
    {
        if (isBought) GrowthFundManager.Instance.Purchased();
        else GrowthFundManager.Instance.ShowMainUI();
    }, language, level: 16);

    [Scene] void FundBefore() => Fund("en", isBought: false);
    [Scene] void FundBeforeGerman() => Fund("de", isBought: false);
    [Scene] void FundBought() => Fund("en", isBought: true);
    [Scene] void FundBoughtArabic() => Fund("ar", isBought: true);
    [Scene] void TryAWorld() => AtHome(static () =>
    {
        GrowthFundManager.Instance.Purchased();
        // First throws if no rung in levelDatas has IsMapTrial set.
        new GameWindow("GrowthFundTryMap").Open<GrowthFundTryMapUI>()!.Choose(GrowthFundManager.Instance.levelDatas.First(static rung => rung.IsMapTrial));
    }, level: 16);
}
