/*
 * Shapes a pair of legs as lofted surfaces with feet at their ends, and places the joints that
 * move them. The geometry is described once, for the right side, and clay.OnBothSides runs the
 * same steps for both. The hip and knee joints are placed first, then the leg is lofted and
 * remembered by name so that marks can find it, and the foot comes last.
 */
namespace Trovano;

sealed partial class Sculptor
{
    void AddLegs(LegShape leg, float bend) => clay.OnBothSides(left =>
    {
        var hip = JointTree.Upper(leg.Leg, left);
        // The knee must follow its hip directly in Joint.
        var knee = hip + 1;
        // Place stores the position as given, so x is mirrored by hand here. The rings below keep
        // the x of the right side.
        float side = left ? -1 : 1;
        var top = leg.Hip;
        float kneeHeight = top.Y * leg.KneeHeight;
        var kneeAt = new Vector3(top.X + leg.Outward / 2, kneeHeight, top.Z + leg.KneeAhead);
        Place(hip, top with { X = top.X * side });
        Place(knee, kneeAt with { X = kneeAt.X * side });
        // Legs rooted ahead of the bend hang from the chest, the others from the hips. Middle legs
        // keep the parent that the constructor gave them.
        if (leg.Leg != LegPair.Mid) skeleton.Parents[(int)hip] = top.Z > bend ? Joint.Chest : Joint.Hips;

        float footHeight = leg.Foot switch { Foot.Hoof => 0.2f, Foot.Tip or Foot.None => 0, _ => 0.14f };
        var foot = new Vector3(top.X + leg.Outward, 0, top.Z + leg.FootAhead);
        int upper = (int)leg.Upper, lower = (int)leg.Lower;
        float middle = leg.Thigh * 0.4f + leg.Knee * 0.6f;
        // The weight passes from hip to knee within 0.14 of the knee's height: for a knee at 0.6,
        // between 0.74 and 0.46. Only the height counts, so the rule serves both sides.
        clay.Binding = place => JointShare.Between(hip, knee, kneeHeight + 0.14f, kneeHeight - 0.14f, place.Y);
        var surface = clay.Loft(
            [
                new(top with { X = top.X * leg.Inside, Y = top.Y + leg.Buried }, leg.Thigh * 0.5f, leg.Thigh * 0.7f, Slot: upper),
                new(top with { Y = top.Y * 0.9f }, leg.Thigh, leg.Thigh * 1.3f, Slot: upper),
                new(new(top.X + leg.Outward / 4, (top.Y * 0.9f + kneeHeight) / 2, top.Z + leg.KneeAhead / 2), middle, middle * 1.02f, Slot: upper),
                new(kneeAt, leg.Knee, leg.Knee * 1.1f, Slot: lower),
                new(foot with { Y = float.Lerp(footHeight, kneeHeight, 0.35f) }, leg.Ankle, leg.Ankle, Slot: lower),
                new(foot with { Y = footHeight }, leg.Ankle * 1.12f, leg.Ankle * 1.12f, Slot: lower),
            ],
            upper, Vector3.UnitZ, 0, 0);
        foreach (float band in leg.Bands) clay.Band(surface, band, leg.BandWidth, (int)Pigment.Mark);
        // Must run before the binding changes below, because Remember stores the current one. The
        // names become "Hind leg" and "Hind leg left", and On relies on that ending.
        Remember($"{leg.Leg} leg{(left ? " left" : "")}", surface);
        clay.Binding = _ => knee;
        AddFoot(leg, foot);
    });

    /// <summary>
    /// Adds the foot around the point on the ground below the ankle. Foot.None and Foot.Tip match
    /// no case, as the leg itself already reaches the ground.
    /// </summary>
    void AddFoot(LegShape leg, Vector3 foot)
    {
        float ankle = leg.Ankle, wide = ankle * 1.25f;
        int lower = (int)leg.Lower, hoof = (int)Pigment.Hoof;
        Vector3 From(float x, float y, float z) => foot + new Vector3(x, y, z);
        switch (leg.Foot)
        {
            case Foot.Hoof:
                clay.Loft([new(From(0, 0.22f, 0), wide * 0.92f, wide * 0.95f), new(From(0, 0, 0.04f), wide * 1.15f, wide * 1.25f)], hoof, Vector3.UnitZ, 0, 0);
                break;
            case Foot.Paw:
                clay.Loft(
                    [new(From(0, 0.16f, -wide * 0.75f), wide * 0.9f, 0.15f), new(From(0, 0.19f, wide * 0.2f), wide * 1.2f, 0.19f),
                        new(From(0, 0.13f, wide * 1.25f), wide * 1.1f, 0.13f)],
                    new Coat(lower, lower, lower, lower, (int)Pigment.Dark), Vector3.UnitY, 0.5f, 0.8f);
                if (leg.Toes is not { } toes || clay.Far) break;
                for (int toe = -1; toe <= 1; toe++)
                    clay.Gem(From(toe * wide * 0.62f, 0.1f, wide * 1.3f), new(wide * 0.25f, 0.1f, wide * 0.42f), (int)toes, 5, 2);
                break;
            case Foot.Pad:
                clay.Loft(
                    [new(From(0, 0.42f, 0), ankle, ankle), new(From(0, 0.12f, 0.02f), ankle * 1.22f, ankle * 1.25f), new(foot, ankle * 1.15f, ankle * 1.2f)],
                    lower,
                    Vector3.UnitZ,
                    0,
                    0);
                // The middle toe is 1.12 ankles ahead and the outer ones 1.0, so they follow the
                // round front of the pad.
                for (int toe = -1; toe <= 1; toe++)
                    clay.Gem(From(toe * ankle * 0.62f, 0.13f, ankle * (1.12f - 0.12f * toe * toe)), new(ankle * 0.27f, 0.13f, ankle * 0.16f), hoof, 6, 3);
                break;
            case Foot.Claw:
                // Three toes spread ahead, about 29 degrees apart, and a shorter one points back.
                foreach (var (turn, length) in (ReadOnlySpan<(float, float)>)[(-0.5f, 1), (0, 1), (0.5f, 1), (MathF.PI, 0.55f)])
                {
                    var way = new Vector3(MathF.Sin(turn), 0, MathF.Cos(turn)) * wide * length;
                    clay.Tube([From(0, 0.16f, 0), From(0, 0.12f, 0) + way * 1.6f, From(0, 0.03f, 0) + way * 3],
                        [ankle * 0.95f, ankle * 0.8f, ankle * 0.35f], lower, Vector3.UnitY, 0.3f, 0.5f, hoof, 1);
                }
                break;
        }
    }
}
