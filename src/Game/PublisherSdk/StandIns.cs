/*
 * Answers with fixed values and logs links instead of opening them; only the language can be set.
 */
namespace Trovano;

/// <summary>Stand in for the engine's services until they are there.</summary>
static class Application
{
    public static string DeviceId => "device";
    public static string Version => "1.0.0";
    public static string SystemLanguage => "en";
    public static bool NetworkReachable => true;
    public static void OpenLink(string url) => Log.Info(url);
}

static class Texts
{
    static readonly PerGame<string> language = new(static () => "en");
    public static string Language { get => language.Value; set => language.Value = value; }
    /// <summary>
    /// Null for every term, so callers need their own fallback, as in ShareManager.GetAppName.
    /// </summary>
    public static string? Get(string term) => null;
}
