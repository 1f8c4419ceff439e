namespace Trovano;

/// <summary>A pattern for missions as it is written in content/Missions/Structures.json. Its place in that list is its number.</summary>
/// <param name="Text">What the mission asks for. Only designers read this.</param>
/// <param name="ToGo">Whether the description shows how much is left.</param>
sealed record MissionPattern([Filled] string Text, MissionTask Task, MissionResetCondition Reset = MissionResetCondition.never, bool ToGo = false)
{
    /// <summary>What the last columns mean in rows with this pattern.</summary>
    public MissionColumn[] Row { get; init; } = [];

    public MissionModifierNote[] Modifiers { get; init; } = [];
    public MissionAvailabilityNote[] Availabilities { get; init; } = [];

    /// <summary>The parts of the description, in this order.</summary>
    public MissionTerm[] Says { get; init; } = [MissionTerm.target, MissionTerm.area];

    IEnumerable<MissionFact> Facts => [.. Modifiers.SelectMany(static note => note.Facts), .. Availabilities.SelectMany(static note => note.Facts)];

    public MissionStructure ToStructure() => new(Text, new()
    {
        task = Task,
        resetCondition = Reset,
        displayToGo = ToGo,
        modifiers = [.. Modifiers.Select(static note => new MissionModifier { type = note.Type })],
        availabilities = [.. Availabilities.Select(static note => new MissionAvailability { type = note.Type, availableFloat = note.Amount })],
    })
    { Pattern = this };

    [ContentCheck("Missions/Structures.json")]
    static void Check(string path)
    {
        foreach (var (number, pattern) in Content.Read<MissionPattern[]>(path).Index())
        {
            Texts.Require($"missionStructure{number}", pattern);
            foreach (var fact in pattern.Facts)
                if (fact <= MissionFact.third && (int)fact >= pattern.Row.Length)
                    throw Content.Wrong(pattern, "row", $"a condition asks for the {fact} column, and this names {pattern.Row.Length}");
        }
    }
}

/// <summary>What one of the last columns can mean.</summary>
enum MissionColumn { animal, number, obstacle }

/// <summary>What a description can name.</summary>
enum MissionTerm
{
    target, wholeTarget, area,

    /// <summary>The amount in the first of the last columns.</summary>
    first,

    /// <summary>The animal of the mission: one of its species, several of them, or its exact skin; and how far out that lives.</summary>
    one, many, skin, home,

    /// <summary>Obstacles have other names at the Great Wall.</summary>
    obstacles, obstaclesOfTheWall,
}
