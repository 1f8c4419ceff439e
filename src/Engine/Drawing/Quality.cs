namespace Engine;

/// <summary>How much the picture may cost.</summary>
public enum QualityMode
{
    /// <summary>Smooth edges, soft shadows, glowing lights.</summary>
    Full,

    /// <summary>Plain shadows, simpler meshes and light: for machines without a graphics card.</summary>
    Balanced,

    /// <summary>Soft discs instead of shadows.</summary>
    Cheap,
}

/// <summary>The quality that is drawn in. Unless somebody chooses one, the window measures which the machine can hold.</summary>
public static class Quality
{
    const string Key = "quality", TrialsKey = "qualityTrials";

    /// <summary>The computer may have been busy with something else: a coarse picture is not for good before so many starts have found no better one.</summary>
    const int Trials = 3;

    static QualityMode? chosen;

    /// <summary>A mode that is set here holds until the game ends.</summary>
    public static QualityMode Mode
    {
        get => chosen ?? QualityMode.Full;
        set => chosen = value;
    }

    /// <summary>Draws as earlier starts have found it right, unless somebody wants another quality now. True if there is nothing left to measure.</summary>
    /// <param name="best">The finest that this machine can be asked for.</param>
    internal static bool Recall(QualityMode best)
    {
        if (chosen is not null) return true;
        chosen = Kept;
        return IsSettled(best);
    }

    internal static bool IsSettled(QualityMode best) => Kept <= best || Preferences.GetInt(TrialsKey) >= Trials;

    static QualityMode? Kept => Preferences.Has(Key) ? (QualityMode)Math.Clamp(Preferences.GetInt(Key), 0, 2) : null;

    /// <summary>The best that was ever measured holds.</summary>
    internal static void Keep(QualityMode measured)
    {
        Mode = Kept is { } earlier && earlier < measured ? earlier : measured;
        Preferences.SetInt(Key, (int)Mode);
        Preferences.SetInt(TrialsKey, Preferences.GetInt(TrialsKey) + 1);
    }

    /// <summary>The player may do without shadows in any mode.</summary>
    public static bool Shadows { get; set; } = true;
}
