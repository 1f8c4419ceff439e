namespace Trovano;

/// <summary>Brings the herd into the run.</summary>
[Order(-20)]
public sealed class AnimalSpawner : Singleton<AnimalSpawner>
{
    public void CreateStartingPool(AnimalVariantMetaBase variant) { }
    public void InitialSpawnWave() { }
    public void ResetNewIndicators() { }
    public void EndGame() { }
    public Animal? InstantiateAnimal(AnimalVariantMetaBase variant, bool pooled, AnimalAnimationType animationType) => null;
}
