namespace Trovano;

public sealed class OxygenManager : Singleton<OxygenManager>
{
    /// <summary>Metres from one breath to the next.</summary>
    public float oxygenDistanceInterval = 150;

    public void UpdateOxygen() { }
    public void ResetOxygen() { }
    public void CheckForBonusOxygen(Animal animal, bool startingAnimal) { }
    public void OnGameTransition() { }
    public void OnZooTransition() { }
}
