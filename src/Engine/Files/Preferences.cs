using System.Buffers;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>Small values that stay on this device, each under a name. Save may be called often: it writes once a frame at most.</summary>
public static class Preferences
{
    const string FileName = "preferences.json";

    readonly record struct Value(double Number, string? Text);

    static readonly PerGame<Dictionary<string, Value>> values = new(Load);
    static readonly JsonWriterOptions form = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    static int expectedLength = 1 << 16;
    static bool changed, asked;

    static Preferences() => Loop.Saving += WriteIfAsked;

    public static int GetInt(string key, int fallback = 0) => Number(key) is { } number ? (int)number : fallback;
    public static float GetFloat(string key, float fallback = 0) => Number(key) is { } number ? (float)number : fallback;
    public static string GetText(string key, string fallback = "") => values.Value.TryGetValue(key, out var value) ? value.Text ?? fallback : fallback;

    static double? Number(string key) => values.Value.TryGetValue(key, out var value) && value.Text is null ? value.Number : null;

    public static void SetInt(string key, int value) => Set(key, new(value, null));

    // JSON cannot hold "not a number" or infinity. One such value would keep all others from being saved.
    public static void SetFloat(string key, float value) => Set(key, new(float.IsFinite(value) ? value : 0, null));

    public static void SetText(string key, string value) => Set(key, new(0, value));

    static void Set(string key, Value value)
    {
        if (values.Value.TryGetValue(key, out var old) && old == value) return;
        values.Value[key] = value;
        changed = true;
    }

    public static bool Has(string key) => values.Value.ContainsKey(key);

    public static void Delete(string key) => changed |= values.Value.Remove(key);

    public static void DeleteAll()
    {
        values.Value.Clear();
        changed = true;
    }

    /// <summary>Writes the values after this frame. When the game is paused or closed they are written in any case.</summary>
    public static void Save() => asked = true;

    static void WriteIfAsked()
    {
        if (!changed || !(asked || Loop.Paused || Loop.HasQuit)) return;
        changed = asked = false;
        WriteAll();
    }

    // A method of its own, because the object for its lambda would otherwise be allocated in every frame.
    static void WriteAll()
    {
        KeyValuePair<string, Value>[] all = [.. values.Value];
        Files.Write(FileName, () => Pack(all));
    }

    static ReadOnlyMemory<byte> Pack(KeyValuePair<string, Value>[] all)
    {
        // The saved game is among these values, so the buffer is large and is not kept between saves.
        var buffer = new ArrayBufferWriter<byte>(expectedLength);
        using var json = new Utf8JsonWriter(buffer, form);
        json.WriteStartObject();
        foreach (var (key, value) in all)
        {
            json.WritePropertyName(key);
            if (value.Text is { } text) json.WriteLong(text);
            // Large whole numbers are written as they are: a float would lose their last digits.
            else if (!double.IsInteger(value.Number)) json.WriteNumberValue((float)value.Number);
            else json.WriteNumberValue(value.Number);
        }
        json.WriteEndObject();
        json.Flush();
        expectedLength = buffer.WrittenCount + buffer.WrittenCount / 8;
        return buffer.WrittenMemory;
    }

    static Dictionary<string, Value> Load()
    {
        (changed, asked) = (false, false);
        var loaded = new Dictionary<string, Value>();
        if (Files.Read(FileName) is not { } file) return loaded;
        try
        {
            using var document = JsonDocument.Parse(file);
            foreach (var entry in document.RootElement.EnumerateObject())
                loaded[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? new(entry.Value.GetDouble(), null) : new(0, entry.Value.GetString()!);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            loaded.Clear();
            Files.PutAside(FileName, error.Message);
        }
        return loaded;
    }
}
