/*
 * Leads from a variant to its template and from there to an animal. The Load methods fetch the
 * shared template by the path in the variant, after IsBundleMissing has made sure that its bundle
 * is there. The Instantiate methods then take a copy, from the pool or a fresh one, and give it
 * its variant. Failures are logged and come back as null, so callers must check.
 */
namespace Trovano;

// Makes all live animals of the game, for a run, a pen or a screen, each from the template of its variant.
public sealed partial class AnimalSpawner
{
    public Animal? LoadAnimalPrefab(AnimalVariantMetaBase? variant)
    {
        if (variant is null || TemplateAt<Animal>(variant.bundleAnimalPrefabPath, variant) is not { } template) return null;
        // Written on the shared template, not on a copy, so it holds the variant that was asked
        // for last.
        template.animalVariantMeta = variant;
        return template;
    }

    public BabyAnimal? LoadAnimalBabyPrefab(AnimalVariantMetaBase? variant)
    {
        if (variant is null || TemplateAt<BabyAnimal>(variant.bundleBabyAnimalPrefabPath, variant) is not { } template) return null;
        template.animalVariantMeta = variant;
        return template;
    }

    static T? TemplateAt<T>(string path, AnimalVariantMetaBase variant) where T : Component
    {
        if (IsBundleMissing(variant)) return null;
        var template = Resources.Template(path)?.Get<T>();
        if (template is null) Log.Error($"Unable to load prefab from {path}");
        return template;
    }

    /// <summary>
    /// Gives the bare object once it is loaded. Unlike LoadAnimalPrefab it does not write the
    /// variant on the template.
    /// </summary>
    public Operation<GameObject>? LoadAnimalPrefabAsync(AnimalVariantMetaBase? variant)
    {
        if (variant is not null) return IsBundleMissing(variant) ? null : Resources.LoadInBackground<GameObject>(variant.bundleAnimalPrefabPath);
        Log.Error("Animal variant meta is null");
        return null;
    }

    static bool IsBundleMissing(AnimalVariantMetaBase variant)
    {
        // Only a bundle that exists and is not loaded counts as missing. A variant without a
        // bundle passes, as its files need none.
        if (variant.assetBundleMeta is not { status: not AssetBundleStatus.Loaded } bundle) return false;
        Log.Error($"Bundle {bundle.bundlePath}, needs to be loaded before you can load the {variant.id} prefab");
        return true;
    }

    /// <summary>The animations of a run, or those of a pen.</summary>
    public AnimatorController? LoadAnimalAnimation(AnimalVariantMetaBase variant, AnimalAnimationType animationType) =>
        IsBundleMissing(variant) ? null : Resources.Load<AnimatorController>(variant.GetAnimationPath(animationType));

    public Animal? InstantiateAnimal(AnimalVariantMetaBase? variant, bool useObjectPool, AnimalAnimationType animationType)
    {
        if (variant is null || LoadAnimalPrefab(variant) is not { } template)
        {
            Log.Error(variant is null ? "null animal variant meta" : $"{variant.id} animalPrefab null");
            return null;
        }
        // An animal from the pool has to go back there when it is done, while a plain copy belongs
        // to the caller.
        var made = useObjectPool ? Pools.Take(template.Object, Vector3.Zero) : template.Object.Copy();
        var animal = made.Get<Animal>()!;
        // Set on the animal itself too, as a pooled one may have been made or used earlier.
        animal.animalVariantMeta = variant;
        if (animal.anim is { } moves)
        {
            // Prepare has already given pooled animals the controller of a run, so it is replaced
            // only where another one is needed, as for a pen. If none can be loaded, the animal
            // keeps what it has.
            if (LoadAnimalAnimation(variant, animationType) is { } controller && moves.Controller != controller) moves.Controller = controller;
            moves.Enabled = true;
        }
        animal.Enabled = true;
        return animal;
    }

    /// <summary>
    /// Babies are copied afresh each time, without a pool, and keep the animations of their
    /// template.
    /// </summary>
    public BabyAnimal? InstantiateBabyAnimal(AnimalVariantMetaBase? variant)
    {
        if (variant is null || LoadAnimalBabyPrefab(variant) is not { } template)
        {
            Log.Error(variant is null ? "null animal variant meta" : $"{variant.id} animalPrefab null");
            return null;
        }
        var baby = template.Object.Copy().Get<BabyAnimal>()!;
        baby.animalVariantMeta = variant;
        return baby;
    }
}
