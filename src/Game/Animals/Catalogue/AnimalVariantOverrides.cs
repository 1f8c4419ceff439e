namespace Trovano;

/// <summary>A component for a scene. Its skins replace those of the catalogue.</summary>
public sealed class AnimalVariantOverrides : Component
{
    public List<AnimalVariantMeta> overrideAnimals = [];

    public override void OnStart() => AnimalManager.Instance.ApplyOverride(overrideAnimals);
}
