namespace Trovano;

/// <summary>The rider's body in each moment of a run. The model stands with its arms hanging. The left hand swings the lasso.</summary>
static class RiderPoses
{
    const float Grown = 1.45f, HipHeight = 0.46f * Grown, LongerInTheSaddle = 1.2f;

    /// <summary>
    /// Makes the body larger below the head. The head has the right size for a face, but in a run, seen from behind and above, it would
    /// hide the whole body.
    /// </summary>
    public static void StandOut(in Pose pose)
    {
        pose.Scale(Joint.Root, new(Grown));
        pose.Scale(Joint.Head, new(1 / Grown));
    }

    /// <summary>One leap of the steed in each cycle: the body bends, and then straightens.</summary>
    public static void Ride(Sitting sitting, in Pose pose, float phase)
    {
        float rock = Wave.Sin(phase);
        Sit(sitting, pose, rock);
        pose.Lift(0.07f * MathF.Abs(Wave.Sin(phase * 0.5f)));
        pose.Turn(Joint.Chest, 0.2f + 0.12f * rock);
        pose.Turn(Joint.Head, -0.24f - 0.1f * Wave.Sin(phase + 0.1f));
        pose.Shift(PersonJoint.Hat, new(0, 0.015f * MathF.Max(0, Wave.Sin(phase - 0.15f)), 0));
        // The right hand holds the mane.
        pose.Turn(Joint.ForeRight, -0.95f - 0.12f * rock, 0, -0.25f);
        pose.Turn(Joint.ForeRightKnee, -0.35f);
        pose.Turn(Joint.ForeLeft, -0.7f - 0.12f * rock, 0, 0.2f);
        pose.Turn(Joint.ForeLeftKnee, -0.4f);
        // What streams back from an upright body would stand up from one that lies.
        Flutter(pose, phase, sitting == Sitting.Lying ? 0.1f : 1);
    }

    static void Sit(Sitting sitting, in Pose pose, float rock)
    {
        switch (sitting)
        {
            case Sitting.Standing:
                pose.TurnPair(Joint.HindLeft, -0.35f - 0.1f * rock, 0, 0.34f);
                pose.TurnPair(Joint.HindLeftKnee, 0.6f + 0.2f * rock);
                pose.Lift(-0.1f - 0.04f * rock);
                pose.Turn(Joint.Hips, 0.1f, 0.5f);
                pose.Turn(Joint.Head, 0, -0.35f);
                break;
            case Sitting.Lying:
                pose.Lift(-HipHeight + 0.1f);
                pose.Turn(Joint.Hips, 0.9f);
                pose.TurnPair(Joint.HindLeft, 0.25f + 0.08f * rock, 0, 0.3f);
                pose.TurnPair(Joint.HindLeftKnee, 0.35f);
                pose.Turn(Joint.Head, -0.75f);
                break;
            case Sitting.OnFoot:
                pose.Turn(Joint.HindLeft, -0.25f - 0.85f * rock);
                pose.Turn(Joint.HindRight, -0.25f + 0.85f * rock);
                pose.Turn(Joint.HindLeftKnee, 0.75f + 0.6f * rock);
                pose.Turn(Joint.HindRightKnee, 0.75f - 0.6f * rock);
                pose.Turn(Joint.Head, -0.15f);
                break;
            default:
                bool wide = sitting == Sitting.Wide;
                pose.Lift(-HipHeight);
                // The legs are longer than on foot. Otherwise only the boots could be seen below the coat.
                pose.Scale(Joint.HindLeft, new(LongerInTheSaddle));
                pose.Scale(Joint.HindRight, new(LongerInTheSaddle));
                pose.Shift(Joint.HindLeft, new(-0.06f, 0.05f, 0));
                pose.Shift(Joint.HindRight, new(0.06f, 0.05f, 0));
                pose.TurnPair(Joint.HindLeft, wide ? -0.6f : -0.35f, 0, wide ? 0.95f : 0.66f);
                pose.TurnPair(Joint.HindLeftKnee, 0.3f + 0.08f * rock, 0, wide ? -0.2f : -0.4f);
                break;
        }
    }

    /// <summary>Moves scarf, braid and cape. In the wind they stream, without it they hang.</summary>
    public static void Flutter(in Pose pose, float phase, float wind)
    {
        float hang = -1.25f * (1 - wind), wave = 0.06f + 0.18f * wind;
        pose.Turn(Joint.Tail1, hang + wave * Wave.Sin(phase), 0.7f * wave * Wave.Sin(phase));
        pose.Turn(Joint.Tail2, wave * 1.2f * Wave.Sin(phase - 0.2f), wave * Wave.Sin(phase - 0.22f));
        pose.Turn(Joint.Tail3, wave * 1.4f * Wave.Sin(phase - 0.4f), wave * Wave.Sin(phase - 0.44f));
        pose.Turn(Joint.Spare1, 0.75f * wind + wave * Wave.Sin(phase - 0.1f), 0, wave * Wave.Sin(phase - 0.2f));
        pose.Turn(Joint.Spare2, 0.3f * wind + wave * Wave.Sin(phase - 0.3f), 0, wave * Wave.Sin(phase - 0.4f));
        pose.Turn(Joint.WingLeft, 0.7f * wind + wave * Wave.Sin(phase - 0.1f));
        pose.Turn(Joint.WingLeftTip, 0.3f * wind + wave * 1.3f * Wave.Sin(phase - 0.3f));
    }

    /// <summary>The arm that swings the lasso overhead, in addition to the pose of riding or flying.</summary>
    public static void Swing(in Pose pose, float phase)
    {
        // The shoulder moves too, because the short arm alone would not get past the head.
        pose.Shift(Joint.ForeLeft, new(-0.06f, 0.07f, 0));
        pose.Scale(Joint.ForeLeft, new(1.15f));
        pose.Turn(Joint.ForeLeft, 0.7f + 0.16f * Wave.Cos(phase), 0, -1.85f + 0.14f * Wave.Sin(phase));
        pose.Turn(Joint.ForeLeftKnee, 0.4f + 0.12f * Wave.Sin(phase), 0, -0.25f + 0.12f * Wave.Cos(phase));
        pose.Turn(Joint.Chest, 0, 0, -0.05f + 0.03f * Wave.Sin(phase));
    }

    /// <summary>Makes an arm longer, because it is too short to be seen beside the head.</summary>
    static void Reach(in Pose pose, Joint arm)
    {
        pose.Shift(arm, new(arm == Joint.ForeLeft ? -0.04f : 0.04f, 0.02f, 0.04f));
        pose.Scale(arm, new(1.25f));
    }

    /// <summary>Breathes, sways from one foot to the other, and looks about.</summary>
    public static void Stand(in Pose pose, float seconds)
    {
        float breath = Wave.Sin(seconds * 0.6f), sway = Wave.Sin(seconds * 0.2f), look = Wave.Plateau(0.5f, 0.55f, 0.8f, 0.88f, seconds / 5 % 1);
        pose.Squash(0.012f * breath);
        pose.Turn(Joint.Hips, 0, 0.06f * sway, 0.04f * sway);
        pose.TurnPair(Joint.HindLeft, 0, 0.18f, 0.05f);
        pose.Turn(Joint.HindLeft, 0, 0, -0.04f * sway);
        pose.Turn(Joint.HindRight, 0, 0, -0.04f * sway);
        pose.Turn(Joint.Head, 0.025f * breath - 0.03f, 0.3f * look, -0.09f * sway);
        pose.TurnPair(Joint.ForeLeft, -0.12f, 0, 0.1f + 0.04f * breath);
        pose.TurnPair(Joint.ForeLeftKnee, -0.4f - 0.05f * breath);
        Expression.Blink(pose, seconds);
        Flutter(pose, seconds * 0.8f, 0.15f);
    }

    public static void SitStill(in Pose pose, float seconds)
    {
        StandOut(pose);
        Sit(Sitting.Astride, pose, 0);
        float swing = Wave.Sin(seconds * 0.6f);
        pose.Turn(Joint.HindLeftKnee, 0.2f * swing);
        pose.Turn(Joint.HindRightKnee, -0.2f * swing);
        pose.Turn(Joint.Head, 0.03f * swing, 0.3f * Wave.Sin(seconds * 0.2f));
        Expression.Blink(pose, seconds);
        pose.TurnPair(Joint.ForeLeft, -0.55f);
        pose.TurnPair(Joint.ForeLeftKnee, -0.3f);
        Flutter(pose, seconds * 0.8f, 0.2f);
    }

    /// <summary>Is eager to ride: waves at the player, and a little later hops twice on the spot.</summary>
    public static void Pose(in Pose pose, float seconds)
    {
        float moment = seconds % 5, wave = Wave.Plateau(0.2f, 0.5f, 1.9f, 2.3f, moment), eager = Wave.Plateau(3.3f, 3.5f, 4.3f, 4.5f, moment);
        float hop = eager * MathF.Abs(Wave.Sin((moment - 3.5f) * 1.25f));
        Stand(pose, seconds);
        Reach(pose.By(wave), Joint.ForeRight);
        pose.Turn(Joint.ForeRight, 0, -0.3f * wave, 1.15f * wave);
        pose.Turn(Joint.ForeRightKnee, 0.4f * wave, 0, (0.6f + 0.35f * Wave.Sin(seconds * 2.2f)) * wave);
        pose.Turn(Joint.Chest, 0, 0, 0.08f * wave);
        pose.Turn(Joint.Head, 0, 0, 0.14f * wave);

        pose.Lift(0.16f * hop);
        pose.Squash(0.07f * eager - 0.11f * hop);
        pose.TurnPair(Joint.ForeLeft, -0.2f * eager, 0, 0.5f * hop);
        pose.TurnPair(Joint.ForeLeftKnee, -0.9f * eager);
        pose.TurnPair(Joint.HindLeftKnee, 0.5f * hop);
        Expression.Laugh(pose.By(wave));
        Expression.Dare(pose.By(eager));
    }

    /// <summary>Off the steed with a push, then flat in the air like an arrow.</summary>
    public static void Jump(in Pose pose, float seconds)
    {
        Fly(pose, seconds);
        Expression.Laugh(pose);
    }

    static void Fly(in Pose pose, float seconds)
    {
        float push = Wave.Hill(seconds / 0.35f), fly = Wave.Ramp(0.1f, 0.5f, seconds), paddle = 0.14f * Wave.Sin(seconds * 1.5f);
        pose.Lift(-0.35f * fly);
        pose.Turn(Joint.Root, -0.2f * push + 0.55f * fly);
        // One knee drawn up, the other leg trailing.
        pose.Turn(Joint.HindLeft, -1.2f * fly - 0.3f * push + paddle, 0, -0.2f * fly);
        pose.Turn(Joint.HindRight, 0.55f * fly + 0.5f * push - paddle, 0, 0.2f * fly);
        pose.Turn(Joint.HindLeftKnee, 1.3f * fly);
        pose.Turn(Joint.HindRightKnee, 0.5f * fly);
        pose.Turn(Joint.Head, -0.55f * fly);
        pose.Turn(Joint.ForeRight, 0.4f * fly, 0, 1.1f * fly);
        pose.Turn(Joint.ForeLeft, -0.7f * fly);
        pose.Turn(PersonJoint.Hat, (-0.08f + 0.04f * Wave.Sin(seconds * 3)) * fly);
        Flutter(pose, seconds * 3, 1);
    }

    /// <summary>The loop flies from the hand; the arm follows it, and the legs swing out behind.</summary>
    public static void Cast(in Pose pose, float seconds)
    {
        float thrown = Wave.Ramp(0, 0.08f, seconds);
        Fly(pose, 0.6f);
        pose.Turn(Joint.Root, 0.25f * thrown);
        pose.Turn(Joint.Chest, 0, 0.45f * thrown);
        pose.Turn(Joint.Head, -0.15f * thrown, -0.25f * thrown);
        pose.Turn(Joint.HindLeft, 1.2f * thrown);
        Reach(pose.By(thrown), Joint.ForeLeft);
        pose.Turn(Joint.ForeLeft, -1.6f * thrown);
        Expression.Dare(pose);
    }

    /// <summary>The rope pulls the rider along, with his legs behind him.</summary>
    public static void Haul(in Pose pose, float seconds)
    {
        pose.Turn(Joint.Root, 0.9f);
        pose.Lift(-0.2f);
        pose.TurnPair(Joint.ForeLeft, -2.1f);
        pose.TurnPair(Joint.HindLeft, 0.3f + 0.1f * Wave.Sin(seconds * 6));
        pose.Turn(Joint.Head, -0.8f);
        Expression.Dare(pose);
        Flutter(pose, seconds * 5, 1);
    }

    /// <summary>Drops into the saddle with a bounce and throws up an arm.</summary>
    public static void Land(Sitting sitting, in Pose pose, float arc)
    {
        float spring = MathF.Exp(-3.5f * arc) * Wave.Cos(arc * 1.5f), cheer = Wave.Plateau(0.05f, 0.3f, 0.6f, 1, arc);
        Ride(sitting, pose, arc * 2);
        pose.Squash(0.22f * spring);
        pose.Turn(Joint.ForeRight, 1.1f * cheer, 0, 1.75f * cheer);
        pose.Turn(Joint.Chest, -0.3f * cheer);
        pose.Shift(PersonJoint.Hat, new(0, 0.04f * Wave.Hill(arc), 0));
        Expression.Beam(pose.By(cheer));
    }

    /// <summary>
    /// Over the animal's head in a somersault, and then flat on the belly, across the track. Seen from his feet he would seem to hover.
    /// </summary>
    public static void FallAhead(in Pose pose, float seconds)
    {
        const float across = 1.1f, feetToBelt = 0.9f;
        float roll = Wave.Ramp(0, 0.65f, seconds), flat = Wave.Ramp(0.45f, 0.7f, seconds), bounce = Wave.Hill((seconds - 0.65f) / 0.3f);
        float turned = (MathF.Tau + 1.45f) * roll;
        pose.Turn(Joint.Root, turned, across * flat);
        pose.Shift(new(-feetToBelt * MathF.Sin(across * flat), 0, 0));
        // The body turns about the feet, so without this the head would be in the ground when it is upside down.
        pose.Lift(1.3f * MathF.Max(0, -MathF.Cos(turned)));
        pose.Shift(new(0, 1.1f * Wave.Hill(seconds / 0.65f) + 0.24f * flat + 0.15f * bounce, 0.5f * roll));
        pose.TurnPair(Joint.HindLeft, -1 * Wave.Hill(seconds / 0.6f) + 0.15f * flat, 0, 0.35f * flat);
        pose.TurnPair(Joint.HindLeftKnee, 0.8f * Wave.Hill(seconds / 0.6f) + (0.5f + 0.4f * bounce) * flat);
        pose.TurnPair(Joint.ForeLeft, -2.3f * flat, 0, 1.3f - 0.7f * flat);
        pose.Turn(Joint.Head, -0.35f);
        if (flat < 0.5f) Expression.Gasp(pose);
        else Expression.Wince(pose);
        pose.Shift(PersonJoint.Hat, new(0, 0.35f * Wave.Hill((seconds - 0.2f) / 0.6f), 0));
        Flutter(pose, seconds * 2, 1 - 0.7f * flat);
    }

    /// <summary>Against a wall, with arms and legs spread, and then down on the back.</summary>
    public static void FallBack(in Pose pose, float seconds)
    {
        float splat = Wave.Plateau(0, 0.05f, 0.35f, 0.5f, seconds), down = Wave.Ramp(0.35f, 0.8f, seconds), bounce = Wave.Hill((seconds - 0.8f) / 0.25f);
        pose.Turn(Joint.Root, -1.5f * down);
        pose.Shift(new(0, 0.35f * (1 - down) + 0.36f * down + 0.1f * bounce, -0.7f * down));
        pose.Scale(Joint.Root, new(1 + 0.15f * splat, 1 + 0.1f * splat, 1 - 0.45f * splat));
        pose.TurnPair(Joint.ForeLeft, 0, 0, 1.5f * splat + 1.1f * down);
        pose.TurnPair(Joint.HindLeft, -0.25f * bounce, 0, 0.6f * splat + 0.3f * down);
        pose.Turn(Joint.Head, 0, 0.3f * Wave.Sin(seconds * 0.7f) * down);
        Expression.Wince(pose);
        Flutter(pose, seconds, 0.3f);
    }

    /// <summary>Both arms up, and up again.</summary>
    public static void Cheer(in Pose pose, float arc)
    {
        float hop = Wave.Hill(arc * 2 % 1), land = Wave.Hill((arc * 2 + 0.15f) % 1 / 0.3f);
        pose.Lift(0.6f * hop);
        pose.Squash(0.12f * land - 0.08f * hop);
        Reach(pose, Joint.ForeLeft);
        Reach(pose, Joint.ForeRight);
        pose.TurnPair(Joint.ForeLeft, -0.15f, 0, 1.2f + 0.25f * hop);
        pose.TurnPair(Joint.ForeLeftKnee, 0, 0, 0.2f);
        pose.TurnPair(Joint.HindLeft, 0.2f * hop, 0, 0.45f * hop);
        pose.TurnPair(Joint.HindLeftKnee, 0.9f * hop);
        pose.Turn(Joint.Head, -0.12f, 0, 0.08f * Wave.Sin(arc));
        Expression.Beam(pose);
        pose.Shift(PersonJoint.Hat, new(0, 0.03f * hop, 0));
        Flutter(pose, arc * 2, 0.4f);
    }
}
