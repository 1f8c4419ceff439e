/*
 * Keeps the developers' overrides in the preferences, where Init, IsOpen and the first request for
 * the calendar pick them up.
 */
using System.Globalization;

namespace Trovano;

// Lets developers look at other days of the calendar.
public sealed partial class DailyCheckInDataController
{
    const string Prefix = "DailyCheckInDataController_";

    public bool DebugMode
    {
        get => Preferences.GetInt(Prefix + nameof(DebugMode)) != 0;
        set => Preferences.SetInt(Prefix + nameof(DebugMode), value ? 1 : 0);
    }

    public int DebugDays
    {
        get => Preferences.GetInt(Prefix + nameof(DebugDays));
        set => Preferences.SetInt(Prefix + nameof(DebugDays), value);
    }

    public string DebugYearMonth
    {
        // Without a stored month this is the current local one, which GetConfig splits: 202612
        // becomes year 2026 and month 12.
        get => Preferences.GetText(Prefix + nameof(DebugYearMonth)) is { Length: > 0 } month ? month
            : (Time.Calendar + Time.LocalOffset).ToString("yyyyMM", CultureInfo.InvariantCulture);
        set => Preferences.SetText(Prefix + nameof(DebugYearMonth), value);
    }
}
