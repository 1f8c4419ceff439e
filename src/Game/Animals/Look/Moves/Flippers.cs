/*
 * Poses an animal that rows with both flippers together. Run, Walk, Stand and Buck share the
 * stroke in Row and differ in pace and width; Leap only spreads the flippers.
 */
namespace Trovano;

/// <summary>Rows with its flippers, like a turtle in the sea or a penguin on its belly.</summary>
sealed class Flippers(Species species) : Movement(species)
{
    public override float RunLength => 8;
    public override float WalkLength => 2.5f;

    public override void Run(in Pose pose, float phase) => Row(pose, phase, energy);
    public override void Walk(in Pose pose, float phase) => Row(pose, phase, 0.7f);

    public override void Stand(in Pose pose, float seconds)
    {
        // Keeps the common standing pose and adds a slow, small stroke to it.
        base.Stand(pose, seconds);
        Row(pose, seconds * 0.3f, 0.3f);
    }

    static void Row(in Pose pose, float phase, float width)
    {
        // The twist is a quarter of a cycle ahead of the beat, and the tips follow 0.18 behind.
        pose.TurnPair(Joint.WingLeft, width * 0.35f * Wave.Cos(phase), 0, width * 0.5f * Wave.Sin(phase));
        pose.TurnPair(Joint.WingLeftTip, 0, 0, width * 0.4f * Wave.Sin(phase - 0.18f));
        pose.TurnPair(Joint.HindLeft, 0, width * 0.25f * Wave.Sin(phase + 0.5f));
        pose.Tilt(width * 0.05f * Wave.Sin(phase));
        pose.Lift(width * 0.12f * Wave.Sin(phase - 0.2f));
        pose.Turn(Joint.Head, width * -0.07f * Wave.Sin(phase));
        pose.Turn(Joint.Tail1, width * 0.1f * Wave.Sin(phase - 0.3f));
    }

    public override void Buck(in Pose pose, float arc)
    {
        // Half a cycle of offset turns the sine round, so the nose goes up before it goes down.
        pose.Tilt(0.45f * Wave.Sin(arc - 0.5f), 0, 0.35f * Wave.Sin(arc));
        Row(pose, arc * 2, 1.5f);
        pose.Turn(Joint.Neck, 0.3f * Wave.Sin(arc));
    }

    public override void Leap(in Pose pose, float arc)
    {
        pose.Tilt(-0.5f * (1 - 2 * arc));
        pose.TurnPair(Joint.WingLeft, -0.3f, 0, 0.6f * Wave.Hill(arc));
    }
}
