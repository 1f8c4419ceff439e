namespace Trovano;

// What each pattern takes from the last columns of its row, and tells in its description. Its number is its place in
// Missions/Structures.json, which says in words what it asks for.
public sealed partial class MissionBuilder
{
    const int First = 5, Second = 6, Third = 7;

    /// <summary>The hunt for a rare animal is offered to who came nearly as far as it lives.</summary>
    const int ShortOfItsHome = 300;

    bool Fill(Mission mission, string[] row)
    {
        var (modifiers, rules, target, area) = (mission.modifiers, mission.availabilities, Number(mission.taskTarget), "area" + mission.areaReq);
        switch (mission.missionStructure)
        {
            case 0:
                Ask(mission, row[First], 0);
                return Tell(mission, Singular(rules[0]), target);
            case 1 or 3:
                Ask(mission, row[First], 0, 1);
                rules[1].availableFloat = Whole(row[Second]);
                return Tell(mission, Plural(rules[0]), target);
            case 2:
                Ask(mission, row[First], 0, 1);
                return Tell(mission, Singular(rules[0]));
            case 4:
                Ask(mission, row[First], 0);
                return Tell(mission, Plural(rules[0]), target);
            case 5 or 6 or 34 or 35:
                modifiers[0].obstacleType = StringToObstacleType(row[First]);
                Offer(rules, row[Second], 0, 1);
                rules[1].availableFloat = Whole(row[Third]);
                return Tell(mission, Obstacles(mission, row[First]), target, area);
            case 10 or 11 or 36 or 37:
                modifiers[0].obstacleType = StringToObstacleType(row[First]);
                return Tell(mission, Obstacles(mission, row[First]), target, area);
            case 12 or 13:
                modifiers[0].availableFloat = Whole(row[First]);
                Offer(rules, row[Second], 0);
                return Tell(mission, Number(modifiers[0].availableFloat), target, area);
            case 14:
                modifiers[0].availableFloat = Whole(row[First]);
                AddAnimalVariant(modifiers[1], row[Second]);
                AssignAnimalVariant(rules[0], modifiers[1], 0);
                Offer(rules, row[Second], 1);
                rules[1].availableFloat = Whole(row[Third]);
                return Tell(mission, Number(modifiers[0].availableFloat), Singular(rules[0]));
            case 15:
                Ask(mission, row[First], 0, 1);
                var rare = (AnimalVariantMeta)Known(modifiers[0].FirstVariant);
                rules[2].availableFloat = rare.minDistToSpawn - ShortOfItsHome;
                return Tell(mission, rare.LocalizationTermName, Number(MathF.Ceiling(rules[2].availableFloat + ShortOfItsHome)), area);
            case 16:
                modifiers[0].availableFloat = Whole(row[First]);
                rules[0].availableFloat = mission.taskTarget;
                Offer(rules, row[Second], 1);
                return Tell(mission, Number(MathF.Ceiling(mission.taskTarget)), Number(MathF.Ceiling(modifiers[0].availableFloat)), area);
            case 17:
                modifiers[0].availableFloat = Whole(row[First]);
                Offer(rules, row[Second], 0);
                return Tell(mission, Number(MathF.Ceiling(mission.taskTarget)), Number(MathF.Ceiling(modifiers[0].availableFloat)), area);
            case 18 or 19:
                rules[0].availableFloat = mission.taskTarget - 1;
                return Tell(mission, target, area);
            case 20:
                return true;
            case 21 or 22:
                Offer(rules, row[First], 0);
                return Tell(mission, target, area);
            case 23 or 24 or 25:
                Ask(mission, row[First], 0, 1);
                rules[1].availableFloat = Whole(row[Second]);
                return Tell(mission, target, Species(modifiers[0].FirstVariant).LocalizationTermSingular);
            case 26 or 27:
                AddAnimalVariant(modifiers[0], row[First]);
                Offer(rules, row[Second], 1);
                AssignAnimalVariant(rules[0], modifiers[0], 0);
                if (mission.missionStructure == 27)
                {
                    AssignAnimalVariant(rules[2], modifiers[0], 0);
                    rules[2].availableFloat = Whole(row[Third]);
                }
                return Tell(mission, target, Species(modifiers[0].FirstVariant).LocalizationTermPlural);
            case 30 or 31 or 32 or 33:
                return Tell(mission, target);
            case 38 or 39:
                return SpecialEventManager.Instance.GetEvent<SpecialEventBattlePass>()?.IsEventUnlocked() == true && Tell(mission, target);
            default:
                return Tell(mission, target, area);
        }
    }

    /// <summary>The mission is about this animal, and its conditions are too.</summary>
    void Ask(Mission mission, string variantId, params ReadOnlySpan<int> availabilities)
    {
        AddAnimalVariant(mission.modifiers[0], variantId);
        foreach (int index in availabilities) AssignAnimalVariant(mission.availabilities[index], mission.modifiers[0], 0);
    }

    void Offer(MissionAvailability[] rules, string variantId, params ReadOnlySpan<int> availabilities)
    {
        foreach (int index in availabilities) AddAnimalVariant(rules[index], variantId);
    }

    static bool Tell(Mission mission, params string[] terms)
    {
        mission.localizationInsertTerms = terms;
        return true;
    }

    static string Singular(MissionAvailability rule) => Species(rule.animalVariantMeta).LocalizationTermSingular;
    static string Plural(MissionAvailability rule) => Species(rule.animalVariantMeta).LocalizationTermPlural;
    static AnimalMeta Species(AnimalVariantMetaBase? variant) => Known(variant).baseAnimalMeta!;

    /// <summary>A description cannot be told without its animal, so such a row falls out.</summary>
    static AnimalVariantMetaBase Known(AnimalVariantMetaBase? variant) => variant ?? throw new FormatException("the animal is missing");

    static string Obstacles(Mission mission, string name) => $"obstacle{name}Plural{(mission.missionStructure >= 34 ? "GreatWall" : "")}";
}
