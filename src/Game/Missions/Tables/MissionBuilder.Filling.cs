namespace Trovano;

// What each pattern takes from the last columns of its row, and which terms its description needs. Its number is its place in
// Missions/Structures.json, which says in words what it asks for.
public sealed partial class MissionBuilder
{
    /// <summary>The hunt for a rare animal is offered to who came nearly as far as it lives.</summary>
    const int ShortOfItsHome = 300;

    /// <summary>None for tasks of the season's pass while there is no pass.</summary>
    string[]? Fill(Mission mission, MissionLine row)
    {
        string target = Number(mission.taskTarget), area = "area" + mission.areaReq;
        return mission.missionStructure switch
        {
            <= 4 or >= 23 and <= 25 => AboutAnAnimal(mission, row, target),
            15 => HuntForARareOne(mission, row, area),
            26 or 27 => AboutItsPrey(mission, row, target),
            5 or 6 or 10 or 11 or >= 34 and <= 37 => [AboutObstacles(mission, row), target, area],
            12 or 13 => [Limit(mission, row), target, area],
            16 or 17 => [Number(MathF.Ceiling(mission.taskTarget)), Limit(mission, row), area],
            14 => OffAnAnimal(mission, row),
            18 or 19 => [InVariety(mission), area],
            21 or 22 => [OverHurdles(mission, row), area],
            >= 30 and <= 33 => [target],
            38 or 39 => SpecialEventManager.Instance.GetEvent<SpecialEventBattlePass>()?.IsEventUnlocked() == true ? [target] : null,
            20 => mission.localizationInsertTerms,
            _ => [target, area],
        };
    }

    /// <summary>Its conditions are about the same animal.</summary>
    string[] AboutAnAnimal(Mission mission, MissionLine row, string target)
    {
        var species = Ask(mission, row.First).baseAnimalMeta!;
        if (mission.missionStructure is 1 or 3 or >= 23) mission.availabilities[1].availableFloat = Whole(row.Second);
        return mission.missionStructure switch
        {
            0 => [species.LocalizationTermSingular, target],
            2 => [species.LocalizationTermSingular],
            >= 23 => [target, species.LocalizationTermSingular],
            _ => [species.LocalizationTermPlural, target],
        };
    }

    string[] HuntForARareOne(Mission mission, MissionLine row, string area)
    {
        var rare = (AnimalVariantMeta)Ask(mission, row.First);
        mission.availabilities[2].availableFloat = rare.minDistToSpawn - ShortOfItsHome;
        return [rare.LocalizationTermName, Number(MathF.Ceiling(rare.minDistToSpawn)), area];
    }

    /// <summary>Another animal bowls it over or eats it.</summary>
    string[] AboutItsPrey(Mission mission, MissionLine row, string target)
    {
        var (prey, rules) = (mission.modifiers[0], mission.availabilities);
        AddAnimalVariant(prey, row.First);
        AssignAnimalVariant(rules[0], prey, 0);
        AddAnimalVariant(rules[1], row.Second);
        if (rules.Length > 2)
        {
            AssignAnimalVariant(rules[2], prey, 0);
            rules[2].availableFloat = Whole(row.Third);
        }
        return [target, Known(prey.FirstVariant).baseAnimalMeta!.LocalizationTermPlural];
    }

    /// <summary>Some of them only a strong animal smashes.</summary>
    string AboutObstacles(Mission mission, MissionLine row)
    {
        mission.modifiers[0].obstacleType = StringToObstacleType(row.First);
        foreach (var rule in mission.availabilities) AddAnimalVariant(rule, row.Second);
        if (mission.availabilities is [_, var strength]) strength.availableFloat = Whole(row.Third);
        return $"obstacle{row.First}Plural{(mission.missionStructure >= 34 ? "GreatWall" : "")}";
    }

    /// <summary>So many metres of a jump, or seconds of a ride, once an animal is there that manages them.</summary>
    string Limit(Mission mission, MissionLine row)
    {
        mission.modifiers[0].availableFloat = Whole(row.First);
        AddAnimalVariant(mission.availabilities[^1], row.Second);
        if (mission.availabilities.Length > 1) mission.availabilities[0].availableFloat = mission.taskTarget;
        return Number(mission.modifiers[0].availableFloat);
    }

    string[] OffAnAnimal(Mission mission, MissionLine row)
    {
        var (length, from, rules) = (mission.modifiers[0], mission.modifiers[1], mission.availabilities);
        length.availableFloat = Whole(row.First);
        AddAnimalVariant(from, row.Second);
        foreach (var rule in rules) AssignAnimalVariant(rule, from, 0);
        rules[1].availableFloat = Whole(row.Third);
        return [Number(length.availableFloat), Known(from.FirstVariant).baseAnimalMeta!.LocalizationTermSingular];
    }

    static string InVariety(Mission mission)
    {
        mission.availabilities[0].availableFloat = mission.taskTarget - 1;
        return Number(mission.taskTarget);
    }

    string OverHurdles(Mission mission, MissionLine row)
    {
        AddAnimalVariant(mission.availabilities[0], row.First);
        return Number(mission.taskTarget);
    }

    /// <summary>The mission is about this animal, and its first conditions are too.</summary>
    AnimalVariantMetaBase Ask(Mission mission, string variantId)
    {
        AddAnimalVariant(mission.modifiers[0], variantId);
        foreach (var rule in mission.availabilities.Take(2)) AssignAnimalVariant(rule, mission.modifiers[0], 0);
        return Known(mission.modifiers[0].FirstVariant);
    }

    /// <summary>A description cannot be told without its animal, so such a row falls out.</summary>
    static AnimalVariantMetaBase Known(AnimalVariantMetaBase? variant) => variant ?? throw new FormatException("the animal is missing");
}
