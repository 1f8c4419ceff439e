/*
 * Turns the lists of parts in a species or its extras into geometry. OnSides wraps the simple
 * parts: it opens the head's frame if needed, chooses the binding for each side, places a missing
 * limb joint and then calls the builder. Tubes can replace that binding with one that blends along
 * their joints, and named tubes become surfaces for later marks, eyes or teeth. All builders write
 * to the shared clay and skeleton.
 */
namespace Trovano;

sealed partial class Sculptor
{
    void AddParts(Parts parts)
    {
        // Tubes come first: they place the joints that HangLimb would otherwise fill in, and
        // remember surfaces that teeth, spikes, eyes and marks look up by name.
        foreach (var part in parts.Tubes) OnSides(part, left => AddTube(part, left));
        foreach (var part in parts.Locks) OnSides(part, left => AddLocks(part));
        foreach (var part in parts.Ruffs) OnSides(part, left => AddRuff(part));
        foreach (var part in parts.Blades)
            OnSides(part, left =>
            {
                using (clay.At(part.At, part.Turn.X, part.Turn.Y, part.Turn.Z))
                    clay.Blade(part.Outline.Corners, part.Thickness, (int)part.Colour, (int)(part.Behind ?? part.Colour), part.Edge);
            });
        foreach (var part in parts.Gems) OnSides(part, left => clay.Gem(part.At, part.Size, (int)part.Colour, part.Around, part.Rows));
        foreach (var part in parts.Boxes)
            OnSides(part, left =>
            {
                using (clay.At(part.At, part.Turn.X, part.Turn.Y, part.Turn.Z))
                    clay.Box(Vector3.Zero, part.Size, (int)part.Colour, part.Cut);
            });
        foreach (var part in parts.Brims)
            OnSides(part, left =>
            {
                using (clay.At(part.At, part.Turn.X, part.Turn.Y, part.Turn.Z)) AddBrim(part);
            });
        foreach (var part in parts.Shells) OnSides(part, left => AddShell(part));
        foreach (var teeth in parts.Teeth) AddTeeth(teeth);
        foreach (var spikes in parts.Spikes) AddSpikes(spikes);
        foreach (var ears in parts.Ears) AddEars(ears);
        foreach (var eyes in parts.Eyes) AddEyes(eyes);
        AddMarks(parts);
    }

    void OnSides(Part part, Action<bool> add)
    {
        using (clay.At(part.OnHead ? headPlace : Matrix4x4.Identity))
            if (part.Pair) clay.OnBothSides(Bound);
            else Bound(false);

        void Bound(bool left)
        {
            // A joint of its own wins over the head, and the head over the skin of the body. The
            // binding is set anew for each side, because a left limb needs the mirrored joint.
            clay.Binding = part.Joint is { } joint ? To(left ? JointTree.Mirrored(joint) : joint) : part.OnHead ? To(Joint.Head) : skin;
            HangLimb(part, left);
            add(left);
        }
    }

    /// <summary>
    /// Places the joint of a limb that has no tube, such as a short tail or a fin. Otherwise it would turn about a point on the ground.
    /// </summary>
    void HangLimb(Part part, bool left)
    {
        if (part is not { Joint: >= Joint.Tail1 and <= Joint.WingRightTip and var told, Root: { } root }) return;
        var joint = left ? JointTree.Mirrored(told) : told;
        // A pivot at zero counts as not yet placed, so joints set by a tube keep their place. Tail
        // joints are put in the middle, at x = 0.
        if (skeleton.Pivots[(int)joint] == Vector3.Zero) Place(joint, clay.ToPlace(joint <= Joint.Tail3 ? root with { X = 0 } : root));
    }

    static Binding To(Joint joint) => _ => joint;

    void AddTube(TubePart part, bool left)
    {
        // Has to happen before the loft, and before Remember stores the binding. Without joints
        // the binding from OnSides stays.
        if (part.Joints.Length > 0) clay.Binding = Along(part, left);
        var rings = Array.ConvertAll(part.Path, r => r.ToRing(part.Cut));
        var surface = clay.Loft(part.Curved ? Smooth(rings) : rings, part.Colour.Coat, part.Up, part.StartRound, part.EndRound);
        if (part.Name != "") Remember(left ? part.Name + " left" : part.Name, surface);
    }

    /// <summary>Places the joints along the path at even distances.</summary>
    void PlaceJoints(TubePart part, bool left)
    {
        var path = Array.ConvertAll(part.Path, r => clay.ToPlace(r.Middle));
        // Dividing by the number of joints leaves the last one a stretch to move: three joints sit
        // at shares 0, 1/3 and 2/3.
        for (int i = 0; i < part.Joints.Length; i++)
            Place(left ? JointTree.Mirrored(part.Joints[i]) : part.Joints[i], PointAt(path, i / (float)part.Joints.Length));
    }

    Binding Along(TubePart part, bool left)
    {
        PlaceJoints(part, left);
        var path = Array.ConvertAll(part.Path, r => clay.ToPlace(r.Middle));
        var joints = left ? Array.ConvertAll(part.Joints, JointTree.Mirrored) : part.Joints;
        // Blends neighbouring joints around each border. With three joints, a share of 1.2 lies
        // between 0.7 and 1.3, so the first two joints mix. The pair changes at 1.5, outside any
        // blend, so there is no jump. Past the last border both joints are the same.
        return place =>
        {
            float share = ShareAt(path, place) * joints.Length;
            int last = Math.Clamp((int)(share - 0.5f), 0, joints.Length - 1), next = Math.Min(last + 1, joints.Length - 1);
            return JointShare.Between(joints[last], joints[next], last + 0.7f, last + 1.3f, share);
        };
    }

    /// <summary>
    /// Shares count segments, not metres: on four points, 0.5 means halfway between the second and
    /// third. The path needs two points or more, and the limit on the index keeps share 1 in the
    /// last segment.
    /// </summary>
    static Vector3 PointAt(Vector3[] path, float share)
    {
        float place = share * (path.Length - 1);
        int from = Math.Min((int)place, path.Length - 2);
        return Vector3.Lerp(path[from], path[from + 1], place - from);
    }

    /// <summary>
    /// The reverse of PointAt: finds the nearest point on any segment and returns its share. A
    /// segment without length yields NaN, fails the comparison and is passed over.
    /// </summary>
    static float ShareAt(Vector3[] path, Vector3 place)
    {
        float best = 0, nearest = float.MaxValue;
        for (int i = 0; i < path.Length - 1; i++)
        {
            var way = path[i + 1] - path[i];
            float along = Math.Clamp(Vector3.Dot(place - path[i], way) / way.LengthSquared(), 0, 1);
            float distance = Vector3.DistanceSquared(place, path[i] + way * along);
            if (distance < nearest) (nearest, best) = (distance, (i + along) / (path.Length - 1));
        }
        return best;
    }

    void AddLocks(LockPart part)
    {
        for (int i = 0; i < part.Count; i++)
        {
            // Five locks get shares 0, 0.25, 0.5, 0.75 and 1. The lower limit of 1 lets a single
            // lock have share 0 instead of dividing by zero.
            var shape = part.Last is { } last ? Lock.Between(part.Lock, last, i / MathF.Max(1, part.Count - 1), part.Bow) : part.Lock;
            clay.Lock(shape.Root, shape.Middle, shape.Tip, shape.HalfWidth, (int)part.Colours[i % part.Colours.Length], part.Up, part.Flat, part.TipWidth);
        }
    }

    void AddRuff(RuffPart part)
    {
        for (int i = 0; i < part.Count; i++)
        {
            // From and Arc are parts of a full turn. Dividing by Count keeps the last lock of a
            // closed ring off the first: four locks on an arc of 1 stand at 0, 0.25, 0.5 and 0.75.
            var (sine, cosine) = MathF.SinCos((part.From + part.Arc * i / part.Count) * MathF.Tau);
            var way = part.Hanging ? new Vector3(sine, 0, cosine * part.Oval) : new Vector3(sine, cosine * part.Oval, 0);
            var back = part.Hanging ? new Vector3(0, -part.Back, 0) : new Vector3(0, 0, -part.Back);
            clay.Lock(
                part.Middle + way * part.Radius * 0.6f,
                part.Middle + way * (part.Radius + part.Length * 0.35f) + back * 0.5f,
                part.Middle + way * (part.Radius + part.Length) + back,
                part.HalfWidth, (int)part.Colours[i % part.Colours.Length], part.Hanging ? way : Vector3.UnitZ, part.Flat, part.TipWidth);
        }
    }

    void AddBrim(BrimPart part)
    {
        int around = clay.Far ? 8 : 14, colour = (int)part.Colour;
        // The cross-section of the brim: out along its top, round the rim and back along its bottom.
        ReadOnlySpan<(float Radius, float Height)> section = [(0.5f, 0.5f), (0.94f, 0.5f), (1, 0), (0.94f, -0.5f), (0.5f, -0.5f)];
        var facets = new Facets();
        for (int i = 0; i < around; i++)
            for (int k = 0; k < section.Length; k++)
            {
                // The last point joins the first again, which closes the inner wall at half the
                // radius.
                var (a, b) = (section[k], section[(k + 1) % section.Length]);
                facets.Add(colour, Point(i, a), Point(i + 1, a), Point(i + 1, b), Point(i, b));
            }
        clay.Add(facets);

        Vector3 Point(int i, (float Radius, float Height) at)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / around);
            // Curl lifts the sides and Droop lowers front and back. Because of the square, the
            // inner edge at 0.5 moves only a quarter as far as the rim.
            float bend = (part.Curl * sine * sine - part.Droop * cosine * cosine) * at.Radius * at.Radius;
            return new(sine * at.Radius * part.Radius, at.Height * part.Thickness + bend, cosine * at.Radius * part.Radius * part.Oval);
        }
    }
}
