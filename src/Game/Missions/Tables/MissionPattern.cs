namespace Trovano;

/// <summary>A pattern for missions as content/Missions/Structures.json tells it; its place in the list is its number.</summary>
/// <param name="Text">For designers: what it asks for.</param>
/// <param name="ToGo">Whether the description shows how much is left.</param>
sealed record MissionPattern([Filled] string Text, MissionTask Task, MissionResetCondition Reset = MissionResetCondition.never, bool ToGo = false)
{
    public MissionModifierType[] Modifiers { get; init; } = [];
    public MissionAvailabilityNote[] Availabilities { get; init; } = [];

    public MissionStructure ToStructure() => new(Text, new()
    {
        task = Task,
        resetCondition = Reset,
        displayToGo = ToGo,
        modifiers = [.. Modifiers.Select(static type => new MissionModifier { type = type })],
        availabilities = [.. Availabilities.Select(static note => new MissionAvailability { type = note.Type, availableFloat = note.Amount })],
    });

    [ContentCheck("Missions/Structures.json")]
    static void Check(string path)
    {
        foreach (var (number, pattern) in Content.Read<MissionPattern[]>(path).Index()) Texts.Require($"missionStructure{number}", pattern);
    }
}

/// <summary>"genusAvailable", or "genusUpgradeGreaterThan 2" where no row of a table tells the amount.</summary>
sealed record MissionAvailabilityNote(MissionAvailabilityType Type, float Amount)
{
    [Example("genusUpgradeGreaterThan 2")]
    public static MissionAvailabilityNote Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length is < 1 or > 2) throw new FormatException($"\"{text}\" is no condition; write one like \"genusUpgradeGreaterThan 2\"");
        return new(Written.Choice<MissionAvailabilityType>("condition", words[0]), words.Length > 1 ? Written.Number(words[1]) : 0);
    }
}
