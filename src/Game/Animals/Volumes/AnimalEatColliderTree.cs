namespace Trovano;

/// <summary>The mouth of a tree eater: rocks and trees leave it cold.</summary>
public sealed class AnimalEatColliderTree : Component
{
    public AnimalTreeEater? parentAnimal;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.Get<Obstacle>() is { type: ObstacleType.Shrub } bush) parentAnimal?.EatShrub(bush);
    }
}
