/*
 * Stores when each achievement was unlocked and lists them in a window, sorted by id and not by
 * day.
 */
namespace Publisher;

/// <summary>The player's achievements, each with the day on which he got it.</summary>
public sealed class Achievements(LocalPublisher publisher)
{
    readonly Kept<SortedDictionary<string, DateTime>> unlocked = publisher.Keep<SortedDictionary<string, DateTime>>("achievements.json");

    public bool IsUnlocked(string id) => unlocked.Value.ContainsKey(id);

    public void Unlock(string id)
    {
        // TryAdd refuses an id that is already there, so the first date stays and nothing is saved
        // again.
        if (id.Length > 0 && unlocked.Value.TryAdd(id, publisher.Now)) unlocked.Save();
    }

    public void Open() => publisher.Windows.Show(new ListWindow(ListPage.Achievements,
        [.. unlocked.Value.Select(entry => new ListRow(entry.Key, entry.Value.ToString("yyyy-MM-dd")))]));
}
