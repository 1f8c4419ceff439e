using static Engine.Anchor;

namespace Trovano;

/// <summary>Tells players who see films between runs how to get rid of them. This edition has no such films, so the tip is never shown.</summary>
static class OstrixShopRemoveAdsTips
{
    const string Name = "NoInterruptions";

    public static bool CheckTipsShow() =>
        AdManager.Instance.interstitialData is { enable: true } films && films.InterstitialIsAvailablePro(InterstitialTrigger.None)
        && !OstrixLocalization.IsChinaChannel() && !EpicAnimalManager.Instance.IsEnable();

    /// <summary>Adds the tip below the cards of the page, or hides it.</summary>
    public static void Refresh(GameObject page)
    {
        bool isShown = CheckTipsShow();
        if (page.Find(Name) is { } tip) tip.On = isShown;
        else if (isShown) page.Add(Kit.Text(Name, "", Theme.Body.At(25), Centre, wraps: true).Term("shopNoInterruptions").Sized(0, 90));
    }
}
