namespace Engine;

/// <summary>Nothing stops the game: what goes wrong is said here and counted.</summary>
public static class Log
{
    const int Kept = 10;

    /// <summary>Off on players' machines; errors are counted all the same.</summary>
    public static bool On = true;

    public static int Errors { get; private set; }
    public static List<string> FirstErrors { get; } = [];
    public static event Action<string>? Written;

    public static void Info(string text) => Write(text);
    public static void Warning(string text) => Write("warning: " + text);

    public static void Error(string text, Exception? cause = null)
    {
        string full = cause is null ? text : $"{text}: {cause}";
        Errors++;
        if (FirstErrors.Count < Kept) FirstErrors.Add(full);
        Write("error: " + full);
    }

    static void Write(string text)
    {
        Written?.Invoke(text);
        if (On) Console.Error.WriteLine(text);
    }

    internal static void Reset()
    {
        Errors = 0;
        FirstErrors.Clear();
    }
}
