namespace Engine;

/// <summary>How good the picture is, from best to cheapest.</summary>
public enum QualityMode
{
    /// <summary>Smooth edges, soft shadows, glowing lights.</summary>
    Full,

    /// <summary>Plain shadows, simpler meshes and simpler light, for machines without a graphics card.</summary>
    Balanced,

    /// <summary>Soft discs on the ground instead of shadows.</summary>
    Cheap,
}

/// <summary>The quality in which the game is drawn. Unless it is set, the window measures what the machine can do.</summary>
public static class Quality
{
    const string Key = "quality", TrialsKey = "qualityTrials";

    /// <summary>How often a low quality has to be measured before it is final. The computer may have been busy with something else the first time.</summary>
    const int Trials = 3;

    static QualityMode? chosen;

    /// <summary>The current mode. Setting it lasts until the program ends.</summary>
    public static QualityMode Mode
    {
        get => chosen ?? QualityMode.Full;
        set => chosen = value;
    }

    /// <summary>Uses the quality that earlier starts have measured, unless one is set already. Returns true if nothing has to be measured.</summary>
    /// <param name="best">The best quality to try on this machine.</param>
    internal static bool Recall(QualityMode best)
    {
        if (chosen is not null) return true;
        chosen = Kept;
        return IsSettled(best);
    }

    internal static bool IsSettled(QualityMode best) => Kept <= best || Preferences.GetInt(TrialsKey) >= Trials;

    static QualityMode? Kept => Preferences.Has(Key) ? (QualityMode)Math.Clamp(Preferences.GetInt(Key), 0, 2) : null;

    /// <summary>Remembers a measured quality, unless an earlier start measured a better one.</summary>
    internal static void Keep(QualityMode measured)
    {
        Mode = Kept is { } earlier && earlier < measured ? earlier : measured;
        Preferences.SetInt(Key, (int)Mode);
        Preferences.SetInt(TrialsKey, Preferences.GetInt(TrialsKey) + 1);
    }

    /// <summary>Whether the player wants shadows.</summary>
    public static bool Shadows { get; set; } = true;

    /// <summary>Whether there can be shadows in the current mode.</summary>
    public static bool KnowsShadows => Mode != QualityMode.Cheap;

    /// <summary>Whether shadows are drawn now.</summary>
    public static bool DrawsShadows => Shadows && KnowsShadows;
}
