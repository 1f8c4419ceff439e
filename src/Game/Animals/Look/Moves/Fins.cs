/*
 * Poses a swimming animal by bending its spine and tail sideways. Run, Walk, Stand and Buck all go
 * through Swim with their own pace and width, while Leap sets a pose without it.
 */
namespace Trovano;

/// <summary>Swims with its tail: a wave runs through the body from head to fin.</summary>
sealed class Fins(Species species) : Movement(species)
{
    /// <summary>
    /// Fixed lengths, since there are no legs to derive a stride from.
    /// </summary>
    public override float RunLength => 10;
    public override float WalkLength => 4;

    public override void Run(in Pose pose, float phase) => Swim(pose, phase, energy);
    public override void Walk(in Pose pose, float phase) => Swim(pose, phase, 0.7f);
    public override void Stand(in Pose pose, float seconds) => Swim(pose, seconds * 0.4f, 0.5f);

    /// <summary>
    /// Each joint lags behind the one before it, from 0.1 ahead at the head to 0.55 behind at the
    /// last tail joint, and the swing grows from 0.05 to 0.36.
    /// </summary>
    static void Swim(in Pose pose, float phase, float width)
    {
        pose.Turn(Joint.Head, 0, width * 0.05f * Wave.Sin(phase + 0.1f));
        pose.Turn(Joint.Chest, 0, width * 0.07f * Wave.Sin(phase));
        pose.Turn(Joint.Hips, 0, -width * 0.1f * Wave.Sin(phase - 0.1f));
        pose.Turn(Joint.Tail1, 0, width * 0.28f * Wave.Sin(phase - 0.25f));
        pose.Turn(Joint.Tail2, 0, width * 0.34f * Wave.Sin(phase - 0.4f));
        pose.Turn(Joint.Tail3, 0, width * 0.36f * Wave.Sin(phase - 0.55f));
        pose.TurnPair(Joint.WingLeft, 0.06f * Wave.Cos(phase), 0, 0.12f * Wave.Sin(phase * 0.5f));
        pose.Tilt(0, 0, 0.05f * width * Wave.Sin(phase * 0.5f));
        pose.Lift(0.08f * width * Wave.Sin(phase * 0.5f));
    }

    public override void Buck(in Pose pose, float arc)
    {
        // Nose up at first, level halfway, nose down at the end.
        pose.Tilt(-0.6f * Wave.Cos(arc * 0.5f), 0.3f * Wave.Sin(arc), 0.5f * Wave.Sin(arc));
        Swim(pose, arc * 2, 1.6f);
    }

    public override void Leap(in Pose pose, float arc)
    {
        pose.Tilt(-0.7f * (1 - 2 * arc));
        pose.Turn(Joint.Tail1, -0.5f * (1 - 2 * arc));
        pose.TurnPair(Joint.WingLeft, 0, 0, -0.4f * Wave.Hill(arc));
    }
}
