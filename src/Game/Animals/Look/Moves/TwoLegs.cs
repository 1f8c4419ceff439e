namespace Trovano;

/// <summary>The moves of animals that run on two legs, or hop on both at once.</summary>
sealed class TwoLegs(Species species) : Movement(species)
{
    const float WalkReach = 0.45f, WalkGround = 0.6f, Ground = 0.24f;

    readonly bool hops = species.Gait == Gait.Hop;
    readonly float reach = 0.85f * species.Energy;

    public override float RunLength => Step.Length(hipHeight, reach, Ground);
    public override float WalkLength => Step.Length(hipHeight, WalkReach, WalkGround);

    public override void Run(in Pose pose, float phase)
    {
        float leaps = hops ? 1 : 2;
        Legs(pose, phase, reach, 1.2f, Ground);
        // The thighs are turned ahead, because the knees fold backwards and both legs would otherwise be behind the body.
        pose.TurnPair(Joint.HindLeft, -0.25f * reach);
        pose.Lift(hipHeight * energy * (hops ? 0.3f : 0.09f) * (1 + Wave.Cos(leaps * (phase - 0.12f) - 0.5f)));
        pose.Tilt(0.08f + 0.05f * Wave.Sin(leaps * phase), 0, hops ? 0 : 0.05f * Wave.Sin(phase - 0.12f));
        // The neck swings like a reed, the head stays level on it.
        pose.Turn(Joint.Neck, 0.12f + 0.1f * Wave.Sin(leaps * phase + 0.1f));
        pose.Turn(Joint.Head, -0.2f - 0.1f * Wave.Sin(leaps * phase + 0.1f));
        float flap = 0.12f * Wave.Sin(2 * phase - 0.1f);
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.22f + flap);
        pose.TurnPair(Joint.ForeLeft, -0.2f + 0.3f * Wave.Sin(leaps * phase));
        pose.Turn(Joint.Tail1, 0.15f * Wave.Sin(leaps * phase - 0.2f) + (hops ? 0.2f : 0));
        pose.Turn(Joint.Tail2, 0.2f * Wave.Sin(leaps * phase - 0.35f));
        Ears(pose, leaps * phase - 0.15f, 0.16f);
    }

    public override void Walk(in Pose pose, float phase)
    {
        Legs(pose, phase, WalkReach, 0.8f, WalkGround);
        pose.Lift(0.02f * hipHeight * Wave.Cos(phase * 2) + (hops ? 0.12f * hipHeight * Wave.Hill(phase % 1) : 0));
        pose.Tilt(0, 0, hops ? 0 : 0.05f * Wave.Sin(phase));
        // Birds hold the head still and let the body catch up.
        pose.Turn(Joint.Neck, 0.12f * Wave.Sin(phase * 2));
        pose.Turn(Joint.Head, -0.12f * Wave.Sin(phase * 2));
        SwayTail(pose, phase, 0.16f);
    }

    void Legs(in Pose pose, float phase, float reach, float fold, float ground)
    {
        var left = Step.At(phase, reach, fold, ground);
        var right = Step.At(hops ? phase : phase - 0.5f, reach, fold, ground);
        pose.Turn(Joint.HindLeft, left.Hip);
        pose.Turn(Joint.HindLeftKnee, left.Knee);
        pose.Turn(Joint.HindRight, right.Hip);
        pose.Turn(Joint.HindRightKnee, right.Knee);
    }

    public override void Buck(in Pose pose, float arc)
    {
        float high = Wave.Hill(arc);
        pose.Tilt(0.35f * Wave.Sin(arc - 0.5f), 0.25f * Wave.Sin(arc), 0.2f * Wave.Sin(arc));
        pose.Turn(Joint.Neck, -0.35f * Wave.Sin(arc));
        pose.Turn(Joint.Head, 0.3f * Wave.Sin(arc));
        pose.Turn(Joint.Jaw, 0.4f * high);
        pose.Turn(Joint.HindLeft, -1.2f * Wave.Hill(arc / 0.7f));
        pose.Turn(Joint.HindRight, 1.1f * Wave.Hill((arc - 0.3f) / 0.7f));
        pose.TurnPair(Joint.HindLeftKnee, 0.4f * high);
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.9f * MathF.Abs(Wave.Sin(arc * 2)));
        pose.Turn(Joint.Tail1, 0.5f * high);
    }

    public override void Leap(in Pose pose, float arc)
    {
        float high = Wave.Hill(arc), up = 1 - 2 * arc;
        pose.Tilt(-0.3f * up);
        // A running animal takes the leap in one long stride. A hopping one draws both feet up.
        float stride = hops ? 0 : high;
        pose.Turn(Joint.HindLeft, 0.6f * up - 0.4f * high - 0.8f * stride);
        pose.Turn(Joint.HindRight, 0.6f * up - 0.4f * high + 1.3f * stride);
        pose.TurnPair(Joint.HindLeftKnee, 1.1f * high - 0.8f * stride);
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.9f * high + 0.3f * Wave.Sin(arc * 3) * high);
        pose.Turn(Joint.Neck, 0.3f * up);
    }
}
