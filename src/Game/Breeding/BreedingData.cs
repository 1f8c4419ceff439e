namespace Trovano;

public sealed class BreedingData
{
    public List<object> successfulBreedList { get; } = [];
    public List<object> activeBreedList { get; } = [];

    public bool IsActiveBreedVariant(AnimalVariantMetaBase variant) => false;
}
