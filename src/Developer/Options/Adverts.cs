/*
 * Puts three groups of advert rows into the console: the pacing of films between rides, adverts to
 * try, and purchases that remove adverts. Nothing here is called by name: Option.Offered finds the
 * classes by their attribute and makes a row of each public static property and method. Rows that
 * need the pacing controller do nothing, or show "n/a", while there is none.
 */
namespace Trovano;

/// <summary>How often films are shown between rides. Changes apply only to this device.</summary>
[Option("Interstitial AB")]
static class InterstitialPace
{
    /// <summary>
    /// Looked up at each use, so the rows begin to work once AdManager and its controller exist.
    /// Being private, it gets no row.
    /// </summary>
    static InterstitialPacingController? Pace => AdManager.Existing?.pacing;

    public static string PacingStatus => Pace?.DebugStatus() ?? "n/a";
    public static string PacingPresets => string.Join('\n', InterstitialPacingController.Presets.Select(static (preset, index) => $"{index}: {preset.Name}"));
    public static string PacingOverrideJson { get => InterstitialPacingController.OverrideJson; set => Pace?.SetOverride(value); }

    public static void PacingApplyPreset()
    {
        if (Pace is not { } pace) return;
        // An index outside the list takes the nearest end: with three presets, 7 applies number 2
        // and -1 applies number 0.
        var (name, json) = InterstitialPacingController.Presets[Math.Clamp(CheatOptions.Current.PacingPresetIndex,
            0, InterstitialPacingController.Presets.Length - 1)];
        pace.SetOverride(json);
        Log.Info($"[InterstitialPacing] override <= {name} {json}");
    }

    public static void PacingUseRemote() => Pace?.SetOverride("");
    public static void PacingResetCounters() => Pace?.ResetCounters();
}

[Option("Ostrix Ad")]
static class AdvertsToTry
{
    const string Placement = "cheatoptions test";

    public static void Video()
    {
        AudioGlobal.StartAdvert();
        // The callback ignores the result it is given, so any outcome that is reported ends the
        // advert state of the sound.
        AdManager.Instance.ShowVideoAd(Placement, static _ => AudioGlobal.StopAdvert());
    }

    public static void Interstitial()
    {
        AudioGlobal.StartAdvert();
        OstrixPackage.ShowInterstitial(Placement, static _ => AudioGlobal.StopAdvert());
    }

    public static void NativeAd() => OstrixPackage.ShowNative(new(0, 0, 800, 300), null);
    public static void RemoveNativeAd() => OstrixPackage.RemoveNative();
}

[Option("GPP")]
static class NoAdverts
{
    public static void UnlockNoAdsIAP() => EconomyManager.Instance.TryPurchaseProduct(EconomyProductId.RemoveAllAds);
    public static void PurchaseNoAdsIAP() => PaymentManager.Instance.Purchase("iap_remove_all_ads", OfferPackType.None);
}
