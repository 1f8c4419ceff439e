namespace Publisher;

/// <summary>Messages that the phone shows at an hour. They wait on disk, as the game may be closed by then.</summary>
public sealed class Notifications
{
    readonly LocalPublisher publisher;
    readonly Kept<SortedDictionary<string, Notification>> waiting;

    internal Notifications(LocalPublisher publisher)
    {
        this.publisher = publisher;
        waiting = publisher.Keep<SortedDictionary<string, Notification>>("notifications.json");
    }

    public event Action<Notification>? Shown;

    public IReadOnlyDictionary<string, Notification> Waiting => waiting.Value;

    public void Push(string key, string id, long at, string title, string message)
    {
        waiting.Value[$"{key}/{id}"] = new Notification { At = DateTime.UnixEpoch.AddSeconds(at), Title = title, Message = message };
        waiting.Save();
    }

    public void Cancel(string key, string id)
    {
        if (waiting.Value.Remove($"{key}/{id}")) waiting.Save();
    }

    internal void Tick()
    {
        foreach (var (key, message) in waiting.Value)
        {
            if (message.At > publisher.Now) continue;
            waiting.Value.Remove(key);
            waiting.Save();
            Shown?.Invoke(message);
            return;
        }
    }
}

public sealed class Notification
{
    public DateTime At;
    public string Title = "", Message = "";
}
