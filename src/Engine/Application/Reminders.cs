namespace Engine;

/// <summary>
/// Notes for a player who is away. They come while the program runs, also when its window is small and the game stands
/// still: then the window goes on asking.
/// </summary>
public static class Reminders
{
    sealed record Reminder(int Id, string Title, string Text, DateTime Due);

    static readonly PerGame<List<Reminder>> waiting = new(() => []);
    static readonly PerGame<int?> last = new(() => null);

    static Reminders() => Loop.Arriving += () => ShowDue(Time.Calendar);

    /// <summary>The last one shown, for a game that wants to know what brought its player back.</summary>
    public static int? LastShown => last.Value;

    /// <summary>Once the game has taken note of it. The same reminder may come again another day.</summary>
    public static void ForgetShown() => last.Value = null;

    /// <summary>Replaces the one with the same id.</summary>
    public static void Schedule(int id, string title, string text, float delay)
    {
        Cancel(id);
        waiting.Value.Add(new(id, title, text, Time.Calendar.AddSeconds(delay)));
    }

    public static void Cancel(int id) => waiting.Value.RemoveAll(r => r.Id == id);

    public static void ShowDue(DateTime now)
    {
        for (int i = waiting.Value.Count - 1; i >= 0; i--)
        {
            var reminder = waiting.Value[i];
            if (reminder.Due > now) continue;
            waiting.Value.RemoveAt(i);
            last.Value = reminder.Id;
            Log.Info($"reminder {reminder.Id}: {reminder.Title}");
            Application.Computer?.Notify(reminder.Title, reminder.Text);
        }
    }
}
