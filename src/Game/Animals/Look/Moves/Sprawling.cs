namespace Trovano;

/// <summary>
/// The moves of long, low animals with their legs out to the sides. Their legs are too short to be seen, so the back and the tail show that
/// they run.
/// </summary>
sealed class Sprawling(Species species) : Movement(species)
{
    const float Reach = 1, Ground = 0.3f, WalkReach = 0.5f, WalkGround = 0.62f;

    public override float RunLength => Step.Length(hipHeight, Reach, Ground);
    public override float WalkLength => Step.Length(hipHeight, WalkReach, WalkGround);

    /// <summary>Bounds like a weasel: humped when the hind feet come down, at full stretch and with open jaws in the air.</summary>
    public override void Run(in Pose pose, float phase)
    {
        float humped = Wave.Cos(phase + 0.05f), flying = Wave.Plateau(0.15f, 0.4f, 0.45f, 0.7f, phase - MathF.Floor(phase));
        FourLegs.Legs(pose, phase, [0, 0.1f, 0.55f, 0.65f], Reach, 0.8f, Ground);
        pose.Lift(hipHeight * (0.24f + 0.12f * humped + 0.42f * flying));
        pose.Tilt(-0.15f * Wave.Sin(phase));
        Arch(pose, 0.07f + 0.17f * humped);
        Snake(pose, phase, 0.1f);
        Whip(pose, phase - 0.3f, 0.26f);
        pose.Turn(Joint.Tail1, 0.14f + 0.14f * humped);
        pose.Turn(Joint.Neck, -0.1f - 0.1f * humped);
        Gape(pose, 0.1f + 0.55f * flying);
    }

    public override void Walk(in Pose pose, float phase)
    {
        FourLegs.Legs(pose, phase, [0, 0.5f, 0.4f, 0.9f], WalkReach, 0.55f, WalkGround);
        pose.Tilt(0, 0, 0.03f * Wave.Sin(phase));
        Snake(pose, phase, 0.12f);
    }

    /// <summary>Flat on its belly, with the tail curled round.</summary>
    public override void Doze(in Pose pose, float seconds)
    {
        pose.Squash(0.04f + 0.025f * Wave.Sin(seconds * 0.25f));
        pose.Lift(-0.35f * hipHeight);
        pose.TurnPair(Joint.ForeLeft, -1, 0, 0.4f);
        pose.TurnPair(Joint.HindLeft, 1, 0, 0.4f);
        pose.Turn(Joint.Neck, 0.15f, 0.3f);
        for (var joint = Joint.Tail1; joint <= Joint.Tail3; joint++) pose.Turn(joint, 0, -0.45f);
    }

    /// <summary>Rears with a roar, humps its back, and cracks its tail like a whip.</summary>
    public override void Buck(in Pose pose, float arc)
    {
        float rear = Wave.Hill(arc / 0.5f), humped = Wave.Hill((arc - 0.28f) / 0.44f), kick = Wave.Hill((arc - 0.48f) / 0.52f);
        pose.Lift(hipHeight * (0.5f * rear + 1.1f * humped + 0.45f * kick));
        pose.Tilt(0.36f * kick - 0.45f * rear, 0.2f * Wave.Sin(arc), 0.15f * Wave.Sin(arc));
        Arch(pose, 0.36f * humped - 0.2f * rear - 0.14f * kick);
        CurlTail(pose, 0.2f * rear - 0.22f * humped);
        pose.Turn(Joint.Tail2, 0.35f * kick);
        pose.Turn(Joint.Tail3, 0.6f * Wave.Hill((arc - 0.6f) / 0.4f));
        pose.Turn(Joint.Neck, -0.2f * kick);
        Gape(pose, 0.85f * rear + 0.35f * kick);
        pose.TurnPair(Joint.HindLeft, 0.3f * rear - 0.3f * humped + 0.9f * kick, 0, 0.4f * kick);
        pose.TurnPair(Joint.ForeLeft, -0.7f * rear - 0.4f * kick, 0, 0.4f * rear);
        pose.TurnPair(Joint.ForeLeftKnee, 0.7f * rear);
    }

    /// <summary>The whole length follows the curve of its flight, and the jaws shut at the top.</summary>
    public override void Leap(in Pose pose, float arc)
    {
        float aloft = Wave.Plateau(0, 0.14f, 0.86f, 1, arc), up = (1 - 2 * arc) * aloft, high = Wave.Hill(arc);
        pose.Squash(0.17f * (1 - aloft));
        pose.Lift(1.2f * hipHeight * MathF.Abs(up) + hipHeight * high);
        pose.Tilt(-0.65f * up);
        Arch(pose, 0.2f * high * high - 0.12f * MathF.Abs(up));
        CurlTail(pose, 0.4f * MathF.Abs(up) - 0.16f * high);
        Gape(pose, 0.85f * Wave.Plateau(0, 0.2f, 0.5f, 0.68f, arc));
        pose.TurnPair(Joint.HindLeft, 1.1f * high, 0, 0.4f * high);
        pose.TurnPair(Joint.ForeLeft, -1.2f * high, 0, 0.4f * high);
    }

    /// <summary>Humps the back above 0 and hollows it below.</summary>
    static void Arch(in Pose pose, float bend)
    {
        pose.Turn(Joint.Hips, -bend);
        pose.Turn(Joint.Chest, bend);
    }

    /// <summary>A wave from side to side that runs from the shoulders to the tip of the tail. The snout keeps its direction.</summary>
    static void Snake(in Pose pose, float phase, float width)
    {
        pose.Turn(Joint.Chest, 0, -width * Wave.Sin(phase));
        pose.Turn(Joint.Neck, 0, width * Wave.Sin(phase));
        pose.Turn(Joint.Hips, 0, width * Wave.Sin(phase));
        SwayTail(pose, phase - 0.15f, 3.5f * width);
    }

    static void Whip(in Pose pose, float phase, float height)
    {
        pose.Turn(Joint.Tail2, height * Wave.Sin(phase));
        pose.Turn(Joint.Tail3, 1.5f * height * Wave.Sin(phase - 0.18f));
    }

    /// <summary>Bends the tail, least at its root, because a thick tail would get a kink there.</summary>
    static void CurlTail(in Pose pose, float bend)
    {
        pose.Turn(Joint.Tail1, 0.6f * bend);
        pose.Turn(Joint.Tail2, 1.2f * bend);
        pose.Turn(Joint.Tail3, 1.5f * bend);
    }

    /// <summary>The head goes up as the jaw goes down, or the chin would plough the ground.</summary>
    static void Gape(in Pose pose, float open)
    {
        pose.Turn(Joint.Head, -0.5f * open);
        pose.Turn(Joint.Jaw, open);
    }
}
