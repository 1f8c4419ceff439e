namespace Publisher;

/// <summary>
/// Random numbers that are always the same for the same question. What invented people do is computed from them, so it need not be stored, and
/// is the same for everybody, at any time and after every restart.
/// </summary>
static class Fate
{
    /// <summary>A number from 0 up to 1. It depends on the person, on the time, and on what is asked.</summary>
    public static double Of(long who, long when, int what)
    {
        ulong mixed = (ulong)who * 0x9e3779b97f4a7c15 ^ (ulong)when * 0xc2b2ae3d27d4eb4f ^ (ulong)what * 0x165667b19e3779f9;
        mixed = (mixed ^ mixed >> 30) * 0xbf58476d1ce4e5b9;
        mixed = (mixed ^ mixed >> 27) * 0x94d049bb133111eb;
        return ((mixed ^ mixed >> 31) >> 11) / (double)(1UL << 53);
    }
}
