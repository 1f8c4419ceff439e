namespace Trovano;

/// <summary>The feet of an animal. They notice water, ice, webs and fire.</summary>
public sealed class AnimalWaterCollider : Component
{
    public Animal? parentAnimal;

    public override void OnTriggerEnter(Collider other) => parentAnimal?.EnterSpecialObstacle(other, changeYPos: true);
    public override void OnTriggerStay(Collider other) => parentAnimal?.StayInSpecialObstacle(other);
}
