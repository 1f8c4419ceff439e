namespace Trovano;

/// <summary>An object of a scene whose skins replace those of the catalogue.</summary>
public sealed class AnimalVariantOverrides : Component
{
    public List<AnimalVariantMeta> overrideAnimals = [];

    public override void OnStart() => AnimalManager.Instance.ApplyOverride(overrideAnimals);
}
