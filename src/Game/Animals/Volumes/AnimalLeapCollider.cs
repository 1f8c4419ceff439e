namespace Trovano;

/// <summary>The collider with which a ridden animal finds obstacles to leap over.</summary>
public sealed class AnimalLeapCollider : Component
{
    public AnimalLeaper? parentAnimal;

    public override void OnTriggerEnter(Collider other)
    {
        if (parentAnimal is { state: AnimalState.ridden } leaper && other.Get<Obstacle>() is { } obstacle) leaper.LeapingCollision(obstacle);
    }
}
