namespace Trovano;

/// <summary>
/// Sends events between screens and features that don't know each other. A post at once calls everybody registered under its name, in the order of
/// registration.
/// </summary>
public sealed partial class OstrixEventManager
{
    public delegate void EventItemCallBack(EventData? data);

    static readonly PerGame<OstrixEventManager?> instance = new(static () => null);

    readonly Dictionary<string, BucketNode> buckets = new(StringComparer.Ordinal);

    // A registration of a pen on a ship that the player has left would keep the whole ship in memory.
    static OstrixEventManager() => Resources.CleaningUp += static () =>
    {
        foreach (var bucket in Instance.buckets.Values) bucket.ForgetTheGone();
    };

    public static OstrixEventManager Instance => instance.Value ??= new();

    public static bool InstanceExists() => instance.Value is not null;

    /// <summary>The callback is no longer called once the target is destroyed.</summary>
    public void Register(string? name, Node? target, EventItemCallBack? call)
    {
        if (name is null || !target.Alive || call is null) return;
        if (!buckets.TryGetValue(name, out var bucket)) buckets[name] = bucket = new();
        bucket.Register(target, call);
    }

    /// <summary>Withdraws every registration of this target and method.</summary>
    public void UnRegister(string? name, Node? target, EventItemCallBack? call)
    {
        if (name is null || !target.Alive || call is null) return;
        if (buckets.TryGetValue(name, out var bucket)) bucket.UnRegister(target, call);
    }

    public void PostNotify(string? name, EventData? data = null)
    {
        if (name is not null && buckets.TryGetValue(name, out var bucket)) bucket.NotifyAll(data);
    }
}
