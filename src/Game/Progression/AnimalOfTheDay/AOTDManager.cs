namespace Trovano;

/// <summary>One animal a day that can be caught on that day only.</summary>
public sealed class AOTDManager : Singleton<AOTDManager>
{
    /// <summary>The trader's badge goes with it.</summary>
    public readonly CloudBool AOTDHasBeenViewed = new("AOTDHasBeenViewed", false, PersistenceType.Latest);

    public bool IsAvailableForCapture(AnimalVariantMetaBase? variant) => false;
    public int GetAOTDAnimalCount() => 1;
    public void Initialise() { }
    public void OnZooTransition() { }
    public void OnTimeElapsed() { }
    public void OnCapture(Animal animal) { }
    public void OnEndBreeding(AnimalVariantMetaBase variant) { }
}
