namespace Trovano;

/// <summary>What an animal sees in its way, and how many metres that is from its body. 100 if the way is free.</summary>
public readonly record struct Threat(GameObject? transform, Vector3 pointOfRayImpact, float dist)
{
    public static Threat None => new(null, default, 100);
}
