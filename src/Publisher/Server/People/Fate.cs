namespace Publisher;

/// <summary>
/// Chance without memory: the same question always has the same answer. What is invented by it needs no record, and is the same
/// for everybody who asks, however late, and after every restart.
/// </summary>
static class Fate
{
    /// <summary>From 0 up to 1.</summary>
    public static double Of(long who, long when, int what)
    {
        ulong mixed = (ulong)who * 0x9e3779b97f4a7c15 ^ (ulong)when * 0xc2b2ae3d27d4eb4f ^ (ulong)what * 0x165667b19e3779f9;
        mixed = (mixed ^ mixed >> 30) * 0xbf58476d1ce4e5b9;
        mixed = (mixed ^ mixed >> 27) * 0x94d049bb133111eb;
        return ((mixed ^ mixed >> 31) >> 11) / (double)(1UL << 53);
    }
}
