namespace Trovano;

/// <summary>The collider of a predator's mouth.</summary>
public sealed class AnimalEatCollider : Component
{
    public Animal? parentAnimal;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.Get<Animal>() is { edible: true }) parentAnimal?.RidingCollision(other);
    }
}
