namespace Engine;

/// <summary>All waiting routines, the oldest first.</summary>
static class RoutineList
{
    static readonly List<Routine> all = [];

    public static void Start(Routine routine)
    {
        // Added before its first step, because that step may hide its object or start further routines.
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
        // Routines that start during this pass have their turn in the next one.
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
