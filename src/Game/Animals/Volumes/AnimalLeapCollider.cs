namespace Trovano;

/// <summary>How far ahead a ridden leaper looks for what it has to leap over.</summary>
public sealed class AnimalLeapCollider : Component
{
    public AnimalLeaper? parentAnimal;

    public override void OnTriggerEnter(Collider other)
    {
        if (parentAnimal is { state: AnimalState.ridden } leaper && other.Get<Obstacle>() is { } obstacle) leaper.LeapingCollision(obstacle);
    }
}
