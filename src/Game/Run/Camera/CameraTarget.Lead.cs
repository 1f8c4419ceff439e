namespace Trovano;

public sealed partial class CameraTarget
{
    /// <summary>The rider runs a little left of the middle of the picture, so that the lasso hand has room.</summary>
    internal const float BesideRider = 2;

    /// <summary>How much the middle of the track draws the camera to it, from 0 to 1, and how many metres it may draw it from the rider.</summary>
    const float TrackShare = 0.35f, FarthestFromRider = 3;

    public float lead, leadOffset, leadOffsetStart, leadTransitionDuration;
    public Curve leadOffsetTransition = new((0, 1), (1, 0));
    public Vector3 jurassicWorldOffset, insectWorldOffset;
    public float pathMiddleLerpRate = 8;

    float pathMiddleTarget, prevFrameXPos;
    Routine? leading;

    Vector3 LeadPosition()
    {
        var rider = Player.Instance;
        if (rider.state is PlayerState.crashed or PlayerState.UI || rider.IsFalling) return crashPosition;
        var world = SpecialWorldOffset();
        if (rider.state == PlayerState.waitingForStart) return world + new Vector3(0, 0, lead + leadOffset);
        var at = rider.Position;
        return world + new Vector3(BesideWhom(at), 0, at.Z + lead + leadOffset);
    }

    float BesideWhom(Vector3 rider)
    {
        float beside = rider.X + BesideRider;
        if (TutorialController.Instance.activeState is eTutorialState.Active or eTutorialState.CharacterSelect) return beside;
        var track = LevelSpawner.Instance.GetPathStateAt(rider.Z + lead);
        if (track.isValid)
        {
            pathMiddleTarget += (track.pathMiddle - pathMiddleTarget) * Math.Clamp(Time.Step * pathMiddleLerpRate, 0, 1);
            float between = float.Lerp(beside, pathMiddleTarget, TrackShare);
            return prevFrameXPos = Math.Clamp(between, rider.X - FarthestFromRider, rider.X + FarthestFromRider);
        }
        if (MissionManager.Instance.GetActiveMissionController() is null) return prevFrameXPos;
        if (!IsBossAhead()) return beside;
        const float catchesUpBy = 100;
        return float.Lerp(prevFrameXPos, beside, Math.Clamp(Time.Step * catchesUpBy, 0, 1));
    }

    static bool IsBossAhead() => BossMissionManager.Instance.bossMissionActivated
        || SpecialBossManager.Instance is { bossMissionActivated: true } boss && boss.GetAnimalVariant()?.genusName == GenusName.llama;

    public void ResetPathMiddleTarget()
    {
        if (state != CameraTargetState.leadPlayer) return;
        var track = LevelSpawner.Instance.GetPathStateAt(Player.Instance.Position.Z + lead);
        if (track.isValid) pathMiddleTarget = track.pathMiddle;
    }

    public Vector3 SpecialWorldOffset() =>
        ZooAirshipManager.Instance.lastAirshipLoaded != ZooAirshipType.SPACE ? Vector3.Zero
        : WorldManager.Instance.GetSelectedWorld(ZooAirshipType.SPACE)?.area switch
        {
            Area.jurassic => jurassicWorldOffset,
            Area.insect => insectWorldOffset,
            _ => Vector3.Zero,
        };

    /// <summary>Called after the drop onto the track: the camera begins behind its usual place and catches up with the rider.</summary>
    public void CameraAdjustLead()
    {
        leading?.Stop();
        leading = Run(CameraAdjustLeadSequence());
    }

    Steps CameraAdjustLeadSequence()
    {
        for (float t = 0; t < leadTransitionDuration; t += Time.RealStep)
        {
            leadOffset = leadOffsetStart * leadOffsetTransition.At(t / leadTransitionDuration);
            yield return NextFrame;
        }
        leadOffset = 0;
    }
}
