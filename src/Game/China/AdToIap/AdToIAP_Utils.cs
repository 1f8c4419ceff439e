namespace Trovano;

public static class AdToIAP_Utils
{
    /// <summary>A duration like "1h2m5s" in the player's language. Parts that are 0 are left out.</summary>
    public static string secondToNomalTime(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        return Part((int)time.TotalHours, "TimeHour") + Part(time.Minutes, "TimeMinute") + Part(time.Seconds, "TimeSecond");

        static string Part(int count, string unit) => count > 0 ? count + Texts.Get(unit) : "";
    }
}
