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

/// <summary>The quality that is drawn in. Until somebody chooses one, the window measures which the machine can hold.</summary>
public static class Quality
{
    const string Key = "quality";

    static QualityMode? chosen;

    /// <summary>Set, it holds until the game ends.</summary>
    public static QualityMode Mode
    {
        get => chosen ?? QualityMode.Full;
        set => chosen = value;
    }

    /// <summary>The player's choice, also for the next start.</summary>
    public static void Keep(QualityMode mode)
    {
        Mode = mode;
        Preferences.SetInt(Key, (int)mode);
    }

    /// <summary>False if nobody has chosen yet, now or at an earlier start.</summary>
    internal static bool Recall()
    {
        if (chosen is null && Preferences.Has(Key)) chosen = (QualityMode)Math.Clamp(Preferences.GetInt(Key), 0, 2);
        return chosen is not null;
    }

    /// <summary>The player may do without shadows in any mode.</summary>
    public static bool Shadows { get; set; } = true;

    /// <summary>How many joints of its rig a point of a skin may follow.</summary>
    public static int SkinJoints => Mode == QualityMode.Cheap ? 2 : 4;
}
