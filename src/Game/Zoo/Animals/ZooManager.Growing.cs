namespace Trovano;

public sealed partial class ZooManager
{
    /// <summary>How an animal grows as it comes out of its house, and shrinks as it leaves. A little too large for a moment looks alive.</summary>
    public Curve animalSpawnScaleCurve = new((0, 0), (0.7f, 1.12f), (1, 1)), animalDespawnScaleCurve = new((0, 0), (0.8f, 1.1f), (1, 1));
}
