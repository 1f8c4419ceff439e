namespace Trovano;

/// <summary>A condition that the player's zoo and his rides must meet before a mission is offered.</summary>
public sealed class MissionAvailability
{
    public MissionAvailabilityType type;
    public string animalVariantId = "";
    public float availableFloat;
    public AnimalVariantMetaBase? animalVariantMeta;

    public MissionAvailability Clone() => (MissionAvailability)MemberwiseClone();
}
