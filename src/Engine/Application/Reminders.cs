using System.Buffers;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Notes on the desktop for a player whose game is minimised or covered by another window. The game is paused then, but the window
/// still asks for due reminders. Those due after the program has ended are saved for the next time it runs.
/// </summary>
public static class Reminders
{
    const string Kept = "reminders";

    sealed record Reminder(int Id, string Title, string Text, DateTime Due);

    static readonly PerGame<List<Reminder>> waiting = new(Load);
    static readonly PerGame<int?> last = new(() => null);

    static Reminders() => Loop.Arriving += () => Take(Time.Calendar, isAway: false);

    /// <summary>The id of the last reminder shown, so that the game can tell which one brought the player back. Null when there was none.</summary>
    public static int? LastShown => last.Value;

    /// <summary>Called once the game has seen <see cref="LastShown"/>, so that the same reminder can count again another day.</summary>
    public static void ForgetShown() => last.Value = null;

    /// <summary>Shows a note after a delay in seconds. It replaces a waiting reminder with the same id.</summary>
    public static void Schedule(int id, string title, string text, float delay)
    {
        waiting.Value.RemoveAll(r => r.Id == id);
        waiting.Value.Add(new(id, title, text, Time.Calendar.AddSeconds(delay)));
        Keep();
    }

    public static void Cancel(int id)
    {
        if (waiting.Value.RemoveAll(r => r.Id == id) > 0) Keep();
    }

    public static void ShowDue(DateTime now) => Take(now, isAway: true);

    /// <summary>Removes the reminders that are due. They are shown only to a player who is away: one who plays sees for himself what to do.</summary>
    static void Take(DateTime now, bool isAway)
    {
        for (int i = waiting.Value.Count - 1; i >= 0; i--)
        {
            var reminder = waiting.Value[i];
            if (reminder.Due > now) continue;
            waiting.Value.RemoveAt(i);
            Keep();
            if (!isAway) continue;
            last.Value = reminder.Id;
            Log.Info($"reminder {reminder.Id}: {reminder.Title}");
            Application.Computer?.Notify(reminder.Title, reminder.Text);
        }
    }

    static void Keep()
    {
        var written = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(written))
        {
            json.WriteStartArray();
            foreach (var reminder in waiting.Value)
            {
                json.WriteStartObject();
                json.WriteNumber("id"u8, reminder.Id);
                json.WriteString("title"u8, reminder.Title);
                json.WriteString("text"u8, reminder.Text);
                json.WriteString("due"u8, reminder.Due);
                json.WriteEndObject();
            }
            json.WriteEndArray();
        }
        Preferences.SetText(Kept, Encoding.UTF8.GetString(written.WrittenSpan));
    }

    static List<Reminder> Load()
    {
        if (Preferences.GetText(Kept) is not { Length: > 0 } text) return [];
        try
        {
            using var json = JsonDocument.Parse(text);
            return
            [
                .. from reminder in json.RootElement.EnumerateArray()
                   select new Reminder(reminder.GetProperty("id").GetInt32(),
                       reminder.GetProperty("title").GetString()!, reminder.GetProperty("text").GetString()!,
                       reminder.GetProperty("due").GetDateTime()),
            ];
        }
        // The saved text was changed by hand and cannot be read.
        catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException or FormatException) { return []; }
    }
}
