namespace Trovano;

/// <summary>Lets its object grow out of the ground when it appears in the distance; what appears near by simply stands there.</summary>
public sealed class Rising : Component
{
    const float GrowSeconds = 0.4f, Near = 60;

    float age;

    public override void OnEnable()
    {
        age = Camera.Main is { } camera && Position.Z - camera.Position.Z > Near ? 0 : GrowSeconds;
        Grow();
    }

    public override void OnUpdate()
    {
        if (age >= GrowSeconds) return;
        age += Time.Step;
        Grow();
    }

    void Grow()
    {
        float left = 1 - MathF.Min(1, age / GrowSeconds);
        // Flat things would flicker with the ground at no height at all.
        Object.LocalScale = new(1, 1 - 0.96f * left * left, 1);
    }
}
