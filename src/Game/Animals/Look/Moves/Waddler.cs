namespace Trovano;

/// <summary>
/// The moves of a penguin. Its body is modelled lying on the belly; here it walks upright on two short legs, with its weight on one and
/// then on the other.
/// </summary>
sealed class Waddler(Species species) : Movement(species)
{
    /// <summary>How far the lying body is turned up, in radians, and how many metres it is lifted then, so that the feet are on the ground.</summary>
    const float Upright = 0.95f, OnItsFeet = 0.52f;

    /// <summary>Turning the body up and down again leaves it this many metres too high.</summary>
    const float TurnedTwice = 0.9f;

    public override float RunLength => 3.4f;
    public override float WalkLength => 1.6f;

    public override void Run(in Pose pose, float phase)
    {
        StandUp(pose);
        Waddle(pose, phase, energy);
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.5f + 0.3f * Wave.Sin(phase * 2));
    }

    public override void Walk(in Pose pose, float phase)
    {
        StandUp(pose);
        Waddle(pose, phase, 0.7f);
    }

    public override void Stand(in Pose pose, float seconds)
    {
        StandUp(pose);
        base.Stand(pose, seconds);
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.1f * Wave.Sin(seconds * 0.35f));
    }

    public override void Buck(in Pose pose, float arc)
    {
        StandUp(pose);
        pose.Tilt(0.3f * Wave.Sin(arc - 0.5f), 0, 0.35f * Wave.Sin(arc));
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.9f * MathF.Abs(Wave.Sin(arc * 2)));
    }

    public override void Leap(in Pose pose, float arc) => LieDownFrom(pose, Upright * (1 - Wave.Hill(arc)));

    static void Waddle(in Pose pose, float phase, float width)
    {
        pose.Tilt(0, 0.16f * width * Wave.Sin(phase), 0.2f * width * Wave.Cos(phase));
        pose.Lift(0.1f * width * MathF.Abs(Wave.Sin(phase)));
        pose.Turn(Joint.HindLeft, 0.5f * width * Wave.Sin(phase));
        pose.Turn(Joint.HindRight, -0.5f * width * Wave.Sin(phase));
        pose.Turn(Joint.Head, 0, 0, -0.16f * width * Wave.Cos(phase));
        pose.Turn(Joint.Tail1, 0, 0.3f * width * Wave.Sin(phase));
    }

    static void StandUp(in Pose pose) => LieDownFrom(pose, Upright);

    static void LieDownFrom(in Pose pose, float lean)
    {
        float share = lean / Upright;
        pose.Tilt(-lean);
        pose.Lift(OnItsFeet * share);
        // It still looks ahead, and its feet are flat on the ground.
        pose.Turn(Joint.Neck, 0.35f * lean);
        pose.Turn(Joint.Head, 0.55f * lean);
        pose.TurnPair(Joint.HindLeft, lean);
    }

    /// <summary>Lies on its belly again and rows with its wings.</summary>
    public static void LieDown(in Pose pose, float seconds)
    {
        LieDownFrom(pose, -Upright);
        pose.Lift(-TurnedTwice);
        pose.TurnPair(Joint.WingLeft, 0, 0.5f, 0.15f * Wave.Sin(seconds * 2));
        pose.Turn(Joint.Neck, -0.2f);
    }
}
