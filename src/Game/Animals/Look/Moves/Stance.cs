/*
 * Turns a special ability into turns, shifts and scales of the joints. Hold picks one branch by
 * stance, and either poses the joints there or hands over to a helper, for Belly to Waddler. The
 * motion depends only on the seconds passed in, and nothing is kept between calls. How strongly it
 * shows is already in the pose's share.
 */
namespace Trovano;

/// <summary>
/// The pose of an animal's special ability, on top of its run: a charging animal lowers its head, a giraffe stumbles, a gliding one spreads
/// out, a seal slides, a pangolin rolls. The game decides how much of it is shown.
/// </summary>
public enum Stance : byte { Charge, Stumble, Glide, Slide, Roll, Balloon, Sail, Paddle, Dig, Wave, Umbrella, Cocoon, Flutter, Belly }

static class Stances
{
    public static void Hold(Stance stance, in Pose pose, float seconds)
    {
        switch (stance)
        {
            case Stance.Stumble:
                pose.Tilt(0.2f, 0, 0.16f * Wave.Sin(seconds * 1.8f));
                pose.Turn(Joint.Neck, 0.35f, 0.25f * Wave.Sin(seconds * 1.8f + 0.2f), 0.2f * Wave.Sin(seconds * 1.8f));
                pose.Turn(Joint.Head, -0.3f, 0, 0.3f * Wave.Sin(seconds * 1.8f + 0.4f));
                break;
            case Stance.Glide:
                pose.TurnPair(Joint.WingLeft, 0, 0, 0.12f + 0.04f * Wave.Sin(seconds));
                pose.TurnPair(Joint.ForeLeft, -0.9f, 0, 1.1f);
                pose.TurnPair(Joint.HindLeft, 0.9f, 0, 0.5f);
                pose.Turn(Joint.Neck, -0.15f);
                break;
            case Stance.Flutter:
                pose.TurnPair(Joint.WingLeft, 0.25f + 0.6f * Wave.Sin(seconds * 4), -1.3f);
                pose.Scale(Joint.WingLeft, new(1.7f));
                pose.Scale(Joint.WingRight, new(1.7f));
                pose.TurnPair(Joint.HindLeft, 0.7f + 0.1f * Wave.Sin(seconds * 3));
                pose.Lift(0.12f * Wave.Sin(seconds * 6 + 0.5f));
                pose.Tilt(-0.16f);
                break;
            case Stance.Belly: Waddler.LieDown(pose, seconds); break;
            case Stance.Slide:
                pose.Lift(-0.25f);
                pose.TurnPair(Joint.HindLeft, 1);
                pose.TurnPair(Joint.ForeLeft, -0.9f);
                pose.Turn(Joint.Neck, -0.25f);
                break;
            case Stance.Roll: Roll(pose, seconds); break;
            case Stance.Balloon:
                // Width and length swing against each other at a fixed height: 1.37 by 1.15 at the
                // peak, 1.27 by 1.25 half a beat later, with the sum staying at 2.52.
                pose.Scale(Joint.Root, new Vector3(1.32f + 0.05f * Wave.Sin(seconds * 3), 1.28f, 1.2f - 0.05f * Wave.Sin(seconds * 3)));
                pose.Turn(Joint.Tail1, 0, 0.7f * Wave.Sin(seconds * 5));
                break;
            case Stance.Sail:
                pose.Turn(Joint.Neck, -0.2f);
                pose.Turn(Joint.Tail1, 0.25f);
                break;
            case Stance.Paddle:
                // The roll has half the rate of the pitch, so the body leans to one side on one
                // stroke and to the other on the next.
                pose.Tilt(0.08f * Wave.Sin(seconds * 1.6f), 0, 0.1f * Wave.Sin(seconds * 0.8f));
                pose.TurnPair(Joint.ForeLeft, -0.3f, 0.7f * Wave.Sin(seconds * 1.6f), 0.3f);
                pose.Turn(Joint.Neck, 0.25f + 0.15f * Wave.Sin(seconds * 1.6f));
                break;
            case Stance.Dig: Dig(pose, seconds); break;
            case Stance.Wave: Snake(pose, seconds); break;
            case Stance.Umbrella: Float(pose, seconds); break;
            case Stance.Cocoon:
                pose.Scale(Joint.Root, new(0.72f, 1.15f, 0.8f));
                pose.Tilt(-0.5f, 0.5f * Wave.Sin(seconds * 1.5f), 0.1f * Wave.Sin(seconds * 4));
                break;
            // Charge has no case of its own and lands here, and so would a new stance that was
            // added without a case.
            default:
                pose.Tilt(0.1f);
                pose.Turn(Joint.Neck, 0.5f);
                pose.Turn(Joint.Head, 0.3f);
                pose.TurnPair(Joint.EarLeft, 0, 0, -0.8f);
                pose.Turn(Joint.Tail1, 0.6f);
                break;
        }
    }

    /// <summary>Rolled up, with the legs inside, it turns over and over.</summary>
    static void Roll(in Pose pose, float seconds)
    {
        // Must be a whole number, because the time wraps every second: at full share 2 turns end
        // where they began, while 1.5 would make the ball jump by half a turn.
        const float turnsASecond = 2;
        const float hidden = 0.05f, tucked = 0.5f;
        pose.Turn(Joint.Neck, 1.3f);
        pose.Turn(Joint.Head, 0.9f);
        // A positive pitch lifts a tail, so these curl it under: -1.3, -1 and -0.8 add up to -3.1
        // radians, about half a turn.
        pose.Turn(Joint.Tail1, -1.3f);
        pose.Turn(Joint.Tail2, -1);
        pose.Turn(Joint.Tail3, -0.8f);
        pose.Scale(Joint.Neck, new(tucked));
        pose.Scale(Joint.Tail1, new(tucked));
        foreach (var leg in (ReadOnlySpan<Joint>)[Joint.HindLeft, Joint.MidLeft, Joint.ForeLeft])
        {
            pose.Scale(leg, new(hidden));
            pose.Scale(JointTree.Mirrored(leg), new(hidden));
        }
        // Shorter than it is high, so that it is about round, and down on the ground.
        pose.Tumble(seconds % 1 * turnsASecond * MathF.Tau, new(0.88f, 1.12f, 0.68f));
        pose.Lift(-0.25f);
    }

    /// <summary>Up to its neck in the ground, with both paws before its nose.</summary>
    static void Dig(in Pose pose, float seconds)
    {
        pose.Lift(-1.3f);
        pose.Tilt(0.12f + 0.05f * Wave.Sin(seconds * 4), 0, 0.05f * Wave.Sin(seconds * 2));
        // The paws are turned singly and not with TurnPair, because they alternate: when the left
        // is at -0.6, the right is at -2.
        pose.Turn(Joint.ForeLeft, -1.3f + 0.7f * Wave.Sin(seconds * 3));
        pose.Turn(Joint.ForeRight, -1.3f - 0.7f * Wave.Sin(seconds * 3));
    }

    /// <summary>A wave runs along the back, each part after the one before it.</summary>
    static void Snake(in Pose pose, float seconds)
    {
        float phase = seconds * 1.1f;
        // From 0.25 cycles ahead at the neck to 0.7 behind at the last part of the tail, nearly
        // one whole wave lies along the body. At 1.1 cycles a second a bend takes about 0.86
        // seconds to run down it.
        pose.Turn(Joint.Neck, 0, 0.35f * Wave.Sin(phase + 0.25f));
        pose.Turn(Joint.Chest, 0, 0.22f * Wave.Sin(phase));
        pose.Turn(Joint.Hips, 0, 0.22f * Wave.Sin(phase - 0.25f));
        pose.Turn(Joint.Tail1, 0, 0.4f * Wave.Sin(phase - 0.4f));
        pose.Turn(Joint.Tail2, 0, 0.5f * Wave.Sin(phase - 0.55f));
        pose.Turn(Joint.Tail3, 0, 0.5f * Wave.Sin(phase - 0.7f));
    }

    /// <summary>Floats with all arms spread out.</summary>
    static void Float(in Pose pose, float seconds)
    {
        // One breath drives body and arms together: at 0.12 the body is scaled to 1.18 wide and
        // 0.88 high with the arms at -0.33, at -0.12 to 1.06 and 0.96 with the arms at -0.57.
        float breath = 0.12f * Wave.Sin(seconds);
        pose.Scale(Joint.Root, new(1.12f + breath / 2, 0.92f - breath / 3, 1.12f + breath / 2));
        foreach (var arm in (ReadOnlySpan<Joint>)[Joint.HindLeft, Joint.MidLeft, Joint.ForeLeft, Joint.WingLeft]) pose.TurnPair(arm, 0, 0, -0.45f + breath);
    }
}
