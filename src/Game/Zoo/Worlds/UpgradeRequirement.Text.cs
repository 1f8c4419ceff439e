/*
 * Builds the sentence for a requirement in three steps. GenerateLocalisedDescription first asks
 * whether the progression chain is active, which has its own counts and checks, and otherwise
 * takes the regular airship and picks a method by type. That method works out the target and what
 * is left, and hands both to Tell, which forms the text key and fills in the names. An empty
 * string comes back where a needed airship, world or animal is missing.
 */
using static Trovano.UpgradeRequirementType;

namespace Trovano;

// The text of a requirement, with what is left to do.
public sealed partial class UpgradeRequirement
{
    /// <summary>Empty while there is no airship.</summary>
    public string GenerateLocalisedDescription()
    {
        // Asked before the airship is looked up, so the chain's texts do not depend on one.
        if (npsManager.Instance.IsActive) return DescribeForChain();
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is not { } airship) return "";
        bool complete = airship.CheckUpgradeRequirement(this);
        return type switch
        {
            TotalAnimalCount => DescribeAnimals(airship, complete),
            TotalUpgradeCount => Tell(complete, availableFloat, (int)availableFloat - ZooManager.Instance.GetTotalUpgradeCount(zone)),
            AnimalHabitatLevel => DescribePen(complete),
            MissionsCompleted => DescribeMissions(airship, complete),
            PVPPlayCount => Tell(complete, (int)availableFloat, (int)availableFloat - PVPManager.Instance.PlayCount()),
            _ => "Unable to generate requirement localisation",
        };
    }

    /// <summary>Whether the number of missions comes down to 0. Such a requirement is not shown: its tick would praise what the player never did.</summary>
    public bool AsksForNothing(ZooAirshipUpgradeControllerBase airship) =>
        type == MissionsCompleted && !npsManager.Instance.IsActive && MissionManager.Instance.GetActiveMissionController() is { } missions
        && MissionsNeeded(airship.CurrentWorld?.progressCostMultiplier ?? 1, missions) <= 0;

    /// <summary>
    /// The count left is the scaled target less the animals already there, but at most the unscaled
    /// amount. For 12 animals at scale 1.5 the target is 18: with 2 animals 16 would be left and 12
    /// is told, with 10 it is 8.
    /// </summary>
    string DescribeAnimals(ZooAirshipUpgradeControllerBase airship, bool complete)
    {
        if (CostMultiplier(airship) is not { } scale) return "";
        float scaled = MathF.Floor(scale * availableFloat);
        int left = (int)MathF.Min(availableFloat, MathF.Floor(scale * availableFloat - ZooManager.Instance.AnimalCountTotal_AlreadyGet()));
        return Tell(complete, complete ? MathF.Min(availableFloat, scaled) : availableFloat, left);
    }

    string DescribePen(bool complete)
    {
        // Without an id there is no species whose pen level could be compared.
        if (animalVariantId == "")
        {
            Log.Error("Requirement is missing animal varient id");
            return "";
        }
        if (AnimalManager.Instance.GetAnimalVariant(animalVariantId) is { } variant)
            return Tell(complete, availableFloat, (int)availableFloat - ZooManager.Instance.GetGenusUpgradeLevel(variant.genusName));
        Log.Error("Requirement is missing animal varient meta");
        return "";
    }

    /// <summary>
    /// What is left stays 0 unless the active missions are those of the regular airship. If 10
    /// missions are needed and 4 were done since the world opened, 6 are left.
    /// </summary>
    string DescribeMissions(ZooAirshipUpgradeControllerBase airship, bool complete)
    {
        if (CostMultiplier(airship) is not { } scale) return "";
        int left = 0;
        if (MissionManager.Instance.GetActiveMissionController() is { airshipOwnerType: ZooAirshipType.REGULAR } missions)
            left = Math.Max(0, MissionsNeeded(airship.CurrentWorld?.progressCostMultiplier ?? 1, missions) - missions.MissionsSinceWorldUnlock);
        return Tell(complete, complete ? MathF.Floor(LessByCashCow * scale) : availableFloat, left);
    }

    /// <summary>
    /// Only pens and missions have a text here; other types give an empty string. The missions left
    /// are counted from the chain's own cloud target, not from availableFloat.
    /// </summary>
    string DescribeForChain()
    {
        var chain = npsManager.Instance;
        return type switch
        {
            TotalUpgradeCount => DescribePensForChain(chain),
            MissionsCompleted => Tell(chain.CheckRequirementsMissions(), availableFloat,
                Math.Max(0, chain.CloudUnlockRequirementMissionTarget.Value - LevelSpawner.Instance.TotalMissionCount)),
            _ => "",
        };
    }

    /// <summary>Under the older rules of the progression chain, only the pens of the newest world count.</summary>
    string DescribePensForChain(npsManager chain)
    {
        // This changes the requirement itself, and must come before Tell, which reads zone to name
        // the place.
        if (ABTesting.NPSLegacyProgression) zone = chain.LastNodeArea;
        int levels = ABTesting.NPSLegacyProgression ? ZooManager.Instance.GetTotalUpgradeCount(zone) : ZooManager.Instance.GetTotalUpgradeCount();
        return Tell(chain.CheckRequirementsEnclosureUpgrades(), availableFloat, (int)availableFloat - levels);
    }

    /// <summary>
    /// Null while the airship has no current world; the callers then return an empty text.
    /// </summary>
    static float? CostMultiplier(ZooAirshipUpgradeControllerBase airship) =>
        airship.CurrentWorld is { } world ? EconomyManager.Instance.GetProgressCostMultiplier(world.area) : null;

    /// <summary>The cash cow can be bought in steps. Each saves a third of the missions.</summary>
    float LessByCashCow => availableFloat - MathF.Floor(availableFloat * (EconomyManager.Instance.cashCowPurchasedMultiplier.Value - 1) / 3);

    /// <summary>
    /// Rounds down at the end, after the cash cow's saving. For 10 missions and a cash cow
    /// multiplier of 2, 3 are saved; the remaining 7 at a cost multiplier of 1.5 and a test
    /// multiplier of 1 make 10.5, so 10.
    /// </summary>
    public int MissionsNeeded(float costMultiplier, MissionControllerBase missions) =>
        (int)MathF.Floor(LessByCashCow * costMultiplier * missions.GetABTestMissionRequirementMultiplier());

    /// <summary>
    /// The key is made of the type's name and the form, such as
    /// "shipUpgradeReqTotalUpgradeCountSingular" when 1 is left. The texts rely on the order of the
    /// arguments: left, species, place, target.
    /// </summary>
    string Tell(bool complete, float target, int left)
    {
        // Callers may pass a negative number: 5 levels wanted and 7 built gives -2.
        if (complete) left = 0;
        string form = complete ? "Complete" : left == 1 ? "Singular" : "";
        string species = animalVariantId != "" && AnimalManager.Instance.GetAnimalVariant(animalVariantId) is { } variant ? NameOf(variant.genusName) : "";
        string place = zone == Area.None ? Texts.Get("Zoo") : ZooAirshipUpgradeManager.Instance.GetAreaDesc(zone);
        // In most languages the text begins with the species, whose name is written small.
        return OstrixGameUtils.GetFirstUpperStr(Texts.Format($"shipUpgradeReq{type}{form}", left, species, place, target));
    }

    /// <summary>
    /// Falls back to the whole name if the species has no meta or BeforeHyphen gives null.
    /// </summary>
    static string NameOf(GenusName genus)
    {
        string name = Texts.Get(genus + "Singular");
        return AnimalManager.Instance.GetAnimalMeta(genus)?.BeforeHyphen(name) ?? name;
    }
}
