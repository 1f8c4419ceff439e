namespace Trovano;

/// <summary>
/// The zoo as the player owns it, whichever airship is on screen: his animals (Ownership), what they earn (Income), and how far
/// their pens are built (Upgrades).
/// </summary>
public sealed partial class ZooManager : Singleton<ZooManager>
{
    /// <summary>
    /// Timers that make the player wait for an offer. If the clock was turned back, one would seem to have
    /// years to go, so it is started anew.
    /// </summary>
    static readonly string[] timers =
    [
        "cruiseStarted", "BreedingTimer", "dailyEventTimer", "ADForMission", "cdForNewMission", "getNewMission", "runCoinsDoubled",
        "barreadyForNextCruise", "bartimeTillCruise", "barmissionsTillBoss", "barexpTillHat", "barhint", "barrateUs", "barcanUpgradeAnimal",
    ];

    /// <summary>An animal's size as it comes out of its house, and as it goes back in. A little too large for a moment looks alive.</summary>
    public Curve animalSpawnScaleCurve = new((0, 0), (0.7f, 1.12f), (1, 1)), animalDespawnScaleCurve = new((0, 0), (0.8f, 1.1f), (1, 1));

    public override void OnCreate()
    {
        if (OstrixLocalization.IsChinaChannel()) AddCustomAnimal.AddAnimalToSpawner();
        cruiseDurationArray = OnlineParameter.GetCruiseDurationArray();
        CreateDatabase();
        LoadGenusUpgrades();
        foreach (string timer in timers)
            if (EventTimer.Instance.TimeSinceEvent(timer) < 0) EventTimer.Instance.StartEventTimer(timer, 0, true);
    }

    public override void OnStart()
    {
        SettingsManager.Instance.OnLanguageChanged += SetTimerText;
        SetTimerText();
    }

    public override void OnDestroy()
    {
        if (SettingsManager.Existing is { } settings) settings.OnLanguageChanged -= SetTimerText;
        base.OnDestroy();
    }
}
