namespace Trovano;

/// <summary>A condition on the events that a mission counts.</summary>
public sealed class MissionModifier
{
    public MissionModifierType type;
    public List<string> animalVariantsIds = [];
    public ObstacleType obstacleType;

    /// <summary>A time or a distance; without jumping, where the last jump began.</summary>
    public float availableFloat;

    /// <summary>The animals of those ids, in their order.</summary>
    public List<AnimalVariantMetaBase> animalVariantsMeta = [];

    public AnimalVariantMetaBase? FirstVariant => animalVariantsMeta.Count > 0 ? animalVariantsMeta[0] : null;

    public MissionModifier Clone()
    {
        var copy = (MissionModifier)MemberwiseClone();
        copy.animalVariantsIds = [.. animalVariantsIds];
        copy.animalVariantsMeta = [.. animalVariantsMeta];
        return copy;
    }
}
