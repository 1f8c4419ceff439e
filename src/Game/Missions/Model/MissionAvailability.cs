namespace Trovano;

/// <summary>A condition on the player's zoo and on his runs for a mission to be offered.</summary>
public sealed class MissionAvailability
{
    public MissionAvailabilityType type;
    public string animalVariantId = "";
    public float availableFloat;
    public AnimalVariantMetaBase? animalVariantMeta;

    public MissionAvailability Clone() => (MissionAvailability)MemberwiseClone();
}
