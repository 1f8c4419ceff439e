namespace Trovano;

/// <summary>One skin of a species: what the player collects.</summary>
public class AnimalVariantMetaBase
{
    public string id = "";
    public AnimalMeta? baseAnimalMeta;

    public GenusName genusName => baseAnimalMeta?.genusName ?? GenusName.none;
    public Area area => baseAnimalMeta?.area ?? Area.None;
    public string LocalizationTermName => $"Animal/{id}Name";
}
