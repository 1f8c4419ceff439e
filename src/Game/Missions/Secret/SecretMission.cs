/*
 * Turns the written form of secret missions into the Mission objects that SecretAnimalMissions
 * plays. SecretCondition.Parse splits a condition into its type and an optional second word, and
 * ToModifier gives that word its meaning by type. ToMission gathers the results, still with
 * animals as plain ids, and Check tests those ids against the known skins.
 */
namespace Trovano;

/// <summary>A secret mission as it is written in content/Missions/Secret.json.</summary>
/// <param name="Brings">The animal that appears when the mission is done.</param>
sealed record SecretMission(Area Area, [Between(1, 9999)] int Id, MissionTask Task,
    [Large(0.1)] float Target, string Brings, MissionResetCondition Reset = MissionResetCondition.perRun)
{
    /// <summary>
    /// All of them must pass for an event to count; with none, each event of the task does.
    /// </summary>
    public SecretCondition[] Conditions { get; init; } = [];

    /// <summary>
    /// Makes a new Mission on each call. The prize is the single entry in availabilities, where
    /// CompleteMission looks for it.
    /// </summary>
    public Mission ToMission() => new()
    {
        id = Id,
        task = Task,
        taskTarget = Target,
        resetCondition = Reset,
        areaReq = Area,
        modifiers = [.. Conditions.Select(static condition => condition.ToModifier())],
        availabilities = [new() { animalVariantId = Brings }],
    };

    [ContentCheck("Missions/Secret.json")]
    static void Check(string path)
    {
        foreach (var secret in Content.Read<SecretMission[]>(path))
        {
            Content.Require("animal", secret.Brings, AnimalLook.AllSkins, secret);
            // Conditions go through ToModifier because it decides whether the second word is an
            // animal; obstacles and numbers add no id.
            foreach (var condition in secret.Conditions)
                foreach (string animal in condition.ToModifier().animalVariantsIds) Content.Require("animal", animal, AnimalLook.AllSkins, condition);
        }
    }
}

/// <summary>Read from a text such as "onAnimalType zebra0", "jumpDistanceTravelled 40", "smashedObstacleIs Rock" or "withoutJumping".</summary>
sealed record SecretCondition(MissionModifierType Type, string About)
{
    [Example("onAnimalType zebra0")]
    public static SecretCondition Parse(string text)
    {
        // Extra spaces make no empty words, so a blank text has 0 words and is refused below.
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length is < 1 or > 2) throw new FormatException($"\"{text}\" is no condition; write one like \"onAnimalType zebra0\"");
        var condition = new SecretCondition(Written.Choice<MissionModifierType>("condition", words[0]), words.ElementAtOrDefault(1) ?? "");
        // The result is dropped: the call makes a second word that cannot be converted fail here,
        // while the text is parsed.
        condition.ToModifier();
        return condition;
    }

    public MissionModifier ToModifier()
    {
        // "jumpDistanceTravelled 40" sets availableFloat to 40, "onAnimalType zebra0" adds the id
        // zebra0, and "withoutJumping" sets nothing but the type.
        var modifier = new MissionModifier { type = Type };
        if (Type is MissionModifierType.smashedObstacleIs or MissionModifierType.obstacleJumpedTypeIs)
            modifier.obstacleType = Written.Choice<ObstacleType>("obstacle", About);
        else if (Type is MissionModifierType.jumpDistanceTravelled or MissionModifierType.beforeTimeReaches) modifier.availableFloat = Written.Number(About);
        else if (About != "") modifier.animalVariantsIds.Add(About);
        return modifier;
    }
}
