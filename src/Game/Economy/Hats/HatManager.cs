namespace Trovano;

public sealed class HatManager : Singleton<HatManager>
{
    /// <summary>As the books call it; none without a hat.</summary>
    public string? WornHatName => null;

    public bool IsHatUnlocked(int index) => true;

    /// <summary>Whether there is still one to win.</summary>
    public bool HasRandomHat() => false;

    /// <summary>The species whose riders have earned a hat that was not given yet.</summary>
    public List<AnimalMeta> CheckAllAnimalsForLevelUp() => [];

    public void LandOnAnimal(Animal animal) { }
}
