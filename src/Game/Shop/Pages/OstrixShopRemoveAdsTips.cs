using static Engine.Anchor;

namespace Trovano;

/// <summary>Tells those who see films between runs how to be rid of them. This edition has none, and says nothing.</summary>
static class OstrixShopRemoveAdsTips
{
    const string Name = "NoInterruptions";

    static EconomyManager Economy => EconomyManager.Instance;

    public static bool CheckTipsShow() => AdManager.Instance.interstitialData is { enable: true, intersisitalPayment.Value: not 1 }
        && !OstrixLocalization.IsChinaChannel() && !EpicAnimalManager.Instance.IsEnable()
        && !Economy.IsPurchasedCashCow(false) && !Economy.IsPurchasedMissionMule(false) && !Economy.IsPurchasedReviveBird(false) && !Economy.IsPurchasedLuckyLamb(false);

    /// <summary>Below the cards of the page.</summary>
    public static void Refresh(GameObject page)
    {
        bool isShown = CheckTipsShow();
        if (page.Find(Name) is { } tip) tip.On = isShown;
        else if (isShown) page.Add(Kit.Text(Name, "", Theme.Body.At(25), Centre, wraps: true).Term("shopNoInterruptions").Sized(0, 90));
    }
}
