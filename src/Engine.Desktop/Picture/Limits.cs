namespace Engine.Desktop;

/// <summary>What a quality leaves out. Sizes are those of a radius seen from a distance of 1.</summary>
readonly record struct Limits(float FarMeshFrom, float SmallestSeen, float SmallestShadow)
{
    public static Limits Of(QualityMode mode) => mode switch
    {
        QualityMode.Full => new(45, 0.0012f, 0.01f),
        _ => new(30, 0.002f, 0.02f),
    };
}
