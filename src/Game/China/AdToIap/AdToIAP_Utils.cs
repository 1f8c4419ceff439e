namespace Trovano;

public static class AdToIAP_Utils
{
    /// <summary>"1h2m5s"; what is nothing is left out.</summary>
    public static string secondToNomalTime(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        return Part((int)time.TotalHours, "h") + Part(time.Minutes, "m") + Part(time.Seconds, "s");

        static string Part(int count, string unit) => count > 0 ? count + unit : "";
    }
}
