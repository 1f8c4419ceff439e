namespace Trovano;

/// <summary>The collider with which a griffin finds prey below it.</summary>
public sealed class AnimalDiveCollider : Component
{
    const float OnTheGround = 1;

    public AnimalGriffin? parentAnimal;

    public override void OnTriggerEnter(Collider other)
    {
        if (parentAnimal is { state: AnimalState.ridden } griffin && other.Get<Animal>() is { } prey
            && prey != griffin && prey.Position.Y < OnTheGround && griffin.Wants(prey))
            griffin.DivingCollision();
    }
}
