namespace Publisher;

/// <summary>What has to happen later. Requests of the game are never answered at once, but on the next tick at the earliest.</summary>
sealed class Agenda(Action<string> complain)
{
    readonly List<(double Due, int Order, Action What)> entries = [];
    readonly List<(double Due, int Order, Action What)> now = [];
    double time;
    int order;

    public void After(double seconds, Action what) => entries.Add((time + seconds, order++, what));

    public void Tick(double seconds)
    {
        time += seconds;
        if (entries.Count == 0) return;
        for (int i = 0; i < entries.Count; i++)
            if (entries[i].Due <= time) now.Add(entries[i]);
        if (now.Count == 0) return;
        entries.RemoveAll(entry => entry.Due <= time);
        now.Sort(static (a, b) => a.Due != b.Due ? a.Due.CompareTo(b.Due) : a.Order.CompareTo(b.Order));
        foreach (var entry in now) Do(entry.What);
        now.Clear();
    }

    void Do(Action what)
    {
        try { what(); }
        catch (Exception error) { complain($"an answer of the publisher: {error}"); }
    }
}
