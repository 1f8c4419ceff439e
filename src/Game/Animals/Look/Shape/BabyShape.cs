namespace Trovano;

/// <summary>How a young animal differs from a grown one, mostly as factors for its sizes.</summary>
public sealed record BabyShape
{
    public float Size = 0.5f, Head = 1.4f, Legs = 0.68f, Body = 0.9f;

    /// <summary>How far from the grown animal's seat the rider sits, in metres, so that the big head has room.</summary>
    public Vector3 Seat;

    /// <summary>The shape of a young animal that has grown: 1 is a baby, 0.5 is half grown up.</summary>
    public BabyShape Partly(float young) =>
        new()
        {
            Size = float.Lerp(1, Size, young), Head = float.Lerp(1, Head, young), Legs = float.Lerp(1, Legs, young), Body = float.Lerp(1, Body, young),
            Seat = Seat * young,
        };

    internal Skeleton Grow(Skeleton grown, Species species)
    {
        var calf = new Skeleton();
        grown.Pivots.CopyTo(calf.Pivots, 0);
        grown.Parents.CopyTo(calf.Parents, 0);
        calf.Pivots[(int)Joint.Seat] += Seat;
        calf.Sizes[(int)Joint.Hips] = calf.Sizes[(int)Joint.Chest] = new(Body);
        calf.Sizes[(int)Joint.Head] = new(Head / Body);
        foreach (var leg in species.Legs)
            foreach (bool left in (ReadOnlySpan<bool>)[false, true])
                calf.Sizes[(int)JointTree.Upper(leg.Leg, left)] = new(1 / Body, Legs / Body, 1 / Body);
        // Lowers the body by what the legs are shorter.
        if (species.Legs.Length > 0) calf.Height = -(1 - Legs) * species.Legs[0].Hip.Y;
        return calf;
    }
}
