namespace Trovano;

/// <summary>A huge animal to catch, and the stretch of track that is made for it.</summary>
public sealed class BossMission
{
    public Mission? mission;

    /// <summary>Its place among the boss levels of its world.</summary>
    public int levelID = -1;

    public string startingAnimalId = "";

    public int id => mission?.id ?? -1;

    /// <summary>Who shall be caught: the animal that lives in the zoo afterwards.</summary>
    public AnimalVariantMeta? Prize => mission?.modifiers.FirstOrDefault()?.FirstVariant as AnimalVariantMeta;

    internal static BossMission Of(Boss boss)
    {
        var prize = AnimalManager.Instance.GetAnimalVariant(boss.Prize)!;
        return new()
        {
            levelID = Array.IndexOf(BossBook.In(boss.World), boss),
            startingAnimalId = boss.Mount,
            mission = MissionFor(BossMissionManager.FirstId + boss.Number, boss, prize),
        };
    }

    internal static Mission MissionFor(int id, Boss boss, AnimalVariantMeta prize)
    {
        const int hardest = 2;
        return new()
        {
            id = id,
            missionStructure = id,
            task = MissionTask.animalTamed,
            taskTarget = 1,
            difficulty = hardest,
            resetCondition = MissionResetCondition.never,
            areaReq = boss.World,
            localizationStructureTerm = "bossMission",
            localizationInsertTerms = [prize.LocalizationTermName],
            modifiers = [new() { type = MissionModifierType.onSpecificBreed, animalVariantsIds = [prize.id], animalVariantsMeta = [prize] }],
        };
    }
}
