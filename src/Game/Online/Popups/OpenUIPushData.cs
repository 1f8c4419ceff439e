namespace Trovano;

/// <summary>One window that may greet the player, and when.</summary>
public sealed class OpenUIPushData
{
    public UIType uiType;
    public TimingType timingType;

    /// <summary>So many opens, runs or minutes today.</summary>
    public int times;

    public string? param;

    /// <summary>Not shown yet today.</summary>
    public bool available;

    /// <summary>As it was written; tells the entry from all others.</summary>
    public string key = "";

    /// <summary>"RATEPush,PlayGameCount,3": none for anything else.</summary>
    public static OpenUIPushData? Create(string text)
    {
        string[] parts = text.Split(',');
        if (parts.Length < 3 || !Enum.TryParse<UIType>(parts[0], ignoreCase: true, out var what) || what == UIType.None) return null;
        if (!Enum.TryParse<TimingType>(parts[1], ignoreCase: true, out var when) || when == TimingType.None || !int.TryParse(parts[2], out int times)) return null;
        return new() { uiType = what, timingType = when, times = times, param = parts.ElementAtOrDefault(3), key = text };
    }
}
