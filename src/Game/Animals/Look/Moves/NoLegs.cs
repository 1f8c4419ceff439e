/*
 * Poses an animal as one sideways wave, and is what Movement.Of falls back on for a gait without
 * its own case; all four moves end in Slither, each with its own width.
 */
namespace Trovano;

/// <summary>Slithers: the wave of its way runs down the tail.</summary>
sealed class NoLegs(Species species) : Movement(species)
{
    public override float RunLength => 7;
    public override float WalkLength => 2.5f;

    public override void Run(in Pose pose, float phase) => Slither(pose, phase, energy);
    public override void Walk(in Pose pose, float phase) => Slither(pose, phase, 0.8f);

    static void Slither(in Pose pose, float phase, float width)
    {
        pose.Turn(Joint.Root, 0, -0.06f * width * Wave.Sin(phase));
        pose.Turn(Joint.Neck, 0.08f * width * Wave.Sin(phase), 0.16f * width * Wave.Sin(phase + 0.2f));
        pose.Turn(Joint.Head, 0, -0.16f * width * Wave.Sin(phase + 0.1f));
        // Lags of 0, 0.2 and 0.4 cycles send the wave backwards: the first part peaks at phase
        // 0.25, the last at 0.65 and half as wide again.
        pose.Turn(Joint.Tail1, 0, 0.3f * width * Wave.Sin(phase));
        pose.Turn(Joint.Tail2, 0, 0.4f * width * Wave.Sin(phase - 0.2f));
        pose.Turn(Joint.Tail3, 0, 0.45f * width * Wave.Sin(phase - 0.4f));
    }

    public override void Buck(in Pose pose, float arc)
    {
        pose.Tilt(0, 0.3f * Wave.Sin(arc), 0.2f * Wave.Sin(arc));
        pose.Turn(Joint.Neck, -0.7f * Wave.Hill(arc));
        // Two whole waves fit into one arc, so the tail ends as it began.
        Slither(pose, arc * 2, 1.4f);
    }

    public override void Leap(in Pose pose, float arc)
    {
        pose.Turn(Joint.Neck, 0.6f * (1 - 2 * arc));
        Slither(pose, arc, 0.6f);
    }
}
