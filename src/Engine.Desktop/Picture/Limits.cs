namespace Engine.Desktop;

/// <summary>What each quality leaves out. Sizes are the radius of a thing divided by its distance.</summary>
/// <param name="ShadowReach">The distance of shadows, as a part of what the game asks for. A smaller map covers less, so that it stays sharp.</param>
readonly record struct Limits(float FarMeshFrom, float SmallestSeen, float SmallestShadow,
    float ShadowReach, float FineParticlesFrom, bool FarLimbsBend, float ThinBelow, float ThinBeyond)
{
    public static Limits Of(QualityMode mode) => mode == QualityMode.Full
        ? new(FarMeshFrom: 45, SmallestSeen: 0.0012f, SmallestShadow: 0.01f, ShadowReach: 1,
            FineParticlesFrom: 0.006f, FarLimbsBend: true, ThinBelow: 0, ThinBeyond: float.MaxValue)
        : new(FarMeshFrom: 20, SmallestSeen: 0.003f, SmallestShadow: 0.02f, ShadowReach: 0.27f,
            FineParticlesFrom: 0.035f, FarLimbsBend: false, ThinBelow: 0.045f, ThinBeyond: 80);
}
