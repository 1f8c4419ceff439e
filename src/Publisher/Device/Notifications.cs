namespace Publisher;

/// <summary>Notes that the phone shows at a certain time. They wait on the disk, because the game may be closed by then.</summary>
public sealed class Notifications
{
    readonly LocalPublisher publisher;
    readonly Kept<SortedDictionary<string, Notification>> waiting;
    DateTime next;

    internal Notifications(LocalPublisher publisher)
    {
        this.publisher = publisher;
        waiting = publisher.Keep<SortedDictionary<string, Notification>>("notifications.json");
        LookAhead();
    }

    public event Action<Notification>? Shown;

    public void Push(string key, string id, long at, string title, string message)
    {
        waiting.Value[$"{key}/{id}"] = new Notification { At = DateTime.UnixEpoch.AddSeconds(at), Title = title, Message = message };
        Change();
    }

    public void Cancel(string key, string id)
    {
        if (waiting.Value.Remove($"{key}/{id}")) Change();
    }

    internal void Tick()
    {
        while (next <= publisher.Now)
        {
            var (key, message) = waiting.Value.MinBy(entry => entry.Value.At);
            waiting.Value.Remove(key);
            Change();
            Shown?.Invoke(message);
        }
    }

    void Change()
    {
        waiting.Save();
        LookAhead();
    }

    void LookAhead() => next = waiting.Value.Count == 0 ? DateTime.MaxValue : waiting.Value.Min(entry => entry.Value.At);
}

public sealed class Notification
{
    public DateTime At;
    public string Title = "", Message = "";
}
