namespace Engine;

/// <summary>Writes and counts what goes wrong. Errors never stop the game.</summary>
public static class Log
{
    const int Kept = 10;

    static bool? on;

    /// <summary>Whether everything is written. It is off for players, but errors are counted all the same. Until it is set, only errors are written.</summary>
    public static bool On
    {
        get => on ?? true;
        set => on = value;
    }

    public static int Errors { get; private set; }
    public static List<string> FirstErrors { get; } = [];
    public static event Action<string>? Written;

    public static void Info(string text) => Write(text, shown: on == true);
    public static void Warning(string text) => Write("warning: " + text, shown: On);

    public static void Error(string text, Exception? cause = null)
    {
        // An error in the content is always shown, because its author has to learn which line is wrong, or what is missing.
        var reason = cause?.GetBaseException();
        string full = reason is ContentError ? reason.Message : cause is null ? text : $"{text}: {cause}";
        bool mustBeTold = reason is ContentError or FormatException && FirstErrors.Count < Kept && !FirstErrors.Contains(full);
        Errors++;
        if (FirstErrors.Count < Kept) FirstErrors.Add(full);
        Write("error: " + full, shown: On || mustBeTold);
    }

    static void Write(string text, bool shown)
    {
        Written?.Invoke(text);
        if (!shown) return;
        try { Console.Error.WriteLine(text); }
        catch (IOException) { } // The terminal is gone, or the disk that takes its text is full.
    }

    internal static void Reset()
    {
        Errors = 0;
        FirstErrors.Clear();
    }
}
