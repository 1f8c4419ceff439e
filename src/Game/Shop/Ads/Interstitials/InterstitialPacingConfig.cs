using System.Globalization;

namespace Trovano;

/// <summary>
/// Rules for interstitials that are tried out on some players: after how much play they begin, how far apart they are, and how many there may be.
/// </summary>
public sealed record InterstitialPacingConfig(string variant, string mode, string placement,
    int graceAppSeconds, int cooldownSeconds, int runInterval, int sessionCap, int dailyCap)
{
    public bool IsLegacy => mode == "legacy";

    /// <summary>The interstitial comes right after a fall, and not when the player goes on.</summary>
    public bool IsDeathPlacement => placement == "death";

    public string ToJson() => FormattableString.Invariant(
        $$"""{"variant":"{{variant}}","mode":"{{mode}}","placement":"{{placement}}","grace_app_seconds":{{graceAppSeconds}},"cooldown_seconds":{{cooldownSeconds}},"run_interval":{{runInterval}},"session_cap":{{sessionCap}},"daily_cap":{{dailyCap}}}""");

    /// <summary>Null for a text that names no variant.</summary>
    public static InterstitialPacingConfig? Parse(string? json)
    {
        if (Json.Object(json) is not { } record || record.Text("variant") is not { Length: > 0 } variant) return null;
        return new(variant, Word("mode", "paced"), Word("placement", "button"), Number("grace_app_seconds", 0), Number("cooldown_seconds", 60),
            Number("run_interval", 0), Number("session_cap", 0), Number("daily_cap", 0));

        string Word(string key, string otherwise) => (record.Text(key) is { Length: > 0 } word ? word : otherwise).ToLowerInvariant();
        int Number(string key, int otherwise) => double.TryParse(record.Text(key), CultureInfo.InvariantCulture, out double number) ? (int)number : otherwise;
    }
}
