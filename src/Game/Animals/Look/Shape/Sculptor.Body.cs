/*
 * Builds the surfaces of body, neck and head from rings, and decides which joints bend each point.
 * AddBody joins the bindings of trunk and neck, keeps the result in skin and gives it to clay
 * before it lofts; AddHead replaces only clay's binding. Smooth refines the rings of the body and
 * the head, but those of a slim neck stay as given.
 */
namespace Trovano;

sealed partial class Sculptor
{
    /// <summary>
    /// Half the length over which the hips hand over to the chest: with Bend at 0.2 the blend runs
    /// from -0.4 to 0.8.
    /// </summary>
    const float HalfBend = 0.6f;

    void AddBody(Species species)
    {
        if (species.Body is not { } body) return;
        if (body.TailFrom is { } tail)
        {
            var end = body.Rings[0];
            Place(Joint.Tail1, new(0, (end.Top + end.Bottom) / 2, tail - 0.3f));
            Place(Joint.Tail2, new(0, (end.Top + end.Bottom) / 2, end.Ahead - 0.1f));
        }
        // Without TailFrom the comparison with null is false, so hips and chest share the whole
        // trunk.
        JointShare Trunk(Vector3 place) => place.Z < body.TailFrom
            ? JointShare.Between(Joint.Hips, Joint.Tail1, body.TailFrom.Value, body.TailFrom.Value - 0.8f, place.Z)
            : JointShare.Between(Joint.Hips, Joint.Chest, body.Bend - HalfBend, body.Bend + HalfBend, place.Z);
        skin = species.Neck is { } neck ? WithNeck(neck.Root, species.Head?.At ?? neck.Path[^1].Middle, Trunk) : Trunk;

        var rings = new List<Ring>();
        foreach (var ring in body.Rings) rings.Add(ring.ToRing(body.Cut));
        // Most necks are part of the body's surface, because a neck with an end of its own looks like a collar. Only slim necks have one.
        if (species.Neck is { Slim: false } joined)
            foreach (var ring in joined.Path) rings.Add(ring.ToRing(body.Cut, 0.75f, 0.8f));
        clay.Binding = skin;
        Remember("body", clay.Loft(Smooth(rings), body.Colour.Coat, Vector3.UnitY, body.RumpRound, body.ChestRound));

        // A joined neck is already part of "body"; only a slim one gets a surface named "neck".
        if (species.Neck is not { Slim: true } slim) return;
        Remember("neck", clay.Loft([.. slim.Path.Select(r => r.ToRing(body.Cut, 0.75f, 0.8f))], slim.Colour.Coat, Vector3.UnitY, 0.2f, 0.4f));
    }

    static Binding WithNeck(Vector3 root, Vector3 head, Binding trunk)
    {
        var way = head - root;
        // Dividing by the squared length makes the dot product a share, 0 at the root and 1 at the
        // head. The minimum prevents a division by zero if both coincide.
        float length = MathF.Max(way.LengthSquared(), 0.01f);
        return place =>
        {
            float along = Vector3.Dot(place - root, way) / length;
            if (along <= 0) return trunk(place);
            return along < 0.5f
                ? JointShare.Between(Joint.Chest, Joint.Neck, 0, 0.5f, along)
                : JointShare.Between(Joint.Neck, Joint.Head, 0.5f, 1, along);
        };
    }

    void AddHead(HeadShape head)
    {
        headPlace = MeshBuilder.Place(head.At, head.Pitch, size: head.Size);
        clay.Binding = _ => Joint.Head;
        using (clay.At(headPlace))
            Remember("head",
                clay.Loft(Smooth([.. head.Rings.Select(r => r.ToRing(head.Cut))]), head.Colour.Coat, Vector3.UnitY, head.BackRound, head.NoseRound));
    }

    /// <summary>
    /// Adds a ring between every two, on the curve through their neighbours. Files describe a body by few rings, and its corners would be
    /// seen.
    /// </summary>
    Ring[] Smooth(IReadOnlyList<Ring> rings)
    {
        if (clay.Far) return [.. rings];
        var smooth = new List<Ring>(rings.Count * 2);
        for (int i = 0; i < rings.Count - 1; i++)
        {
            // At both ends the outermost ring stands in for its missing neighbour.
            Ring before = rings[Math.Max(0, i - 1)], a = rings[i], b = rings[i + 1], after = rings[Math.Min(rings.Count - 1, i + 2)];
            smooth.Add(a);
            // Half widths of 0, 1, 1, 0 give (9 * 2 - 0 - 0) / 16 = 1.125 between the middle two,
            // so the surface bulges there instead of staying flat.
            smooth.Add(a with
            {
                Centre = (9 * (a.Centre + b.Centre) - before.Centre - after.Centre) / 16,
                HalfWidth = (9 * (a.HalfWidth + b.HalfWidth) - before.HalfWidth - after.HalfWidth) / 16,
                HalfHeight = (9 * (a.HalfHeight + b.HalfHeight) - before.HalfHeight - after.HalfHeight) / 16,
                Top = (a.Top + b.Top) / 2,
                Bottom = (a.Bottom + b.Bottom) / 2,
            });
        }
        smooth.Add(rings[^1]);
        return [.. smooth];
    }
}
