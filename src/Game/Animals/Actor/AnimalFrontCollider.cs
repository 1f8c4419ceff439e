namespace Trovano;

/// <summary>The collider just ahead of a ridden animal.</summary>
public sealed class AnimalFrontCollider : Component
{
    public Animal? parentAnimal;
    public Layers layerWater = Layers.Water, layerObstacle = Layers.Obstacle, layerSideObstacle = Layers.SideObstacle;

    public override void OnTriggerEnter(Collider other)
    {
        // While the animal prepares to throw its rider the collider is off.
        if (parentAnimal is { isPvpAnimal: false, frontCollider.Enabled: true } animal && other.Get<Animal>() is not { isPvpAnimal: true })
            animal.RidingCollision(other);
    }

    /// <summary>Checks a wall again for as long as it is touched, because the animal may have turned towards it.</summary>
    public override void OnTriggerStay(Collider other)
    {
        if (parentAnimal is { isPvpAnimal: false } animal && (other.Object.Layer == layerSideObstacle || other.Object.Layer == layerObstacle))
            animal.RidingCollision(other);
    }
}
