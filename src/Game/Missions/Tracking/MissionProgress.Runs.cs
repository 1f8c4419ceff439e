/*
 * Carries a mission through a ride: StartRun hands its targets to the animal indicator and the
 * controller, AddMissionProgress counts towards the goal, and EndRun records the attempt and
 * clears what belongs to one ride. All of them work on missionInstance and animalsRidden. Reaching
 * the target leads to OnComplete, while a failed modifier leads to ResetStreakProgress, which
 * restarts streak missions only.
 */
using static Trovano.MissionModifierType;

namespace Trovano;

// What rides do for a mission.
public sealed partial class MissionProgress
{
    /// <summary>Prepares the ride for the mission: marks above animals, the clock, and the numbers on the ring.</summary>
    public void StartRun()
    {
        if (SpecialBossManager.Instance.bossMissionActivated || baseMissionController is not { } owner
            || missionInstance is not { status: MissionStatus.active } mission) return;
        if (mission.task == MissionTask.animalTamed)
        {
            // The first modifier alone decides which field gets the mission. An empty list gives
            // null, which matches neither.
            var first = mission.modifiers.FirstOrDefault()?.type;
            if (first == onAnimalType) NewAnimalIndicator.genusCaptureMission = mission;
            else if (first == onSpecificBreed) NewAnimalIndicator.breedCaptureMission = mission;
        }
        foreach (var modifier in mission.modifiers)
        {
            if (modifier.type == beforeTimeReaches) owner.OfferTimedMission(mission, modifier.availableFloat);
            else if (mission.task == MissionTask.timePassed && modifier.type == onAnimalType)
                (owner.rideTargetMission, owner.rideTargetAnimal) = (mission, modifier.FirstVariant);
        }
    }

    public void AddMissionProgress(MissionTask task, float amount)
    {
        if (missionInstance is not { status: MissionStatus.active } mission || mission.task != task || SpecialBossManager.Instance.bossMissionActivated) return;
        // A single failed modifier discards the whole amount, and in a streak mission also what
        // was gathered before.
        foreach (var modifier in mission.modifiers)
        {
            if (ModifierCheck(modifier)) continue;
            ResetStreakProgress();
            return;
        }
        mission.progress += amount;
        // Amounts may overshoot the target, hence >=. OnComplete ends the active status, so later
        // calls stop at the check above.
        if (mission.progress >= mission.taskTarget) OnComplete();
        else if (amount > 0) TriggerProgressFlash();
    }

    /// <summary>Whether this species has counted in this ride. A mission about different animals gains nothing by landing on it again.</summary>
    public bool HasCounted(GenusName species) => animalsRidden.Contains(species);

    public bool ModifierCheck(MissionModifier modifier) => missionInstance is { } mission && MissionJudge.Passes(mission, modifier, animalsRidden);

    /// <summary>Shows that the mission has come further. Not for tasks that are counted in every frame, because that would never stop.</summary>
    public void TriggerProgressFlash()
    {
        // Needs a mission in place, which AddMissionProgress has checked before it calls.
        bool tells = missionInstance!.task switch
        {
            MissionTask.animalSmashed or MissionTask.obstacleSmashed or MissionTask.trickJumpHit or MissionTask.animalEaten
                or MissionTask.fireExtinguished or MissionTask.eggsCollected or MissionTask.eggsCollectBasic_event => true,
            MissionTask.jumpLanded => Player.Instance.jumpCount > 0,
            _ => false,
        };
        if (tells) UIController.Instance.missionGame.Live?.FlashMissionProgress(missionInstance);
    }

    public void EndRun()
    {
        if (missionInstance is not { } mission) return;
        // A ride is an attempt only if its kind fits: a boss mission in a boss hunt, another one
        // in an ordinary ride. The count drives Help: 4 attempts still give 1, 5 give 2, and from
        // 11 on it stays at 8.
        if (mission.status == MissionStatus.active && mission.isBossMission == BossMissionManager.Instance.bossMissionActivated)
        {
            OstrixPrefs.SetInt(Key("NumberOfAttempts"), ++mission.numberOfAttempts);
            MissionManager.Instance.NoteRidesFor(mission);
        }
        if (mission.resetCondition == MissionResetCondition.never) OstrixPrefs.SetFloat(Key("ProgressScore"), mission.progress);
        else BeginAnew(mission);
        foreach (var modifier in mission.modifiers)
            if (modifier.type == withoutJumping) modifier.availableFloat = 0;
        animalsRidden.Clear();
        OstrixPrefs.Save();
    }

    public void ResetStreakProgress()
    {
        if (missionInstance is not { status: MissionStatus.active, resetCondition: MissionResetCondition.streak } mission) return;
        BeginAnew(mission);
        // RiddenSpecies.Counts sets the progress from the length of this list, so species left in
        // it would bring back progress that was just lost.
        animalsRidden.Clear();
    }

    void BeginAnew(Mission mission)
    {
        // Told is compared before the progress is cleared. The inner assignment keeps the best in
        // memory equal to the stored one.
        if (mission.Told > mission.best) OstrixPrefs.SetFloat(Key("Best"), mission.best = mission.Told);
        mission.progress = 0;
    }
}
