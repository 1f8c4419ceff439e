/*
 * Poses a six-legged animal, with the legs moving in two sets of three. Run and Walk differ only
 * in the reach they hand to Scuttle, which works everything out from the phase. Buck and Leap move
 * the legs by pairs instead.
 */
namespace Trovano;

/// <summary>Scuttles: neighbours step in turn.</summary>
sealed class ManyLegs(Species species) : Movement(species)
{
    const float Reach = 0.45f;

    public override float RunLength => 5;
    public override float WalkLength => 1.6f;

    public override void Run(in Pose pose, float phase) => Scuttle(pose, phase, Reach * energy);
    public override void Walk(in Pose pose, float phase) => Scuttle(pose, phase, Reach * 0.7f);

    static void Scuttle(in Pose pose, float phase, float reach)
    {
        for (int pair = 0; pair < 3; pair++)
            for (int side = 0; side < 2; side++)
            {
                // Where pair plus side is odd, the leg is half a cycle off, so left 0, right 1 and
                // left 2 step against the other three. The sign mirrors the sides as TurnPair
                // does.
                float step = phase + (pair + side) % 2 * 0.5f, way = side == 0 ? -1 : 1;
                var hip = JointTree.Upper((LegPair)pair, side == 0);
                pose.Turn(hip, 0, way * reach * Wave.Sin(step), way * 0.28f * MathF.Max(0, Wave.Cos(step)));
            }
        pose.Lift(0.05f * MathF.Abs(Wave.Sin(phase)));
        pose.Tilt(0, 0.04f * Wave.Sin(phase), 0.03f * Wave.Sin(phase));
        // At half the phase the wings repeat only every two cycles, so a phase wrapped at 1 would
        // make them jump.
        pose.TurnPair(Joint.WingLeft, 0.12f * Wave.Sin(phase * 0.5f), 0.1f * Wave.Sin(phase * 0.5f + 0.2f));
    }

    public override void Buck(in Pose pose, float arc)
    {
        pose.Tilt(0.4f * Wave.Sin(arc - 0.5f), 0.3f * Wave.Sin(arc));
        for (int pair = 0; pair < 3; pair++) pose.TurnPair(JointTree.Upper((LegPair)pair, true), 0, 0, 0.5f * Wave.Hill(arc) * Wave.Sin(arc * 3 + pair * 0.3f));
        pose.TurnPair(Joint.WingLeft, -0.8f * Wave.Hill(arc));
    }

    public override void Leap(in Pose pose, float arc)
    {
        pose.Tilt(-0.3f * (1 - 2 * arc));
        for (int pair = 0; pair < 3; pair++) pose.TurnPair(JointTree.Upper((LegPair)pair, true), 0, 0, -0.5f * Wave.Hill(arc));
    }
}
