namespace Trovano;

// Fills the values of a table's row into the conditions and the description of its pattern.
public sealed partial class MissionBuilder
{
    /// <summary>In metres. The hunt for a rare animal is offered to players who have come nearly as far as it lives.</summary>
    const int ShortOfItsHome = 300;

    void Fill(Mission mission, MissionPattern pattern, MissionLine row)
    {
        foreach (var (modifier, note) in mission.modifiers.Zip(pattern.Modifiers))
            foreach (var fact in note.Facts) Fill(modifier, pattern.Row[(int)fact], row.Last[(int)fact]);
        foreach (var (rule, note) in mission.availabilities.Zip(pattern.Availabilities))
            foreach (var fact in note.Facts)
                if (fact > MissionFact.third) Fill(rule, fact, mission);
                else if (pattern.Row[(int)fact] == MissionColumn.animal) AddAnimalVariant(rule, row.Last[(int)fact]);
                else rule.availableFloat = Whole(row.Last[(int)fact]);
        mission.localizationInsertTerms = [.. pattern.Says.Select(term => Tell(term, mission, row))];
    }

    void Fill(MissionModifier modifier, MissionColumn column, string text)
    {
        if (column == MissionColumn.animal) AddAnimalVariant(modifier, text);
        else if (column == MissionColumn.obstacle) modifier.obstacleType = StringToObstacleType(text);
        else modifier.availableFloat = Whole(text);
    }

    void Fill(MissionAvailability rule, MissionFact fact, Mission mission)
    {
        if (fact == MissionFact.same) AssignAnimalVariant(rule, About(mission), 0);
        else rule.availableFloat = fact switch
        {
            MissionFact.nearItsHome => Home(mission) - ShortOfItsHome,
            MissionFact.targetLessOne => mission.taskTarget - 1,
            _ => mission.taskTarget,
        };
    }

    static string Tell(MissionTerm term, Mission mission, MissionLine row) => term switch
    {
        MissionTerm.target => Number(mission.taskTarget),
        MissionTerm.wholeTarget => Number(MathF.Ceiling(mission.taskTarget)),
        MissionTerm.area => "area" + mission.areaReq,
        MissionTerm.first => Number(Whole(row.First)),
        MissionTerm.one => About(mission).FirstVariant!.baseAnimalMeta!.LocalizationTermSingular,
        MissionTerm.many => About(mission).FirstVariant!.baseAnimalMeta!.LocalizationTermPlural,
        MissionTerm.skin => About(mission).FirstVariant!.LocalizationTermName,
        MissionTerm.home => Number(MathF.Ceiling(Home(mission))),
        _ => $"obstacle{row.First}Plural{(term == MissionTerm.obstaclesOfTheWall ? "GreatWall" : "")}",
    };

    static float Home(Mission mission) => ((AnimalVariantMeta)About(mission).FirstVariant!).minDistToSpawn;

    /// <summary>The condition that names the animal. If there is none, the mission cannot be described, and its row is left out.</summary>
    static MissionModifier About(Mission mission) =>
        Array.Find(mission.modifiers, static modifier => modifier.FirstVariant is not null) ?? throw new FormatException("the animal is missing");
}
