/*
 * Turns the text of a mission table into a MissionPool. BuildMissionPool reads the lines, and
 * CreateMissionFromStructure clones the template that a row's number selects, sets the row's
 * values and calls Fill for the conditions and description. Fill in turn uses the animal, obstacle
 * and number helpers here. A FormatException from any of these steps means that the row is
 * unusable, and Build turns it into null.
 */
using System.Globalization;

namespace Trovano;

/// <summary>Makes missions from the rows of a table. Wrong rows are left out here; the content check names their lines.</summary>
public sealed partial class MissionBuilder : Singleton<MissionBuilder>
{
    /// <summary>
    /// The index is the number that rows give in Structure, so the order of the patterns in the
    /// content matters.
    /// </summary>
    public MissionStructure[] structureList = ReadStructures();

    static MissionStructure[] ReadStructures() => [.. Content.Read<MissionPattern[]>("Missions/Structures").Select(static pattern => pattern.ToStructure())];

    public MissionPool? BuildMissionPool(string? textAsset)
    {
        // No text gives no pool, while an empty text gives an empty one.
        if (textAsset is null) return null;
        // The first line is skipped as the heading. Build's null for a row left out is passed on
        // to Add as well.
        var pool = new MissionPool();
        // The last columns may be missing in the file.
        foreach (string line in textAsset.Split('\n').Skip(1))
            if (Content.Row<MissionLine>(line + ",,,") is { } row) pool.Add(Build(row));
        return pool;
    }

    Mission? Build(MissionLine row)
    {
        // Only FormatException drops a single row, for instance when Whole meets "abc"; any other
        // exception ends the building of the whole pool.
        try { return CreateMissionFromStructure(row); }
        catch (FormatException) { return null; }
    }

    /// <summary>Null if there is no such pattern, or if the mission is about the stars of a pass that is not open.</summary>
    Mission? CreateMissionFromStructure(MissionLine row)
    {
        // A negative or too large number gives null here instead of an exception.
        if (structureList.ElementAtOrDefault(row.Structure) is not { Pattern: { } pattern } structure) return null;
        if (pattern.Task == MissionTask.eggsCollectBasic_event && SpecialEventManager.Instance.GetEvent<SpecialEventBattlePass>()?.IsEventUnlocked() != true)
            return null;
        // The template serves all rows of its pattern, so the values go into a clone.
        var mission = structure.missionTemplate.Clone();
        (mission.id, mission.missionStructure, mission.taskTarget, mission.difficulty, mission.areaReq) =
            (row.Id, row.Structure, row.Target, row.Difficulty, (Area)row.Area);
        mission.localizationStructureTerm = $"missionStructure{row.Structure}";
        // Must come after the assignments above, as Fill reads the target and area: targetLessOne
        // with a target of 5 gives 4.
        Fill(mission, pattern, row);
        return mission;
    }

    /// <summary>
    /// Ids and variants are added together, since AssignAnimalVariant reads both lists with one
    /// index. An animal named twice is entered once, and an unknown one changes neither list.
    /// </summary>
    public void AddAnimalVariant(MissionModifier modifier, string variantId)
    {
        if (FindVariant(variantId) is not { } variant) return;
        if (!modifier.animalVariantsIds.Contains(variantId)) modifier.animalVariantsIds.Add(variantId);
        if (!modifier.animalVariantsMeta.Contains(variant)) modifier.animalVariantsMeta.Add(variant);
    }

    /// <summary>
    /// Holds one animal only, so a later call replaces the earlier one; an unknown id leaves it as
    /// it was.
    /// </summary>
    public void AddAnimalVariant(MissionAvailability availability, string variantId)
    {
        if (FindVariant(variantId) is { } variant) (availability.animalVariantId, availability.animalVariantMeta) = (variantId, variant);
    }

    public void AssignAnimalVariant(MissionAvailability availability, MissionModifier modifier, int index)
    {
        // As uint, -1 becomes 4294967295, so one comparison catches negative indexes too. Index 0
        // of an empty list also ends here and leaves the availability unchanged.
        if ((uint)index >= (uint)modifier.animalVariantsIds.Count || index >= modifier.animalVariantsMeta.Count)
        {
            Log.Error("Variant idx out of range");
            return;
        }
        (availability.animalVariantId, availability.animalVariantMeta) = (modifier.animalVariantsIds[index], modifier.animalVariantsMeta[index]);
    }

    static AnimalVariantMeta? FindVariant(string variantId)
    {
        var variant = AnimalManager.Instance.GetAnimalVariant(variantId);
        if (variant is null) Log.Error($"Animal variant '{variantId}' not found");
        return variant;
    }

    /// <summary>Only takes the exact name of an obstacle, and no number.</summary>
    public static ObstacleType StringToObstacleType(string text) =>
        Enum.IsDefined(typeof(ObstacleType), text) ? Enum.Parse<ObstacleType>(text) : throw new FormatException($"no obstacle \"{text}\"");

    /// <summary>
    /// Both "" and "2.5" throw, which makes Build leave out the row.
    /// </summary>
    static int Whole(string field) =>
        int.TryParse(field, CultureInfo.InvariantCulture, out int number) ? number : throw new FormatException($"\"{field}\" is no whole number");

    /// <summary>
    /// The invariant culture writes 2.5 with a point on every device.
    /// </summary>
    static string Number(float value) => Mission.Literal + value.ToString(CultureInfo.InvariantCulture);
}
