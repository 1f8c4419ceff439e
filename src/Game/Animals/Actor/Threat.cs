namespace Trovano;

/// <summary>What an animal sees in its way, and how far from its skin it is; 100 when the way is free.</summary>
public readonly record struct Threat(GameObject? transform, Vector3 pointOfRayImpact, float dist);
