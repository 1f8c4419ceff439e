namespace Trovano;

/// <summary>
/// The bus on which screens and features talk without knowing each other. A post calls everybody registered under its
/// name at once, in the order in which they registered.
/// </summary>
public sealed partial class OstrixEventManager
{
    public delegate void EventItemCallBack(EventData? data);

    static readonly PerGame<OstrixEventManager?> instance = new(static () => null);

    readonly Dictionary<string, BucketNode> buckets = new(StringComparer.Ordinal);

    // A pen of a ship that was left keeps all of it in memory.
    static OstrixEventManager() => Resources.CleaningUp += static () =>
    {
        foreach (var bucket in Instance.buckets.Values) bucket.ForgetTheGone();
    };

    public static OstrixEventManager Instance => instance.Value ??= new();

    public static bool InstanceExists() => instance.Value is not null;

    /// <summary>The target owns the registration: once it is destroyed, the callback is no longer called.</summary>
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
