namespace Trovano;

public sealed class HatManager : Singleton<HatManager>
{
    /// <summary>As the books call it; none without a hat.</summary>
    public string? WornHatName => null;

    public void LandOnAnimal(Animal animal) { }
}
