/*
 * Keeps timed calls in one shared list: the constructor adds a call, and Advance runs what is due,
 * then drops those marked over.
 */
namespace Engine;

/// <summary>A call that repeats in game time until it is cancelled or its component is destroyed.</summary>
public sealed class Repeating
{
    static readonly List<Repeating> all = [];

    readonly Component owner;
    readonly Action method;
    readonly float interval;
    double due;
    bool over;

    internal Repeating(Component owner, Action method, float delay, float interval)
    {
        (this.owner, this.method, this.interval) = (owner, method, interval);
        due = Time.Now + delay;
        all.Add(this);
    }

    public void Cancel() => over = true;

    internal static void Advance()
    {
        // Calls added by a method during this pass wait for the next one.
        for (int i = 0, before = all.Count; i < before; i++) all[i].Try();
        int kept = 0;
        for (int i = 0; i < all.Count; i++)
            if (!all[i].over) all[kept++] = all[i];
        all.RemoveRange(kept, all.Count - kept);
    }

    void Try()
    {
        if (over) return;
        if (owner.Gone) { over = true; return; }
        // Catches up after a long frame: due 1, interval 0.5 and now 2.2 give three calls, leaving
        // due at 2.5.
        while (!over && Time.Now >= due)
        {
            // Zero or less means a single call.
            if (interval <= 0) over = true;
            due += interval;
            try { method(); }
            catch (Exception error) { Log.Error($"{method.Method.Name} of {owner.GetType().Name}", error); }
        }
    }

    internal static void Clear() => all.Clear();
}
