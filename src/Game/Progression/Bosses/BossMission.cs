namespace Trovano;

/// <summary>A mission to catch a huge animal on its own stretch of track.</summary>
public sealed class BossMission
{
    public Mission? mission;

    /// <summary>Its index among the boss levels of its world.</summary>
    public int levelID = -1;

    public string startingAnimalId = "";

    public int id => mission?.id ?? -1;

    /// <summary>The variant that the player gets for his zoo.</summary>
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
