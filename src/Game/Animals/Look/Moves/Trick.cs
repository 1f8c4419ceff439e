/*
 * Poses an animal for a short show, such as a roar or a stretch. Play picks the move, and arc says
 * how much of it is over, from 0 to 1. A move turns arc into a few strengths with Wave, multiplies
 * them by its angles in radians and hands these to the pose. Nothing is kept between calls, so a
 * move depends on arc alone.
 */
namespace Trovano;

/// <summary>The trick that an animal shows in the zoo now and then.</summary>
public enum Trick : byte { Graze, Roar, Trumpet, Rear, Bow, Peck, Flap, Snap, Shake, Whirl, Stretch }

static class Tricks
{
    /// <summary>
    /// The moves below count their waves per trick, not per second: over this length, the 24 shakes
    /// of Roar come at 10 a second.
    /// </summary>
    public const float Seconds = 2.4f;

    public static void Play(Trick trick, in Pose pose, float arc)
    {
        switch (trick)
        {
            case Trick.Graze: Grazing.Graze(pose, arc); break;
            case Trick.Roar: Roar(pose, arc); break;
            case Trick.Trumpet: Trumpet(pose, arc); break;
            case Trick.Rear: Rear(pose, arc); break;
            case Trick.Bow: Bow(pose, arc); break;
            case Trick.Peck: Peck(pose, arc); break;
            case Trick.Flap: Flap(pose, arc); break;
            case Trick.Snap: Snap(pose, arc); break;
            // The turn is one whole circle, reached at arc 0.8 and held from there. A full circle
            // looks like none, so the animal ends facing as it began.
            case Trick.Whirl: pose.Turn(Joint.Root, 0, MathF.Tau * Wave.Ramp(0.1f, 0.8f, arc)); pose.Lift(0.8f * Wave.Hill(arc)); break;
            case Trick.Stretch: Stretch(pose, arc); break;
            // Trick.Shake has no case of its own and comes here, as would a new trick until it
            // gets one.
            default: Shake(pose, arc); break;
        }
    }

    static void Roar(in Pose pose, float arc)
    {
        // The breath fades out from 0.25 to 0.36 while the roar swells from 0.26 to 0.36, so the
        // neck swings from -0.35 over to 0.12 without stopping at rest.
        float breath = Wave.Plateau(0, 0.22f, 0.25f, 0.36f, arc), roar = Wave.Plateau(0.26f, 0.36f, 0.78f, 1, arc);
        float shake = Wave.Sin(arc * 24) * roar;
        pose.Turn(Joint.Chest, -0.14f * breath + 0.04f * roar);
        pose.Turn(Joint.Neck, -0.35f * breath + 0.12f * roar);
        pose.Turn(Joint.Head, -0.2f * breath - 0.25f * roar, 0.05f * shake, 0.05f * shake);
        pose.Turn(Joint.Jaw, 0.7f * roar);
        pose.TurnPair(Joint.ForeLeft, -0.2f * roar);
        pose.Turn(Joint.Tail1, 0.5f * roar, 0.2f * shake);
    }

    static void Trumpet(in Pose pose, float arc)
    {
        float up = Wave.Plateau(0.05f, 0.3f, 0.75f, 1, arc), quiver = Wave.Sin(arc * 16) * up;
        pose.Tilt(-0.12f * up);
        pose.Turn(Joint.Neck, -0.2f * up);
        pose.Turn(Joint.Spare1, -1.1f * up);
        pose.Turn(Joint.Spare2, -0.9f * up + 0.05f * quiver);
        pose.Turn(Joint.Spare3, -0.6f * up + 0.1f * quiver);
        pose.TurnPair(Joint.EarLeft, 0, -0.7f * up + 0.15f * quiver);
        pose.Turn(Joint.ForeRight, -0.8f * up);
        pose.Turn(Joint.ForeRightKnee, 0.9f * up);
        pose.Turn(Joint.Tail1, 0.6f * up);
    }

    static void Rear(in Pose pose, float arc)
    {
        float up = Wave.Plateau(0, 0.28f, 0.6f, 0.85f, arc), paddle = Wave.Sin(arc * 5) * up;
        pose.Tilt(-0.75f * up);
        pose.Lift(0.42f * up);
        // Hip and knee together turn 0.77 against the body's tilt of 0.75, so the lower hind legs
        // stay nearly upright while the body rears.
        pose.TurnPair(Joint.HindLeft, 0.62f * up);
        pose.TurnPair(Joint.HindLeftKnee, 0.15f * up);
        pose.Turn(Joint.ForeLeft, -0.6f * up + 0.5f * paddle);
        pose.Turn(Joint.ForeRight, -0.6f * up - 0.5f * paddle);
        pose.TurnPair(Joint.ForeLeftKnee, 1.1f * up);
        pose.Turn(Joint.Neck, 0.35f * up);
        pose.Turn(Joint.Tail1, -0.3f * up);
    }

    static void Bow(in Pose pose, float arc)
    {
        float down = Wave.Plateau(0, 0.3f, 0.72f, 1, arc);
        pose.Turn(Joint.Chest, 0.16f * down);
        pose.Turn(Joint.Neck, 1.25f * down);
        pose.Turn(Joint.Head, -0.25f * down + 0.08f * Wave.Sin(arc * 6) * down);
        pose.TurnPair(Joint.ForeLeft, -0.1f * down, 0, 0.3f * down);
        // Three whole cycles start and end at 0, so this needs no fading by the bow.
        pose.Turn(Joint.Tail1, 0, 0.5f * Wave.Sin(arc * 3));
    }

    static void Peck(in Pose pose, float arc)
    {
        // Cutting off the lower half of each wave leaves a pause between pecks. They peak near arc
        // 0.09, 0.34, 0.59 and 0.84, but the first is faint, because the animal is only beginning
        // to bend down.
        float down = Wave.Plateau(0.05f, 0.2f, 0.8f, 0.95f, arc), peck = MathF.Max(0, Wave.Sin(arc * 4 - 0.1f)) * down;
        pose.Tilt(0.25f * down);
        pose.Turn(Joint.Neck, 1.5f * down + 0.25f * peck);
        pose.Turn(Joint.Head, 0.35f * down + 0.2f * peck);
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.3f * peck);
        pose.Turn(Joint.Tail1, 0.4f * down);
    }

    static void Flap(in Pose pose, float arc)
    {
        float open = Wave.Plateau(0, 0.15f, 0.85f, 1, arc), beat = Wave.Sin(arc * 5) * open;
        pose.Lift(0.25f * MathF.Max(0, beat));
        pose.TurnPair(Joint.WingLeft, 0, 0, 0.7f * open + 0.6f * beat);
        pose.TurnPair(Joint.WingLeftTip, 0, 0, 0.3f * open + 0.5f * Wave.Sin(arc * 5 - 0.16f) * open);
        pose.Tilt(-0.25f * open);
        pose.Turn(Joint.Neck, -0.2f * open);
        pose.Turn(Joint.Jaw, 0.4f * open);
    }

    static void Snap(in Pose pose, float arc)
    {
        // No plateau is needed here: at arc 0 and 1 the shifted wave is below 0 and is cut off, so
        // the jaw starts and ends shut after three bites.
        float bite = MathF.Max(0, Wave.Sin(arc * 3 - 0.1f));
        pose.Turn(Joint.Head, -0.35f * bite, 0.25f * Wave.Sin(arc * 1.5f));
        pose.Turn(Joint.Jaw, 0.45f * bite);
        pose.Turn(Joint.Tail1, 0, 0.3f * Wave.Sin(arc * 2));
        pose.Turn(Joint.Tail2, 0, 0.4f * Wave.Sin(arc * 2 - 0.15f));
    }

    /// <summary>As after a nap: low in front with a yawn, then a round back.</summary>
    static void Stretch(in Pose pose, float arc)
    {
        float low = Wave.Plateau(0, 0.25f, 0.52f, 0.66f, arc), round = Wave.Plateau(0.58f, 0.74f, 0.84f, 1, arc);
        pose.Tilt(0.4f * low);
        pose.Lift(-0.12f * low + 0.1f * round);
        pose.TurnPair(Joint.ForeLeft, -1.25f * low - 0.35f * round);
        pose.TurnPair(Joint.HindLeft, -0.4f * low + 0.35f * round);
        // Hips and chest turn by equal amounts in opposite directions, which arches the back
        // between them.
        pose.Turn(Joint.Hips, -0.5f * round);
        pose.Turn(Joint.Chest, 0.5f * round);
        pose.Turn(Joint.Neck, -0.45f * low + 0.1f * round);
        pose.Turn(Joint.Head, -0.15f * low - 0.1f * round);
        // The yawn lies within the low part: the mouth is shut at 0.52, just when the front begins
        // to rise.
        pose.Turn(Joint.Jaw, 0.6f * Wave.Plateau(0.15f, 0.3f, 0.42f, 0.52f, arc));
        pose.Turn(Joint.Tail1, 0.2f * low, 0.2f * Wave.Sin(arc * 2) * low);
        pose.TurnPair(Joint.EarLeft, -0.3f * low);
    }

    static void Shake(in Pose pose, float arc)
    {
        float wild = Wave.Plateau(0.1f, 0.3f, 0.7f, 0.95f, arc);
        pose.Turn(Joint.Head, 0, 0.1f * wild * Wave.Sin(arc * 12), 0.4f * wild * Wave.Sin(arc * 12));
        // Each part repeats the head's wave later: chest 0.15, hips 0.3 and tail 0.45 of a cycle.
        // So the shake runs down the body; equal shifts would make it stiff.
        pose.Turn(Joint.Chest, 0, 0, 0.14f * wild * Wave.Sin(arc * 12 - 0.15f));
        pose.Turn(Joint.Hips, 0, 0, 0.14f * wild * Wave.Sin(arc * 12 - 0.3f));
        pose.Turn(Joint.Tail1, 0, 0.5f * wild * Wave.Sin(arc * 12 - 0.45f));
        pose.TurnPair(Joint.EarLeft, 0, 0, 0.6f * wild * Wave.Sin(arc * 12 - 0.1f));
    }
}
