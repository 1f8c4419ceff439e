namespace Trovano;

/// <summary>The mouth of an animal that eats bushes. It ignores rocks and trees.</summary>
public sealed class AnimalEatColliderTree : Component
{
    public AnimalTreeEater? parentAnimal;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.Get<Obstacle>() is { type: ObstacleType.Shrub } bush) parentAnimal?.EatShrub(bush);
    }
}
