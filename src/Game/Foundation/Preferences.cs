/*
 * Keeps preferences in a dictionary in memory, one per game, with every typed getter going through
 * the same generic lookup.
 */
namespace Trovano;

/// <summary>Stands in for the engine's preferences until they are there.</summary>
static class Preferences
{
    static readonly PerGame<Dictionary<string, object>> all = new(static () => []);

    public static int GetInt(string key, int fallback = 0) => Get(key, fallback);
    public static float GetFloat(string key, float fallback = 0) => Get(key, fallback);
    public static string GetText(string key, string fallback = "") => Get(key, fallback);
    /// <summary>
    /// Boxed as an int, so only GetInt can read it back.
    /// </summary>
    public static void SetInt(string key, int value) => all.Value[key] = value;
    public static void SetFloat(string key, float value) => all.Value[key] = value;
    public static void SetText(string key, string value) => all.Value[key] = value;
    public static bool Has(string key) => all.Value.ContainsKey(key);
    public static void Delete(string key) => all.Value.Remove(key);
    public static void DeleteAll() => all.Value.Clear();
    /// <summary>
    /// Does nothing, because the values exist only in memory.
    /// </summary>
    public static void Save() { }

    /// <summary>
    /// Unboxing needs the exact stored type: reading an int through GetFloat throws an
    /// InvalidCastException instead of converting.
    /// </summary>
    static T Get<T>(string key, T fallback) => all.Value.TryGetValue(key, out object? value) ? (T)value : fallback;
}
