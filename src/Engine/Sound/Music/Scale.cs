namespace Engine.Sound;

/// <summary>The seven steps of a musical key.</summary>
readonly record struct Scale(int Key, bool Minor)
{
    static readonly int[] major = [0, 2, 4, 5, 7, 9, 11], minor = [0, 2, 3, 5, 7, 8, 10];

    /// <summary>The key on the piano for a step from 1 to 7. Step 1 is the keynote.</summary>
    public int this[int step] => Key + (Minor ? minor : major)[step - 1];

    /// <summary>A step counted in major. Chords with a sharp or a flat use it, so that bVII means the same in major and minor.</summary>
    public int Major(int step) => Key + major[step - 1];

    public Scale Up(int halfSteps) => this with { Key = Key + halfSteps };

    public bool Holds(int key)
    {
        foreach (int step in Minor ? minor : major)
            if ((key - Key - step) % 12 == 0) return true;
        return false;
    }
}
