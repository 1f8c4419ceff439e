namespace Trovano;

/// <summary>Sells an animal a day; there is nothing to sell without a shop, so the trader stays away.</summary>
public sealed class TraderManager : Singleton<TraderManager>
{
    public GameObject? animalDisplayPlatformPrefab => null;
    public void Initialise() { }
    public void OnZooTransition() { }
    public void OnTimeElapsed() { }
}
