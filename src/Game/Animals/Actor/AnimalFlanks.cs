namespace Trovano;

/// <summary>The sides of a ridden animal. A touch there doesn't end the ride: the other animal makes way.</summary>
public sealed class AnimalFlanks : Component
{
    public Animal? parentAnimal;

    public override void OnTriggerEnter(Collider other)
    {
        if (parentAnimal is { isPvpAnimal: false, frontCollider.Enabled: true } animal && other.Get<Animal>() is { isPvpAnimal: false } brushed)
            animal.Brush(brushed);
    }
}
