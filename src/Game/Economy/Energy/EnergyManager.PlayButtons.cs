/*
 * Picks one way to ride or wait and switches five buttons so that only its own is on. WatchTheSea
 * compares the ocean wait with that of its last look; once it has run out, it raises
 * OnOceanCooldown and then calls UpdatePlayButtonState. Other changes, such as a used charge,
 * reach the buttons only when something else calls that method.
 */
namespace Trovano;

// In the zoo, the play button is replaced by what the player can do instead.
public sealed partial class EnergyManager
{
    /// <summary>
    /// The wait is never below 0, so -1 makes the first look write the texts even if the wait is 0.
    /// </summary>
    int shownCooldown = -1;
    long lastLook;

    public GameObject? playButton, noEnergyButton, oceanCooldownButton, oceanPlayAdButton, oceanPlayGoldfishButton;
    public Text? oceanCooldownText, oceanPlayGoldfishText, oceanEnclosureCooldownText, oceanEnclosurePlayGoldfishText;

    public override void OnStart() => UIController.Instance.GivePartsTo(this);

    /// <summary>The wait is counted in whole seconds, so one look in each is enough.</summary>
    void WatchTheSea()
    {
        long now = EventTimer.Instance.GetCurrTime();
        if (now == lastLook) return;
        lastLook = now;
        (oceanPlayCooldownPrevious, oceanPlayCooldownCurrent) = (oceanPlayCooldownCurrent, OceanPlayCooldownTimeRemaining);
        // A wait going from 1 to 0 is just over, from 0 to 0 it is not. Both fields start at 0, so
        // the first look raises nothing.
        bool justOver = oceanPlayCooldownCurrent <= 0 && oceanPlayCooldownPrevious >= 1;
        if (justOver) OnOceanCooldown?.Invoke();
        if (oceanPlayCooldownCurrent != shownCooldown)
        {
            shownCooldown = oceanPlayCooldownCurrent;
            string left = OstrixGameUtils.GetDHM(shownCooldown, 2);
            oceanCooldownText.Live?.Value = left;
            oceanEnclosureCooldownText.Live?.Value = left;
        }
        if (justOver) UpdatePlayButtonState();
    }

    /// <summary>What stands in the place of the play button. In the ocean the player has to wait between rides, and in space he needs energy.</summary>
    public ActionButtonType PlayOrWait()
    {
        if (CanPlay()) return ActionButtonType.Play;
        if (Ship == ZooAirshipType.SPACE) return ActionButtonType.NoEnergy;
        // Charges count only while the goldfish is available, and they come before the film.
        if (EconomyManager.Instance.IsPurchasedGoldfish(checkAvailable: true) && GoldfishCharges > 0) return ActionButtonType.OceanCooldownGoldfish;
        return OceanSkipPlayCooldownTimeRemaining <= 0 && OnlineParameter.IsVideoEnabled() && AdManager.Instance.IsVideoAdReady()
            ? ActionButtonType.OceanCooldownSkip : ActionButtonType.OceanCooldown;
    }

    public void UpdatePlayButtonState()
    {
        // Under either flag the charges go back to 4. This has to come before PlayOrWait and the
        // texts, which read them.
        if (Ship == ZooAirshipType.OCEAN && (lockOceanCooldown || DebugSkipOceanCoolDown) && EconomyManager.Instance.IsPurchasedGoldfish(checkAvailable: true))
            GoldfishCharges = goldfishChargesMax;
        var way = PlayOrWait();
        playButton.Live?.On = way == ActionButtonType.Play;
        noEnergyButton.Live?.On = way == ActionButtonType.NoEnergy;
        oceanPlayGoldfishButton.Live?.On = way == ActionButtonType.OceanCooldownGoldfish;
        oceanPlayAdButton.Live?.On = way == ActionButtonType.OceanCooldownSkip;
        oceanCooldownButton.Live?.On = way == ActionButtonType.OceanCooldown;
        oceanPlayGoldfishText.Live?.Value = GoldfishChargesLeftString;
        oceanEnclosurePlayGoldfishText.Live?.Value = GoldfishChargesLeftString;
        // Each call that ends without play reports again, in the ocean as well as in space.
        if (way != ActionButtonType.Play) ReportLack();
    }

    static void ReportLack()
    {
        Report.Event(HomeAnalyticConstants.LACK_ENERGY_BUTTON_SHOW);
        Report.LackOf(WillToPayEventConstants.LABEL_LACK_OF_ENERGY, SwrvePreloadValue.DISPLAY);
    }
}
