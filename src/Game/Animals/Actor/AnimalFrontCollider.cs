namespace Trovano;

/// <summary>The space just ahead of a ridden animal.</summary>
public sealed class AnimalFrontCollider : Component
{
    public Animal? parentAnimal;
    public Layers layerWater = Layers.Water, layerObstacle = Layers.Obstacle, layerSideObstacle = Layers.SideObstacle;

    public override void OnTriggerEnter(Collider other)
    {
        // While it stands still to throw its rider, it touches nobody.
        if (parentAnimal is { isPvpAnimal: false, frontCollider.Enabled: true } animal && other.Get<Animal>() is not { isPvpAnimal: true }) animal.RidingCollision(other);
    }

    /// <summary>A wall that it leans on is asked again and again: the way it runs may have become too steep.</summary>
    public override void OnTriggerStay(Collider other)
    {
        if (parentAnimal is { isPvpAnimal: false } animal && (other.Object.Layer == layerSideObstacle || other.Object.Layer == layerObstacle))
            animal.RidingCollision(other);
    }
}
