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

public static class Quality
{
    public static QualityMode Mode { get; set; } = QualityMode.Full;
}
