namespace Engine;

/// <summary>All routines that wait, oldest first.</summary>
static class RoutineList
{
    static readonly List<Routine> all = [];

    public static void Start(Routine routine)
    {
        // Listed first: its first step may hide its own object, or start younger ones.
        all.Add(routine);
        routine.Step();
    }

    public static void StopOf(Component owner)
    {
        for (int i = 0; i < all.Count; i++)
            if (all[i].Owner == owner) all[i].Stop();
    }

    public static void StopOf(Component owner, string methodName)
    {
        for (int i = 0; i < all.Count; i++)
            if (all[i].Owner == owner && all[i].MethodName.SequenceEqual(methodName)) all[i].Stop();
    }

    public static void Advance(Moment now)
    {
        // What starts during this pass is looked at in the next one.
        int before = all.Count, kept = 0;
        for (int i = 0; i < before; i++)
        {
            var routine = all[i];
            if (!routine.Done && routine.ReadyOrBroken(now)) routine.Step();
        }
        for (int i = 0; i < all.Count; i++)
            if (!all[i].Done) all[kept++] = all[i];
        all.RemoveRange(kept, all.Count - kept);
    }

    public static void Clear() => all.Clear();
}
