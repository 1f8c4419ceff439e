/*
 * Moves a flying animal through the wing beats of Beat, which the other moves call with their own
 * speed and width and then add sway of the body to. Walk is Run with the body tilted, so a change
 * to Run shows in both.
 */
namespace Trovano;

/// <summary>The moves of flying animals: the wings beat, and their tips follow a little later.</summary>
sealed class Wings(Species species) : Movement(species)
{
    public override float RunLength => 11;
    public override float WalkLength => 3;

    public override void Run(in Pose pose, float phase)
    {
        Beat(pose, phase, 0.55f * energy);
        // The body is lowest at phase 0.3, shortly after the wings reach the top of their beat at
        // 0.25.
        pose.Lift(-0.18f * Wave.Sin(phase - 0.05f));
        pose.Turn(Joint.Head, 0.07f * Wave.Sin(phase));
        pose.Turn(Joint.Tail1, 0.12f * Wave.Sin(phase + 0.3f));
        pose.TurnPair(Joint.HindLeft, 0.1f * Wave.Sin(phase + 0.4f));
    }

    static void Beat(in Pose pose, float phase, float width)
    {
        // The 0.08 moves the middle of the beat: at a width of 0.4 the wings swing between -0.32
        // and 0.48.
        pose.TurnPair(Joint.WingLeft, 0.1f * Wave.Cos(phase), 0, width * Wave.Sin(phase) + 0.08f);
        pose.TurnPair(Joint.WingLeftTip, 0, 0, width * 0.85f * Wave.Sin(phase - 0.16f));
    }

    public override void Walk(in Pose pose, float phase)
    {
        Run(pose, phase);
        pose.Tilt(-0.1f);
    }

    /// <summary>In the zoo it hovers with slow beats.</summary>
    public override void Stand(in Pose pose, float seconds)
    {
        base.Stand(pose, seconds);
        Beat(pose, seconds * 0.9f, 0.4f);
        // The 0.9 beats a second must match those given to Beat, or body and wings drift apart.
        pose.Lift(-0.12f * Wave.Sin(seconds * 0.9f - 0.05f));
        pose.Tilt(-0.12f);
    }

    public override void Buck(in Pose pose, float arc)
    {
        pose.Tilt(0.4f * Wave.Sin(arc), 0, 0.5f * Wave.Sin(arc));
        Beat(pose, arc * 2, 0.8f);
        pose.Turn(Joint.Neck, -0.4f * Wave.Sin(arc));
    }

    public override void Leap(in Pose pose, float arc)
    {
        pose.Tilt(-0.4f * (1 - 2 * arc));
        Beat(pose, arc * 2 + 0.1f, 0.75f);
    }
}
