namespace Trovano;

// In the zoo the play button gives way to what the player can do instead.
public sealed partial class EnergyManager
{
    int shownCooldown = -1, lastLook;

    public GameObject? playButton, noEnergyButton, oceanCooldownButton, oceanPlayAdButton, oceanPlayGoldfishButton;
    public Text? oceanCooldownText, oceanPlayGoldfishText, oceanEnclosureCooldownText, oceanEnclosurePlayGoldfishText;

    public override void OnStart()
    {
        if (UIController.Instance.zoo?.playHolder is not { } place) return;
        playButton = place.Find("Play");
        noEnergyButton = place.Find("Choices/NoEnergy");
        oceanCooldownButton = place.Find("Choices/Cooldown");
        oceanPlayAdButton = place.Find("Choices/Video");
        oceanPlayGoldfishButton = place.Find("Choices/Goldfish");
        oceanCooldownText = oceanCooldownButton?.Find("Face/Sub")?.Get<Text>();
        oceanPlayGoldfishText = oceanPlayGoldfishButton?.Find("Face/Sub")?.Get<Text>();
    }

    /// <summary>The wait is counted in whole seconds, so more than one look at it in each would be waste.</summary>
    void WatchTheSea()
    {
        int now = EventTimer.Instance.GetCurrTime();
        if (now == lastLook) return;
        lastLook = now;
        (oceanPlayCooldownPrevious, oceanPlayCooldownCurrent) = (oceanPlayCooldownCurrent, OceanPlayCooldownTimeRemaining);
        bool justOver = oceanPlayCooldownCurrent <= 0 && oceanPlayCooldownPrevious >= 1;
        if (justOver) OnOceanCooldown?.Invoke();
        if (oceanPlayCooldownCurrent != shownCooldown)
        {
            shownCooldown = oceanPlayCooldownCurrent;
            string left = Helper2D.GetHMS(shownCooldown);
            Write(oceanCooldownText, left);
            Write(oceanEnclosureCooldownText, left);
        }
        if (justOver) UpdatePlayButtonState();
    }

    public void UpdatePlayButtonState()
    {
        bool ownsGoldfish = EconomyManager.Instance.IsPurchasedGoldfish(true);
        if (Ship == ZooAirshipType.OCEAN && ownsGoldfish && (lockOceanCooldown || DebugSkipOceanCoolDown)) GoldfishCharges = goldfishChargesMax;
        bool can = CanPlay(), fish = ownsGoldfish && GoldfishCharges > 0, blocked = Ship == ZooAirshipType.OCEAN && !can;
        bool advert = !fish && OceanSkipPlayCooldownTimeRemaining <= 0 && AdManager.Instance.IsVideoAdReady() && OnlineParameter.IsVideoEnabled();
        Show(playButton, can);
        Show(noEnergyButton, Ship == ZooAirshipType.SPACE && !can);
        Show(oceanPlayGoldfishButton, blocked && fish);
        Show(oceanPlayAdButton, blocked && advert);
        Show(oceanCooldownButton, blocked && !advert);
        Write(oceanPlayGoldfishText, GoldfishChargesLeftString);
        Write(oceanEnclosurePlayGoldfishText, GoldfishChargesLeftString);
        if (!can) ReportLack();
    }

    static void ReportLack()
    {
        Report.Event(HomeAnalyticConstants.LACK_ENERGY_BUTTON_SHOW);
        Report.LackOf(WillToPayEventConstants.LABEL_LACK_OF_ENERGY, SwrvePreloadValue.DISPLAY);
    }

    static void Show(GameObject? part, bool on)
    {
        if (part.Alive) part.On = on;
    }

    static void Write(Text? label, string words)
    {
        if (label.Alive) label.Value = words;
    }
}
