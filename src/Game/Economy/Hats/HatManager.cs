namespace Trovano;

public sealed class HatManager : Singleton<HatManager>
{
    public void LandOnAnimal(Animal animal) { }
}
