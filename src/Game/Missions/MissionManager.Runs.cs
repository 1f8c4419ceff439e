/*
 * Passes what happens in a ride to the missions and drives the ring and its sound. StartRun clears
 * the last ride's readings, then progress arrives through AddMissionProgress, which first tells
 * the secret animals and then the active controller. OnUpdate refreshes targetJumpDist in every
 * frame of a ride, TellJump shows a flight against it, and TellLanding closes that measurement. A
 * landing on the wanted species also starts CountRide, which counts down until the stay or the
 * mission ends.
 */
using static Trovano.MissionModifierType;

namespace Trovano;

// What missions learn from a ride, and what the ring above the animal shows for them.
public sealed partial class MissionManager
{
    /// <summary>
    /// NoTarget is the largest int, so a real distance wins in Math.Min and a search without a
    /// result stays beyond FarthestJump.
    /// </summary>
    const int NoTarget = int.MaxValue, FarthestJump = 4999;

    /// <summary>The animal has run this far when a ride begins.</summary>
    const float MetresOfTheStart = 16;

    /// <summary>In metres: the shortest jump that a mission is waiting for.</summary>
    int targetJumpDist = NoTarget;
    float rideTargetLandingTime;

    public int TargetJumpDist => targetJumpDist;

    /// <summary>
    /// Null while no ring is live, so callers check it each time.
    /// </summary>
    static RadialIndicator? Ring => UIController.Instance.radialIndicator.Live;

    public void StartRun()
    {
        (targetJumpDist, rideTargetLandingTime) = (NoTarget, 0);
        HideReadOuts();
        AddMissionProgress(MissionTask.distanceTravelled, MetresOfTheStart);
        GetActiveMissionController()?.StartRun();
    }

    public void EndRun()
    {
        SecretAnimalMissions.Instance.EndRun();
        HideReadOuts();
        GetActiveMissionController()?.EndRun();
    }

    public void ResetStreakMissions()
    {
        HideReadOuts();
        GetActiveMissionController()?.ResetStreakMissions();
    }

    static void HideReadOuts()
    {
        UIController.Instance.missionTimerText.Live?.Object.On = false;
        Ring?.HideMeasure();
        AudioGlobal.StopFXMissionTimer();
    }

    /// <summary>While a boss is about, missions count nothing but catches.</summary>
    public void AddMissionProgress(MissionTask task, float progress)
    {
        SecretAnimalMissions.Instance.AddMissionProgress(task, progress);
        // The secret animals above have already counted. Here && binds before ||: without a
        // controller nothing goes on, and during a boss only animalTamed does.
        if (BossMissionManager.Instance.bossMissionActivated && task != MissionTask.animalTamed || GetActiveMissionController() is not { } missions) return;
        // Comes before the landing is counted, so that TellLanding sees the mission's status as it
        // was until now.
        if (task == MissionTask.jumpLanded) TellLanding(missions);
        missions.AddMissionProgress(task, progress);
    }

    void TellLanding(MissionControllerBase missions)
    {
        if (Ring is { IsMeasuring: true } ring)
        {
            int length = MissionJudge.JumpLength;
            ring.ShowFinalLength(length, length >= targetJumpDist);
            AudioGlobal.StopFXMissionTimer();
        }
        if (missions.rideTargetMission is { status: MissionStatus.active }
            && Player.Instance.steed.Live?.animalVariantMeta?.genusName == missions.rideTargetAnimal?.genusName)
            Run(CountRide(missions));
    }

    /// <summary>Shows how long the rider still has to stay on this species.</summary>
    Steps CountRide(MissionControllerBase missions)
    {
        const float worthTelling = 2;
        if (missions.rideTargetMission is not { } mission) yield break;
        float before = mission.progress;
        rideTargetLandingTime = Player.Instance.GetRunTimer();
        while (mission.status == MissionStatus.active && Player.Instance.state == PlayerState.riding
            && AnimalCaptureController.Instance.currentState != CaptureState.capturing)
        {
            if (mission.progress > worthTelling && Ring is { } ring)
            {
                if (!ring.IsMeasuring) AudioGlobal.StartFXMissionTimer();
                // With a target of 30, 10 done before and 5 seconds on this animal, 15 are left.
                // Max keeps the display from falling below 0.
                ring.SetRideLength(Math.Max(0, mission.taskTarget - before - (Player.Instance.GetRunTimer() - rideTargetLandingTime)));
            }
            yield return NextFrame;
        }
        AudioGlobal.StopFXMissionTimer();
        Ring?.HideMeasure();
    }

    public override void OnUpdate()
    {
        if (GetActiveMissionController() is not { } missions) return;
        if (GM.Instance.gameState == GameState.Game)
        {
            // Looked up in every frame, because the last animal ridden and the loaded area can
            // change during the ride.
            targetJumpDist = ShortestJump(missions);
            TellJump();
        }
        missions.Update();
    }

    static int ShortestJump(MissionControllerBase missions)
    {
        int shortest = NoTarget;
        foreach (var slot in missions.trackedMissions)
            if (slot.missionInstance is { status: MissionStatus.active, task: MissionTask.jumpLanded } mission) shortest = Math.Min(shortest, JumpOf(mission));
        return shortest;
    }

    static int JumpOf(Mission mission)
    {
        int target = NoTarget;
        foreach (var modifier in mission.modifiers)
        {
            // Every modifier must fit at this moment: one wrong area or animal, and the mission
            // waits for no jump. Several distances give the smallest, and 49.9 is cut to 49.
            bool here = modifier.type switch
            {
                jumpedFromAnimalType => Player.Instance.lastAnimalRidden?.animalVariantMeta?.genusName == modifier.FirstVariant?.genusName,
                inAreaReq => LevelSpawner.Instance.LoadedArea == mission.areaReq,
                _ => true,
            };
            if (!here) return NoTarget;
            if (modifier.type == jumpDistanceTravelled) target = Math.Min(target, (int)modifier.availableFloat);
        }
        return target;
    }

    void TellJump()
    {
        const int part = 4;
        if (targetJumpDist > FarthestJump || Player.Instance.state != PlayerState.flying || BossMissionManager.Instance.bossMissionActivated) return;
        int length = MissionJudge.JumpLength;
        // Integer division: for a target of 50 the ring appears from 13 on, since 50 / 4 gives 12
        // and 12 is not enough.
        if (length <= targetJumpDist / part || Ring is not { } ring) return;
        if (!ring.IsMeasuring) AudioGlobal.StartFXMissionTimer();
        ring.SetJumpDistance(length);
    }
}
