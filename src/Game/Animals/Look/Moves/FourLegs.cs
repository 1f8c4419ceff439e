namespace Trovano;

/// <summary>The moves of four-legged animals. They gallop; heavy ones lumber, with lower leaps and one leg after another.</summary>
sealed class FourLegs(Species species, bool heavy) : Movement(species)
{
    const float WalkReach = 0.42f, WalkGround = 0.62f;

    readonly float reach = (heavy ? 0.6f : 0.92f) * species.Energy;
    readonly float ground = heavy ? 0.24f : 0.2f;

    // When each foot comes down: hind left and right, fore left and right.
    readonly float[] beats = heavy ? [0, 0.2f, 0.48f, 0.7f] : [0, 0.13f, 0.5f, 0.63f];

    /// <summary>
    /// How far the neck goes down when the animal kicks. A head that sits right on the shoulders goes up instead, or it would hit the
    /// ground.
    /// </summary>
    readonly float duck = species.Neck is { IsLong: true } neck ? MathF.Min(0.5f, 0.8f / neck.Length) : -0.15f;

    public override float RunLength => Step.Length(hipHeight, reach, ground);
    public override float WalkLength => Step.Length(hipHeight, WalkReach, WalkGround);

    public override void Run(in Pose pose, float phase)
    {
        Legs(pose, phase, beats, reach, (heavy ? 0.8f : 1.05f) * energy, ground);
        // The legs reach farther out than in. Otherwise they would be a tangle below the belly.
        pose.TurnPair(Joint.HindLeft, 0.2f * reach);
        pose.TurnPair(Joint.ForeLeft, -0.3f * reach);
        // Two leaps a cycle: off the hind legs with the body long, off the forelegs with it gathered.
        float bounce = (heavy ? 0.05f : 0.1f) * hipHeight * energy, swing = (heavy ? 0.05f : 0.09f) * energy;
        pose.Lift(bounce * (1 + Wave.Cos(2 * (phase - 0.45f))) + (heavy ? 0 : bounce * Wave.Sin(phase - 0.7f)));
        pose.Tilt(swing * Wave.Sin(phase - 0.45f));
        float gathered = (heavy ? 0.03f : 0.12f) * energy * Wave.Cos(phase - 0.95f);
        pose.Turn(Joint.Hips, -gathered);
        pose.Turn(Joint.Chest, gathered * 0.8f);
        // The head stays where it looks while the body rocks below it.
        pose.Turn(Joint.Neck, -swing * 1.1f * Wave.Sin(phase - 0.4f) - gathered * 0.5f + 0.3f * MathF.Max(0, duck) * Wave.Cos(phase - 0.6f));
        pose.Turn(Joint.Head, -swing * 0.6f * Wave.Sin(phase - 0.3f));
        pose.Turn(Joint.Tail1, 0.3f + 0.2f * Wave.Sin(phase - 0.2f));
        pose.Turn(Joint.Tail2, 0.12f + 0.2f * Wave.Sin(phase - 0.35f));
        pose.Turn(Joint.Tail3, 0.2f * Wave.Sin(phase - 0.5f));
        SwayTail(pose, phase * 0.5f, 0.25f);
        Ears(pose, phase - 0.15f, heavy ? 0.32f : 0.16f);
        Trunk(pose, phase);
    }

    public override void Walk(in Pose pose, float phase)
    {
        Legs(pose, phase, [0, 0.5f, 0.25f, 0.75f], WalkReach, 0.55f, WalkGround);
        pose.Lift(0.018f * hipHeight * Wave.Cos(phase * 2));
        pose.Tilt(0, 0, 0.025f * Wave.Sin(phase));
        pose.Turn(Joint.Hips, 0, 0.05f * Wave.Sin(phase));
        pose.Turn(Joint.Chest, 0, -0.04f * Wave.Sin(phase));
        pose.Turn(Joint.Neck, 0.05f * Wave.Sin(phase * 2 + 0.1f));
        pose.Turn(Joint.Head, -0.03f * Wave.Sin(phase * 2));
        SwayTail(pose, phase, 0.22f);
        Ears(pose, phase, 0.08f);
        Trunk(pose, phase * 0.5f);
    }

    /// <summary>Lies down for it, with its legs folded.</summary>
    public override void Doze(in Pose pose, float seconds)
    {
        base.Doze(pose, seconds);
        pose.Lift(-0.62f * hipHeight);
        pose.TurnPair(Joint.ForeLeft, -1.3f);
        pose.TurnPair(Joint.HindLeft, -1.3f, 0, 0.25f);
    }

    public static void Legs(in Pose pose, float phase, ReadOnlySpan<float> beats, float reach, float fold, float ground)
    {
        Leg(pose, Joint.HindLeft, Step.At(phase - beats[0], reach, fold, ground));
        Leg(pose, Joint.HindRight, Step.At(phase - beats[1], reach, fold, ground));
        Leg(pose, Joint.ForeLeft, Step.At(phase - beats[2], reach, fold * 1.1f, ground));
        Leg(pose, Joint.ForeRight, Step.At(phase - beats[3], reach, fold * 1.1f, ground));
    }

    static void Leg(in Pose pose, Joint hip, Step step)
    {
        pose.Turn(hip, step.Hip);
        pose.Turn(hip + 1, step.Knee);
    }

    // Only elephants have a trunk. Other animals have nothing on these joints.
    static void Trunk(in Pose pose, float phase)
    {
        pose.Turn(Joint.Spare1, 0.1f * Wave.Sin(phase), 0.1f * Wave.Sin(phase * 0.5f));
        pose.Turn(Joint.Spare2, 0.16f * Wave.Sin(phase - 0.15f), 0.16f * Wave.Sin(phase * 0.5f - 0.1f));
        pose.Turn(Joint.Spare3, 0.2f * Wave.Sin(phase - 0.3f));
    }

    static void RaiseTrunk(in Pose pose, float share)
    {
        for (var joint = Joint.Spare1; joint <= Joint.Spare3; joint++) pose.Turn(joint, -0.4f * share);
    }

    public override void Buck(in Pose pose, float arc)
    {
        // Up on the hind legs first, then over on the forelegs with a kick behind.
        float rear = Wave.Hill(arc / 0.45f), kick = Wave.Hill((arc - 0.35f) / 0.65f);
        pose.Tilt(0.46f * kick - 0.55f * rear, 0.12f * Wave.Sin(arc), 0.1f * Wave.Sin(arc));
        pose.Lift(0.14f * hipHeight * (rear + kick));
        pose.Turn(Joint.Hips, 0.1f * kick);
        pose.Turn(Joint.Neck, 0.15f * rear + duck * kick);
        pose.Turn(Joint.Head, -0.1f * rear - (0.2f + 0.6f * duck) * kick);
        pose.Turn(Joint.Jaw, 0.4f * rear);
        // The two legs of a pair move differently. Side by side they would look like one thick leg.
        pose.Turn(Joint.HindLeft, 0.2f * rear + 1.2f * kick);
        pose.Turn(Joint.HindRight, 0.65f * rear + 0.6f * kick);
        pose.TurnPair(Joint.HindLeftKnee, 0.3f * Wave.Hill(arc / 0.6f) - 0.1f * kick);
        pose.Turn(Joint.ForeLeft, -1.3f * rear - 0.8f * kick);
        pose.Turn(Joint.ForeRight, -0.6f * rear - 0.2f * kick);
        pose.Turn(Joint.ForeLeftKnee, 0.8f * rear);
        pose.Turn(Joint.ForeRightKnee, 1.3f * rear);
        pose.Turn(Joint.Tail1, 0.3f * rear + 0.6f * kick);
        pose.Turn(Joint.Tail2, 0.3f * kick);
        RaiseTrunk(pose, rear + 0.6f * kick);
        pose.TurnPair(Joint.EarLeft, -0.5f);
    }

    public override void Leap(in Pose pose, float arc)
    {
        // It crouches, pushes off with the forelegs tucked, flies at full stretch, and lands on the forelegs with the hind ones gathered.
        float aloft = Wave.Plateau(0, 0.12f, 0.88f, 1, arc), up = (1 - 2 * arc) * aloft;
        float tucked = Wave.Plateau(0, 0.12f, 0.25f, 0.5f, arc),
            stretched = Wave.Hill((arc - 0.2f) / 0.75f), gathered = Wave.Plateau(0.6f, 0.84f, 0.88f, 1, arc);
        float trailing = Wave.Plateau(0, 0.4f, 0.55f, 0.85f, arc);
        pose.Squash(0.17f * (1 - aloft));
        pose.Scale(Joint.Root, new(1, 1 - 0.05f * trailing, 1 + 0.1f * trailing));
        pose.Tilt(-0.8f * up);
        pose.Turn(Joint.Hips, 0.12f * trailing - 0.2f * gathered);
        pose.Turn(Joint.Neck, 0.3f * up + 0.2f * (1 - aloft));
        pose.Turn(Joint.Head, 0.2f * up - 0.15f * stretched);
        pose.TurnPair(Joint.HindLeft, 1.1f * trailing + 0.3f * tucked - 0.6f * gathered);
        pose.TurnPair(Joint.HindLeftKnee, 1.1f * gathered);
        pose.TurnPair(Joint.ForeLeft, -0.85f * tucked - 1.15f * stretched);
        pose.TurnPair(Joint.ForeLeftKnee, 1.7f * tucked);
        pose.Turn(Joint.ForeRight, 0.4f * aloft);
        pose.Turn(Joint.HindRight, -0.35f * aloft);
        RaiseTrunk(pose, stretched);
        pose.Turn(Joint.Tail1, 0.6f * stretched + 0.4f * gathered);
        pose.TurnPair(Joint.EarLeft, -0.5f * up);
    }
}
