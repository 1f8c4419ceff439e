/*
 * Builds the animator controller for a chosen gait, with poses computed from the clip's time. Each
 * state's clip calls Idle or Walk, which turn and lift the rig through a Pose. The Segway gait
 * leaves both early for Ride, so its legs get no turns, while skipping shares the walking code
 * with larger swings.
 */
namespace Trovano;

public enum Stroll : byte { Walk, Skip, Segway }

/// <summary>Moves of visitors and crew. They only walk and stand: the states "walking" and "idle".</summary>
public static class VisitorMoves
{
    public static AnimatorController Controller(Stroll stroll = Stroll.Walk)
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("idle", Clip("idle", 10, (in pose, seconds) => Idle(stroll, pose, seconds)));
        // This clip has length 1, so its time is also the phase of one stride. Idle runs for 10
        // and divides by that.
        layer.State("walking", Clip("walking", 1, (in pose, phase) => Walk(stroll, pose, phase)));
        return controller;
    }

    delegate void Move(in Pose pose, float time);

    static Clip Clip(string name, float length, Move move) => new(name, length, true)
    {
        Pose = (animator, time, share) =>
        {
            // Without a rig there is nothing to turn, so the call does nothing.
            if (animator.Rig is { } rig) move(new(rig, Vector3.Zero, share), time);
        },
    };

    static void Walk(Stroll stroll, in Pose pose, float phase)
    {
        if (stroll == Stroll.Segway)
        {
            Ride(pose, 0.14f, phase);
            return;
        }
        bool skips = stroll == Stroll.Skip;
        float reach = skips ? 0.75f : 0.55f;
        // The right leg is half a cycle behind: at phase 0.5 it takes the pose that the left had
        // at 0.
        Step left = Step.At(phase, reach, 0.9f, 0.55f), right = Step.At(phase - 0.5f, reach, 0.9f, 0.55f);
        pose.Turn(Joint.HindLeft, left.Hip);
        pose.Turn(Joint.HindLeftKnee, left.Knee);
        pose.Turn(Joint.HindRight, right.Hip);
        pose.Turn(Joint.HindRightKnee, right.Knee);
        // The absolute value gives two rises per cycle, at phases 0.25 and 0.75.
        pose.Lift((skips ? 0.14f : 0.03f) * MathF.Abs(Wave.Sin(phase)));
        pose.Turn(Joint.Chest, 0.04f, 0.1f * Wave.Cos(phase));
        pose.Turn(Joint.Head, 0, -0.08f * Wave.Cos(phase), 0.04f * Wave.Sin(phase));
        float arms = (skips ? 0.8f : 0.45f) * Wave.Cos(phase);
        pose.Turn(Joint.ForeLeft, arms);
        pose.Turn(Joint.ForeRight, -arms);
        pose.TurnPair(Joint.ForeLeftKnee, -0.3f);
        pose.Turn(Joint.Spare1, 0.12f * Wave.Sin(phase * 2));
    }

    static void Idle(Stroll stroll, in Pose pose, float seconds)
    {
        if (stroll == Stroll.Segway)
        {
            Ride(pose, 0.02f * Wave.Sin(seconds * 0.5f), seconds * 0.5f);
            return;
        }
        // Pointing fills seconds 3.5 to 6.6 and the cheer below 7.4 to 9.3, so they don't both
        // pull at the left arm.
        float breath = Wave.Sin(seconds * 0.35f), point = Wave.Plateau(0.35f, 0.4f, 0.6f, 0.66f, seconds / 10), look = Wave.Sin(seconds * 0.1f);
        pose.Turn(Joint.Chest, 0.02f * breath, 0.1f * look);
        pose.Turn(Joint.Head, -0.08f * point, 0.35f * look, 0.05f * breath);
        Expression.Blink(pose, seconds);
        // Points at something in the distance.
        Expression.Laugh(pose.By(point));
        pose.Turn(Joint.ForeLeft, -1.5f * point, 0, -0.3f * point);
        pose.TurnPair(Joint.ForeLeftKnee, -0.15f);
        pose.Turn(Joint.Hips, 0, 0, 0.03f * look);
        Cheer(pose.By(Wave.Plateau(0.74f, 0.77f, 0.9f, 0.93f, seconds / 10)), seconds);
        // The hop shrinks to nothing as point reaches 1, so a skipper stands still to point.
        if (stroll == Stroll.Skip) pose.Lift(0.07f * MathF.Abs(Wave.Sin(seconds * 1.2f)) * (1 - point));
    }

    static void Cheer(in Pose pose, float seconds)
    {
        pose.TurnPair(Joint.ForeLeft, -2.6f, 0, -0.4f + 0.25f * Wave.Sin(seconds * 2.4f));
        pose.Lift(0.25f * MathF.Abs(Wave.Sin(seconds * 1.2f)));
        Expression.Laugh(pose);
    }

    static void Ride(in Pose pose, float lean, float phase)
    {
        pose.Turn(Joint.Root, lean + 0.015f * Wave.Sin(phase * 2));
        pose.TurnPair(Joint.ForeLeft, -0.85f, 0, -0.3f);
        pose.TurnPair(Joint.ForeLeftKnee, -0.5f);
        // Cancels the lean, 0.14 when moving, so that the head keeps only the small wobble of the
        // root.
        pose.Turn(Joint.Head, -lean);
    }
}
