using Names = Trovano.ThinkingDataInterstitialPacingConstants;

namespace Trovano;

/// <summary>Decides by a pace whether a break between two runs has an interstitial, and reports why not.</summary>
public sealed partial class InterstitialPacingController
{
    const string Tagged = "interstitial_pacing_tagged";
    const int SecondsARun = 150, Keep = 10;
    const float LongestFrame = 5;

    readonly CloudInt totalAppSeconds = new("interstitial_total_app_seconds", 0, PersistenceType.HighestAndLatest);
    readonly CloudInt eligibleRuns = new("interstitial_eligible_runs", 0, PersistenceType.HighestAndLatest);
    readonly CloudDailyRecord daily = new("interstitial_pacing_daily", [0]);

    int sessionShows;
    float appAccum;
    bool resumePending, runActive;

    InterstitialPacingConfig? remote;

    /// <summary>The pace that is tried on this device, or else the publisher's.</summary>
    public InterstitialPacingConfig? Config => overrideCfg ?? remote;
    public bool Paced => Config is { IsLegacy: false };
    public bool DeathPlacement => Paced && Config!.IsDeathPlacement;

    /// <summary>How long the player has played in all, in seconds. For those who played before this was counted it is estimated from their runs.</summary>
    public float LifetimeAppSeconds => MathF.Max(appAccum + totalAppSeconds.Value, (GM.Existing?.TotalGameCount ?? 0) * SecondsARun);

    static AdManager Adverts => AdManager.Instance;

    public void ApplyRemote(string json)
    {
        remote = InterstitialPacingConfig.Parse(json);
        TellVariant();
    }

    /// <summary>Reports which pace this player has. Each is reported once, until it changes.</summary>
    void TellVariant()
    {
        if (Config is null || Preferences.GetText(Tagged) == Config.variant) return;
        Preferences.SetText(Tagged, Config.variant);
        Preferences.Save();
        if (FirebaseSDKManager.InstanceExists()) FirebaseSDKManager.Instance.SetUserProperty(Names.USER_PROPERTY, Config.variant);
        Report.Event(Names.EVENT_ASSIGN, (Names.KEY_VARIANT, Config.variant), (Names.KEY_SOURCE, Source));
    }

    /// <summary>Called once a frame. The first frame after a pause is left out, because it holds all the time that the game was away.</summary>
    public void Tick(float seconds)
    {
        bool isResumed = resumePending;
        resumePending = false;
        if (isResumed || seconds is <= 0 or > LongestFrame) return;
        appAccum += seconds;
        if (appAccum < Keep) return;
        totalAppSeconds.Value += (int)appAccum;
        appAccum -= (int)appAccum;
    }

    public void OnAppPause(bool paused) => resumePending |= !paused;
    public void OnRunStart() => runActive = true;

    /// <summary>Counts a run once, even if this is called several times for it.</summary>
    public void OnRunEnd()
    {
        if (runActive && Paced && LifetimeAppSeconds >= Config!.graceAppSeconds) eligibleRuns.Value++;
        runActive = false;
    }

    /// <summary>The first reason why this break has no interstitial; null if it may have one.</summary>
    public string? Evaluate(InterstitialTrigger trigger)
    {
        if (Config is not { IsLegacy: false } pace) return "disabled";
        if (trigger == InterstitialTrigger.EndGame != pace.IsDeathPlacement) return "placement";
        var rules = Adverts.interstitialData;
        if (!rules.enable || !(trigger == InterstitialTrigger.GameToZoo ? rules.gameToZooEnable : rules.gameRetry)) return "qor_off";
        if (ZooManager.Instance.AnimalCountTotal_AlreadyGet() < 2) return "no_second_animal";
        if (!rules.InterstitialIsAvailablePro(trigger)) return "exempt";
        if (ReviveReason(trigger) is { } saved) return saved;
        if (trigger != InterstitialTrigger.GameToZoo && SpecialBossManager.Instance.bossMissionActivated) return "boss_mission";
        if (LifetimeAppSeconds < pace.graceAppSeconds) return "grace_app";
        var clock = EventTimer.Instance;
        if (clock.TimeSinceEvent(OnlineInterstitialData.FirstRun) < Adverts.advertLogicData.GetVideoInterInterval()) return "session_warmup";
        if (clock.TimeSinceEvent(OnlineInterstitialData.LastShown) < pace.cooldownSeconds) return "cooldown";
        if (pace.runInterval > 1 && eligibleRuns.Value % pace.runInterval != 0) return "run_interval";
        if (pace.sessionCap > 0 && sessionShows >= pace.sessionCap) return "session_cap";
        if (pace.dailyCap > 0 && daily[0] >= pace.dailyCap) return "daily_cap";
        if (Adverts.advertLogicData.IsEnableType(AdvertLogicType.video_inter_interval) && !Adverts.advertLogicData.CheckVideoInterInterval())
            return "video_interval";
        return OstrixPackage.InterstitialIsReady() ? null : "not_ready";
    }

    /// <summary>On the way home only those players get an interstitial who have declined a film that would have saved them.</summary>
    static string? ReviveReason(InterstitialTrigger trigger)
    {
        var run = GM.Instance.Ride;
        var (offered, played) = (run.reviveAdButtonActive, run.reviveAdPlayed);
        run.reviveAdButtonActive = run.reviveAdPlayed = false;
        return played ? "revive_ad" : !offered && trigger == InterstitialTrigger.GameToZoo ? "no_revive_offer" : null;
    }

    public bool TryShow(string placement, InterstitialTrigger trigger)
    {
        string? reason = Evaluate(trigger);
        if (reason is "disabled" or "placement") return false;
        lastDecision = $"{placement}:{reason ?? "show"}";
        // An interstitial that was due and could not be shown is due again after the next run.
        if (reason is not (null or "run_interval") && Config!.runInterval > 1 && eligibleRuns.Value > 0) eligibleRuns.Value--;
        if (reason is "qor_off" or "exempt") return false;
        if (reason is null)
        {
            Adverts.interstitialData.StartInterstitialIntervalTime();
            sessionShows++;
            daily[0]++;
        }
        Report.Event(Names.EVENT_PACING,
            (Names.KEY_ACTION, reason is null ? "show" : "skip"), (Names.KEY_REASON, reason ?? ""),
            (Names.KEY_PLACEMENT, placement), (Names.KEY_VARIANT, Config!.variant));
        return reason is null;
    }
}
