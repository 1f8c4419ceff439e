/*
 * Chooses, each time the screen is enabled, which ocean or space elements to show, from the ship
 * and the charges, goldfish and film available at that moment. The choice isn't refreshed while
 * the screen stays on. The callbacks lead back into a ride through GM.Retry.
 */
namespace Trovano;

/// <summary>The buttons that replace the next ride when there is no energy or air left.</summary>
public sealed class UIEndGameNoEnergy : Component
{
    const string Placement = "ocean_add_times";

    static EnergyManager Energy => EnergyManager.Instance;

    public GameObject? noEnergyDesc, roughSeaDesc, oceanPlayButton, oceanRetryButton, oceanGoldfishButton;
    public Text? oceanPlayButtonChargesText, oceanGoldfishButtonChargesText;

    public override void OnEnable()
    {
        // With a ZoneConfig the ship counts as REGULAR, so all five objects below go off,
        // whichever ship was loaded last.
        var ship = ThemeManager.Instance.ZoneConfig is null ? ZooAirshipManager.Instance.lastAirshipLoaded : ZooAirshipType.REGULAR;
        bool ocean = ship == ZooAirshipType.OCEAN, charge = Energy.OceanGameCharges > 0;
        bool fish = EconomyManager.Instance.IsPurchasedGoldfish(checkAvailable: true) && Energy.GoldfishCharges > 0;
        bool video = Energy.OceanSkipPlayCooldownTimeRemaining <= 0 && AdManager.Instance.IsVideoAdReady();
        noEnergyDesc.Live?.On = ship == ZooAirshipType.SPACE;
        // For an ocean ship just one of the next four is on, in the order charge, goldfish, film,
        // rough sea. With 0 charges, 2 goldfish charges and a film ready, only the goldfish button
        // shows.
        oceanPlayButton.Live?.On = ocean && charge;
        oceanGoldfishButton.Live?.On = ocean && !charge && fish;
        oceanRetryButton.Live?.On = ocean && !charge && !fish && video;
        roughSeaDesc.Live?.On = ocean && !charge && !fish && !video;
        oceanPlayButtonChargesText.Live?.Value = Energy.OceanGameChargesLeftString;
        oceanGoldfishButtonChargesText.Live?.Value = Energy.GoldfishChargesLeftString;
    }

    /// <summary>Shortens the wait for the next dive after a film.</summary>
    public void UICallback_FastForwardOceanCooldown() => AdManager.Instance.GiveForVideoOfRide(Placement, static () =>
    {
        // Only a true result starts the ride. The later path makes the same call but drops its
        // result and starts none.
        if (Energy.AdWatchOceanRun()) GM.Instance.Retry();
    }, later: static () => Energy.AdWatchOceanRun());

    public void UICallback_GoldfishOceanRun() => GM.Instance.Retry(Energy.GoldfishOceanRun);
    public void UICallback_RetryOceanRun() => GM.Instance.Retry(Energy.RetryOceanRun);
}
