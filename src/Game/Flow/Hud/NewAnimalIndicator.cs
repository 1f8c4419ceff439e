namespace Trovano;

/// <summary>The mark above an animal that the zoo does not have yet.</summary>
public sealed class NewAnimalIndicator : Component
{
    public Animal? targetAnimal;

    public void SetTargetAnimal(Animal animal, bool isMatch) => targetAnimal = animal;
    public void Show() { }
    public void Hide() { }
    public void Reset() => targetAnimal = null;
}
