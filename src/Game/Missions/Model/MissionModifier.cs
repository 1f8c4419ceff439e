namespace Trovano;

/// <summary>A condition for what a mission counts.</summary>
public sealed class MissionModifier
{
    public MissionModifierType type;
    public List<string> animalVariantsIds = [];
    public ObstacleType obstacleType;

    /// <summary>A time or a distance; for withoutJumping, the place where the last jump began.</summary>
    public float availableFloat;

    /// <summary>The animals with the ids above, in the same order.</summary>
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
