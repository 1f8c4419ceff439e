namespace Trovano;

/// <summary>What an animal sees in its way, and how far that is from its skin; 100 when the way is free.</summary>
public readonly record struct Threat(GameObject? transform, Vector3 pointOfRayImpact, float dist)
{
    public static Threat None => new(null, default, 100);
}
