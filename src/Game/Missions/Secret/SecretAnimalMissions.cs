/*
 * Keeps the progress of hidden missions during a ride and makes the reward animal appear when one
 * reaches its target. OnCreate builds the missions of each area once, and LoadWorld picks the set
 * that the other methods work on; with no set picked, they do nothing. AddMissionProgress has
 * MissionJudge test each mission's modifiers, then calls CompleteMission at the target, which ends
 * in ClearMission. The arrays currentMissions and animalsRidden run in parallel, so one index
 * means the same mission in both.
 */
namespace Trovano;

/// <summary>
/// Missions that are in no list. They begin anew with every ride, and when one is done, its animal appears at once. A player who has found
/// out what to do can bring the animal again.
/// </summary>
public sealed class SecretAnimalMissions : Singleton<SecretAnimalMissions>
{
    readonly Dictionary<Area, Mission[]> missions = [];
    /// <summary>
    /// One list per mission, in the order of the area's missions. They are kept when the world
    /// changes, as the Mission objects and their progress are.
    /// </summary>
    readonly Dictionary<Area, List<GenusName>[]> riddenIn = [];

    readonly Tally found = [];

    Mission[]? currentMissions;
    /// <summary>
    /// Keeps the lists of the previous area when LoadWorld finds no missions, so test
    /// currentMissions before indexing this.
    /// </summary>
    List<GenusName>[] animalsRidden = [];

    public IReadOnlyList<Mission>? CurrentMissions => currentMissions;

    public override void OnCreate()
    {
        foreach (var ofArea in Content.Read<SecretMission[]>("Missions/Secret").GroupBy(static secret => secret.Area))
            missions[ofArea.Key] = [.. ofArea.Select(static secret => FindAnimals(secret.ToMission()))];
    }

    /// <summary>
    /// Changes the given mission and returns it. An unknown id is logged; a modifier then goes
    /// without that animal, and a prize stays null, which CompleteMission reports.
    /// </summary>
    static Mission FindAnimals(Mission mission)
    {
        foreach (var modifier in mission.modifiers)
            foreach (string id in modifier.animalVariantsIds)
                if (Find(id) is { } variant) modifier.animalVariantsMeta.Add(variant);
        foreach (var prize in mission.availabilities) prize.animalVariantMeta = Find(prize.animalVariantId);
        return mission;
    }

    static AnimalVariantMeta? Find(string id)
    {
        var variant = AnimalManager.Instance.GetAnimalVariant(id);
        if (variant is null) Log.Error($"Cannot find variant {id}");
        return variant;
    }

    /// <summary>The ocean and the first lesson have no secret missions.</summary>
    public void LoadWorld(Area area)
    {
        currentMissions = missions.GetValueOrDefault(area);
        if (currentMissions is null) return;
        if (!riddenIn.TryGetValue(area, out var lists)) riddenIn[area] = lists = [.. currentMissions.Select(static _ => new List<GenusName>())];
        animalsRidden = lists;
    }

    public void AddMissionProgress(MissionTask task, float progress)
    {
        // While a boss is about, only taming still counts.
        if (currentMissions is null || BossMissionManager.IsBossAbout && task != MissionTask.animalTamed) return;
        for (int i = 0; i < currentMissions.Length; i++)
        {
            var mission = currentMissions[i];
            if (mission.task != task) continue;
            // Uses &= so that each modifier is checked even after one has failed: the check for
            // withoutJumping also resets progress and remembers the jump. A mission without
            // modifiers passes.
            bool allClear = true;
            for (int m = 0; m < mission.modifiers.Length; m++) allClear &= RunModifierCheck(i, m);
            if (allClear)
            {
                // Any surplus is lost: with a target of 40, 38 plus 5 completes the mission and
                // leaves 0, not 3.
                mission.progress += progress;
                if (mission.progress >= mission.taskTarget) CompleteMission(i);
            }
            else if (mission.resetCondition == MissionResetCondition.streak)
            {
                mission.progress = 0;
                animalsRidden[i].Clear();
            }
        }
    }

    public bool RunModifierCheck(int mis, int mod) =>
        currentMissions?.ElementAtOrDefault(mis) is { } mission && mission.modifiers.ElementAtOrDefault(mod) is { } modifier
        && MissionJudge.Passes(mission, modifier, animalsRidden[mis]);

    /// <summary>How often secret missions were completed. They should stay secret, so none may happen on most rides.</summary>
    [Reported] static Tally SecretsFound => Existing?.found ?? [];

    /// <summary>The rare animal only comes to a player who owns another one of its species.</summary>
    public void CompleteMission(int currentMissionIndex)
    {
        if (currentMissions?.ElementAtOrDefault(currentMissionIndex) is not { } mission) return;
        // Counted even if no animal appears below.
        found.Add($"{mission.areaReq} {mission.id}");
        if (mission.availabilities.FirstOrDefault()?.animalVariantMeta is not { } prize)
            Log.Error($"Please check missionId : {mission.id}, area : {mission.areaReq} , availabilities config !!!");
        else if (ZooManager.Instance.Tamed(prize.genusName) > 0 && !BossMissionManager.IsBossAbout
            && TutorialController.Instance.activeState == eTutorialState.Inactive)
            AnimalSpawner.Instance.SpawnSpecificAnimal(prize);
        ClearMission(currentMissionIndex);
    }

    public void ClearMission(int missionIndex)
    {
        if (currentMissions?.ElementAtOrDefault(missionIndex) is not { } mission) return;
        mission.progress = 0;
        // For withoutJumping this holds the Z of the latest jump. Left at 500, it would hide a
        // jump at 80 in the next ride. For other types it can be the limit from the content, which
        // must stay.
        foreach (var modifier in mission.modifiers)
            if (modifier.type == MissionModifierType.withoutJumping) modifier.availableFloat = 0;
        animalsRidden[missionIndex].Clear();
    }

    public void EndRun()
    {
        // Without missions the length is null, the comparison is false and the loop does not run.
        for (int i = 0; i < currentMissions?.Length; i++) ClearMission(i);
    }
}
