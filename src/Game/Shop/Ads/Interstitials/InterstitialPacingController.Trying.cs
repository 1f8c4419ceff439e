/*
 * Puts a locally stored pace in front of the publisher's, so that the gates in Evaluate can be
 * tried on one device. SetOverride parses a text and stores it in Preferences, where the next
 * controller to be constructed reads it again; Config prefers the result to the remote pace.
 * ResetCounters clears the counts that Evaluate and TryShow share, and DebugStatus prints them
 * beside their limits.
 */
namespace Trovano;

// Lets developers try a pace on their own device before players get it.
public sealed partial class InterstitialPacingController
{
    const string Override = "interstitial_pacing_override";
    const int LongAgo = 100_000;

    /// <summary>Paces with a name, each ready for <see cref="SetOverride"/>.</summary>
    public static readonly (string Name, string Json)[] Presets =
    [
        ("T1 control (legacy code path)", """{"variant":"qa_t1_control","mode":"legacy"}"""),
        ("T1 grace 10 min foreground", Pace("qa_t1_grace_10m", 600, 60, 0)),
        ("T1 grace 20 min foreground", Pace("qa_t1_grace_20m", 1200, 60, 0)),
        ("T2 death placement", Pace("qa_t2_death", 0, 60, 0, placement: "death")),
        ("T3 every run + 150s cooldown", Pace("qa_t3_every1_150s", 0, 150, 1)),
        ("T3 every 2nd run + 60s cooldown", Pace("qa_t3_every2_60s", 0, 60, 2)),
        ("Cap p75 (US: 5/session, 25/day)", Pace("qa_cap_p75", 0, 60, 0, caps: ""","session_cap":5,"daily_cap":25""")),
        ("Cap p95 (US: 16/session, 70/day)", Pace("qa_cap_p95", 0, 60, 0, caps: ""","session_cap":16,"daily_cap":70""")),
        ("DEBUG paced, current numbers (parity check)", Pace("qa_paced_base", 0, 60, 0)),
        ("DEBUG every run, no cooldown (fast trigger)", Pace("qa_fast", 0, 0, 1)),
    ];

    InterstitialPacingConfig? overrideCfg = InterstitialPacingConfig.Parse(Preferences.GetText(Override));
    string? overrideError;
    string lastDecision = "-";

    public static string OverrideJson => Preferences.GetText(Override);
    public string Source => overrideCfg is not null ? "override" : remote is not null ? "remote" : "none";

    /// <summary>
    /// Leaves out the mode, which Parse then reads as "paced", and any cap not given, which becomes
    /// 0 and so no limit. The caps are pasted straight after run_interval, so their text must begin
    /// with a comma.
    /// </summary>
    static string Pace(string variant, int grace, int cooldown, int runs, string placement = "button", string caps = "") =>
        $$"""{"variant":"{{variant}}","placement":"{{placement}}","grace_app_seconds":{{grace}},"cooldown_seconds":{{cooldown}},"run_interval":{{runs}}{{caps}}}""";

    /// <summary>
    /// Puts this pace in place of the publisher's on this device, also after a restart. An empty text ends that; an invalid one changes nothing.
    /// </summary>
    public void SetOverride(string? json)
    {
        json = json?.Trim() ?? "";
        var tried = InterstitialPacingConfig.Parse(json);
        if (json != "" && tried is null)
        {
            // The pace in force and the stored text stay as they were; this message heads
            // DebugStatus until a later call is accepted.
            overrideError = "override rejected: invalid JSON or missing variant";
            Log.Error($"[InterstitialPacing] {overrideError} <= {json}");
            return;
        }
        (overrideCfg, overrideError) = (tried, null);
        if (json == "") Preferences.Delete(Override);
        else Preferences.SetText(Override, json);
        Preferences.Save();
        // Must follow the change of overrideCfg, because it reads Config and Source. Once the
        // override is gone it compares the publisher's variant.
        TellVariant();
    }

    /// <summary>Makes the game forget every interstitial that was shown so far.</summary>
    public void ResetCounters()
    {
        // With no eligible runs the run_interval gate is open, since 0 % 2 is 0.
        // LifetimeAppSeconds may still be high: 8 runs played count as 1200 seconds.
        totalAppSeconds.Value = eligibleRuns.Value = sessionShows = daily[0] = 0;
        (appAccum, lastDecision) = (0, "-");
        foreach (string timer in (string[])[OnlineInterstitialData.LastShown, OnlineInterstitialData.FirstRun])
            EventTimer.Instance.StartEventTimer(timer, LongAgo);
        Cloud.Provider.Storage.Save();
    }

    /// <summary>
    /// Reads the numbers without calling Evaluate, which would clear the run's revive flags. A cap
    /// of 0 means no cap, so "session 3/0" blocks nothing.
    /// </summary>
    public string DebugStatus()
    {
        string trouble = overrideError is null ? "" : $"!! {overrideError}\n";
        if (Config is not { } pace) return trouble + "no config -> legacy path";
        var clock = EventTimer.Instance;
        string[] gates =
        [
            $"app {(int)LifetimeAppSeconds}s/{pace.graceAppSeconds}",
            $"warm {clock.TimeSinceEvent(OnlineInterstitialData.FirstRun)}s/{Adverts.advertLogicData.GetVideoInterInterval()}",
            $"cooldown {clock.TimeSinceEvent(OnlineInterstitialData.LastShown)}s/{pace.cooldownSeconds}",
            $"eligibleRuns {eligibleRuns.Value} every {pace.runInterval}",
            $"session {sessionShows}/{pace.sessionCap}",
            $"daily {daily[0]}/{pace.dailyCap}",
            $"last {lastDecision}",
        ];
        return $"{trouble}[{Source}] {pace.ToJson()}\n{string.Join(" | ", gates)}";
    }
}
