namespace Trovano;

/// <summary>A pattern for missions as content/Missions/Structures.json tells it; its place in the list is its number.</summary>
/// <param name="Text">For designers: what it asks for.</param>
/// <param name="ToGo">Whether the description shows how much is left.</param>
sealed record MissionPattern([Filled] string Text, MissionTask Task, MissionResetCondition Reset = MissionResetCondition.never, bool ToGo = false)
{
    /// <summary>What the tables tell in the last columns of its rows.</summary>
    public MissionColumn[] Row { get; init; } = [];

    public MissionModifierNote[] Modifiers { get; init; } = [];
    public MissionAvailabilityNote[] Availabilities { get; init; } = [];

    /// <summary>What its description names, in this order.</summary>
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

/// <summary>A column of a row that the pattern gives a meaning.</summary>
enum MissionColumn { animal, number, obstacle }

/// <summary>What a description names.</summary>
enum MissionTerm
{
    target, wholeTarget, area,

    /// <summary>The amount in the first of the last columns.</summary>
    first,

    /// <summary>The animal that the mission is about: one of its species, many, or its very skin, and how far out that lives.</summary>
    one, many, skin, home,

    /// <summary>They have other names at the great wall.</summary>
    obstacles, obstaclesOfTheWall,
}
