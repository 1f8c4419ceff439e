namespace Trovano;

/// <summary>A window that may open by itself to greet the player, and when it does.</summary>
public sealed class OpenUIPushData
{
    public UIType uiType;
    public TimingType timingType;

    /// <summary>After how many starts, runs or minutes of the day the window opens.</summary>
    public int times;

    public string? param;

    /// <summary>True if the window has not been shown today.</summary>
    public bool available;

    /// <summary>The entry as it was written. It is used as the entry's id.</summary>
    public string key = "";

    /// <summary>Reads a text like "RATEPush,PlayGameCount,3"; null if it is invalid.</summary>
    public static OpenUIPushData? Create(string text)
    {
        string[] parts = text.Split(',');
        if (parts.Length < 3 || !Enum.TryParse<UIType>(parts[0], ignoreCase: true, out var what) || what == UIType.None) return null;
        if (!Enum.TryParse<TimingType>(parts[1], ignoreCase: true, out var when) || when == TimingType.None || !int.TryParse(parts[2], out int times))
            return null;
        return new() { uiType = what, timingType = when, times = times, param = parts.ElementAtOrDefault(3), key = text };
    }
}
