namespace Trovano;

/// <summary>How an animal moves, by its gait. Phases are in cycles, times in seconds, arcs from 0 to 1.</summary>
abstract class Movement(Species species)
{
    protected readonly float energy = species.Energy;
    protected readonly float hipHeight = species.Legs.Length > 0 ? species.Legs[0].Hip.Y : species.Seat.Y / 2;

    /// <summary>The point about which the whole animal turns.</summary>
    public Vector3 Middle { get; } = new(0, species.Seat.Y * 0.6f, species.Body?.Bend ?? 0);

    /// <summary>How many metres it covers in one cycle of its run and of its walk.</summary>
    public abstract float RunLength { get; }
    public abstract float WalkLength { get; }

    public abstract void Run(in Pose pose, float phase);
    public abstract void Walk(in Pose pose, float phase);

    /// <summary>One leap of a bucking animal. The height comes from <see cref="Animal"/>.</summary>
    public abstract void Buck(in Pose pose, float arc);

    /// <summary>In the air, from take-off to landing.</summary>
    public abstract void Leap(in Pose pose, float arc);

    /// <summary>Stands, breathes and looks round.</summary>
    public virtual void Stand(in Pose pose, float seconds)
    {
        pose.Scale(Joint.Chest, new Vector3(1 + 0.012f * Wave.Sin(seconds * 0.35f), 1 + 0.016f * Wave.Sin(seconds * 0.35f), 1));
        float look = Wave.Plateau(0.1f, 0.16f, 0.42f, 0.5f, seconds / 8 % 1) - Wave.Plateau(0.6f, 0.66f, 0.86f, 0.93f, seconds / 8 % 1);
        pose.Turn(Joint.Neck, 0.03f * Wave.Sin(seconds * 0.25f), 0.18f * look);
        pose.Turn(Joint.Head, 0.04f * Wave.Sin(seconds * 0.25f + 0.2f), 0.34f * look, 0.06f * look);
        SwayTail(pose, seconds * 0.4f, 0.3f);
        Ears(pose, seconds * 0.45f, 0.1f + 0.2f * MathF.Abs(look));
    }

    /// <summary>Sleeps where it stands, with its head sunk.</summary>
    public virtual void Doze(in Pose pose, float seconds)
    {
        float breath = Wave.Sin(seconds * 0.25f);
        pose.Squash(0.04f + 0.025f * breath);
        pose.Turn(Joint.Neck, 0.45f + 0.03f * breath, 0.3f);
        pose.Turn(Joint.Head, 0.1f, 0.2f, 0.25f);
        pose.TurnPair(Joint.EarLeft, 0, 0, -0.5f);
    }

    /// <summary>Each part of the tail follows the one before it.</summary>
    protected static void SwayTail(in Pose pose, float phase, float width)
    {
        pose.Turn(Joint.Tail1, 0, width * 0.5f * Wave.Sin(phase));
        pose.Turn(Joint.Tail2, 0, width * 0.8f * Wave.Sin(phase - 0.14f));
        pose.Turn(Joint.Tail3, 0, width * Wave.Sin(phase - 0.28f));
    }

    protected static void Ears(in Pose pose, float phase, float width) =>
        pose.TurnPair(Joint.EarLeft, width * 0.6f * Wave.Sin(phase), width * Wave.Sin(phase + 0.2f), -width * 0.5f * Wave.Sin(phase - 0.1f));

    public static Movement Of(Species species) => species.Gait switch
    {
        Gait.Lumber => new FourLegs(species, heavy: true),
        Gait.Gallop => new FourLegs(species, heavy: false),
        Gait.Sprawl => new Sprawling(species),
        Gait.Biped or Gait.Hop => new TwoLegs(species),
        Gait.Fly => new Wings(species),
        Gait.Swim => new Fins(species),
        Gait.Waddle => new Waddler(species),
        Gait.Paddle => new Flippers(species),
        Gait.Scuttle => new ManyLegs(species),
        _ => new NoLegs(species),
    };
}
