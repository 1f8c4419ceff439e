namespace Trovano;

/// <summary>The head goes down to the grass, and no deeper: a boar on its short legs bends less than a zebra.</summary>
static class Grazing
{
    const float Chest = 0.1f, Neck = 0.95f, Head = 0.15f, Chews = 0.08f;

    /// <summary>The part of the whole movement that brings the nose to the ground.</summary>
    public static float Reach(Species species)
    {
        float share = 1;
        while (share > 0.1f && Lowest(species, share) < 0) share -= 0.02f;
        return share;
    }

    static float Lowest(Species species, float share)
    {
        if (species.Head is not { } head) return 0;
        var place = MeshBuilder.Place(head.At, head.Pitch, size: head.Size);
        var chest = new Vector3(0, species.Legs.Length > 0 ? species.Legs[0].Hip.Y : head.At.Y, species.Body?.Bend ?? 0);
        return head.Rings.Min(ring =>
        {
            var chin = Vector3.Transform(new Vector3(0, ring.Bottom, ring.Ahead), place);
            chin = Lowered(chin, head.At, (Head + Chews) * share);
            chin = Lowered(chin, species.Neck?.Root ?? head.At, Neck * share);
            return Lowered(chin, chest, Chest * share).Y;
        });
    }

    static Vector3 Lowered(Vector3 point, Vector3 about, float pitch) =>
        about + Vector3.Transform(point - about, Quaternion.CreateFromYawPitchRoll(0, pitch, 0));

    public static void Graze(in Pose pose, float arc)
    {
        float down = Wave.Plateau(0, 0.25f, 0.78f, 1, arc), chew = Wave.Sin(arc * 9) * down;
        pose.Turn(Joint.Neck, Neck * down + 0.03f * chew);
        pose.Turn(Joint.Head, Head * down + Chews * chew);
        pose.Turn(Joint.Chest, Chest * down);
        pose.TurnPair(Joint.ForeLeft, -0.12f * down);
        pose.TurnPair(Joint.EarLeft, 0, 0.3f * Wave.Sin(arc * 3));
        pose.Turn(Joint.Tail1, 0, 0.5f * Wave.Sin(arc * 2));
    }
}
