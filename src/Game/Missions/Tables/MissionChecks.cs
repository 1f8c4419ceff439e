namespace Trovano;

/// <summary>Refuses missions that a player could never finish, or that would fall out of their table.</summary>
static class MissionChecks
{
    [ContentCheck("Missions/Structures.json")]
    static void CheckPatterns(string path)
    {
        foreach (var (number, pattern) in Content.Read<MissionPattern[]>(path).Index()) Texts.Require($"missionStructure{number}", pattern);
    }

    [ContentCheck("Missions/Secret.json")]
    static void CheckSecrets(string path)
    {
        foreach (var secret in Content.Read<SecretMission[]>(path))
        {
            Content.Require("animal", secret.Brings, AnimalLook.AllSkins, secret);
            foreach (var condition in secret.Conditions)
                foreach (string animal in condition.ToModifier().animalVariantsIds) Content.Require("animal", animal, AnimalLook.AllSkins, condition);
        }
    }
}
