namespace Trovano;

public partial class AnimalVariantMetaBase
{
    string animalPath = "", animationPath = "", babyPath = "";

    /// <summary>Pets look different at every age, so theirs is asked for anew each time.</summary>
    public virtual string bundleAnimalPrefabPath
    {
        get
        {
            if (genusName == GenusName.evolution) return $"{AnimalPath()}_lvl{PetLevel()}";
            return animalPath != "" ? animalPath : animalPath = AnimalPath();
        }
    }

    string AnimalPath()
    {
        if (id.Contains("china", StringComparison.Ordinal)) return $"Worlds/{area}/Animals/China/{id}";
        return baseWorldMeta is { } world ? $"Worlds/{world.area}/Animals/{id}" : $"StandaloneAnimals/{genusName}/{id}";
    }

    int PetLevel()
    {
        int level = EvolutionManager.Instance.data.GetAnimalEvolutionData(id)?.Level ?? 0;
        return level < 1 ? World.Dice.Range(1, 4) : level;
    }

    /// <summary>Without the ending that tells the moves of a run from those of the zoo.</summary>
    public string bundleAnimalAnimationPath => animationPath != "" ? animationPath : animationPath = AnimationPath();

    readonly string[] movesPaths = new string[Enum.GetValues<AnimalAnimationType>().Length];

    /// <summary>With that ending; every new animal of a run asks for it.</summary>
    public string GetAnimationPath(AnimalAnimationType type) => movesPaths[(int)type] ??= $"{bundleAnimalAnimationPath}_{type}";

    string AnimationPath()
    {
        var mover = genusOverride == GenusName.none ? genusName : genusOverride;
        string set = mover.IsAnyOf(GenusName.standalone, GenusName.epic, GenusName.custom, GenusName.none) ? id : mover.Name;
        return baseWorldMeta is { } world ? $"Worlds/{world.area}/Animals/Anims/{set}" : $"StandaloneAnimals/{genusName}/Anims/{set}";
    }

    public string bundleBabyAnimalPrefabPath => babyPath != "" ? babyPath : babyPath =
        baseWorldMeta is { } world ? $"Worlds/{world.area}/BabyAnimals/{id}" : $"StandaloneAnimals/Babies/{id}";
}
