namespace Trovano;

/// <summary>
/// What an animal does on top of its run while the game gives the second layer weight: a charger lowers its head, a giraffe
/// stumbles, a glider spreads itself, a seal slides.
/// </summary>
public enum Stance : byte { Charge, Stumble, Glide, Slide, Roll, Balloon, Sail, Paddle, Dig, Wave, Umbrella, Cocoon, Spread }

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
            case Stance.Slide:
                pose.Lift(-0.25f);
                pose.TurnPair(Joint.HindLeft, 1);
                pose.TurnPair(Joint.ForeLeft, -0.9f);
                pose.Turn(Joint.Neck, -0.25f);
                break;
            default:
                pose.Tilt(0.1f);
                pose.Turn(Joint.Neck, 0.5f);
                pose.Turn(Joint.Head, 0.3f);
                pose.TurnPair(Joint.EarLeft, 0, 0, -0.8f);
                pose.Turn(Joint.Tail1, 0.6f);
                break;
        }
    }
}
