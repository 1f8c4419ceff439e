/*
 * Builds hard coverings: shells of raised plates, teeth and spikes. A shell is computed from rings
 * of corners around its middle, and each plate becomes facets of its own with dark sides. Teeth
 * and spikes instead ask a remembered surface for places and directions, so that surface must
 * exist before they are added.
 */
namespace Trovano;

sealed partial class Sculptor
{
    /// <summary>
    /// Must be even, because the middle row takes two edge plates at a time and the top has half as
    /// many corners.
    /// </summary>
    const int EdgePlates = 10;

    // The corners of the plates, from the edge up: how far out and how high.
    static readonly Vector2[] rings = [new(1.06f, 0), new(0.86f, 0.46f), new(0.5f, 0.865f)];

    void AddShell(ShellPart part)
    {
        // Counts across all three rows, so the colours repeat in the order in which plates are
        // added: ten at the edge, five in the middle, one on top.
        int plate = 0;
        for (int i = 0; i < EdgePlates; i++) Add(At(0, i), At(0, i + 1), At(1, i + 1), At(1, i));
        // Each plate spans two edges of the ring below but only one above, so the top ring uses
        // just its even corners.
        for (int i = 0; i < EdgePlates; i += 2) Add(At(1, i), At(1, i + 1), At(1, i + 2), At(2, i + 2), At(2, i));
        Add([.. Enumerable.Range(0, EdgePlates / 2).Select(i => At(2, i * 2))]);
        for (int i = 0; i < EdgePlates; i++)
        {
            Vector3 from = Rim(i), to = Rim(i + 1);
            clay.Loft([new(from, 0.13f, 0.11f), new((from + to) / 2 * 1.01f, 0.14f, 0.12f), new(to, 0.13f, 0.11f)], (int)part.Rim, Vector3.UnitY, 0.1f, 0.1f);
        }

        Vector3 At(int ring, int corner)
        {
            // The half step puts corners at 18 and -18 degrees, so that a plate, not a seam, faces
            // straight ahead.
            var (sine, cosine) = MathF.SinCos((corner + 0.5f) * MathF.Tau / EdgePlates);
            return part.Middle + new Vector3(sine * rings[ring].X, rings[ring].Y, cosine * rings[ring].X) * part.Size;
        }
        Vector3 Rim(int corner) => part.Middle + (At(0, corner) - part.Middle) * 1.04f;
        void Add(params Vector3[] corners) => AddPlate(corners, part.Middle, (int)part.Plates[plate++ % part.Plates.Length], (int)part.Seam);
    }

    /// <summary>Adds a plate. Its top is smaller and higher than its base, so that dark seams run between the plates.</summary>
    void AddPlate(Vector3[] corners, Vector3 inside, int colour, int seam)
    {
        var middle = Vector3.Zero;
        foreach (var corner in corners) middle += corner / corners.Length;
        var outward = Vector3.Normalize(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]));
        // The order of the corners may give either direction, so the normal is turned away from
        // the point inside.
        if (Vector3.Dot(outward, middle - inside) < 0) outward = -outward;
        var top = Array.ConvertAll(corners, corner => Vector3.Lerp(corner, middle, 0.16f) + outward * 0.1f);
        var facets = new Facets();
        facets.Add(colour, top);
        for (int i = 0; i < corners.Length; i++)
        {
            int next = (i + 1) % corners.Length;
            facets.Add(seam, corners[i], corners[next], top[next], top[i]);
        }
        // Reversed, so that the base faces the opposite way to the top.
        facets.Add(seam, [.. corners.Reverse()]);
        clay.Add(facets);
    }

    void AddTeeth(TeethPart part)
    {
        (var surface, clay.Binding) = Known(part.On, part);
        for (int i = 0; i < part.Count; i++)
        {
            var at = Vector2.Lerp(part.From, part.To, i / MathF.Max(1, part.Count - 1));
            var (place, outward) = surface.At(at.X, at.Y);
            // Turns the blade about the upright axis to face away from the surface: an outward of
            // +x gives 90 degrees, +z gives 0.
            float turn = float.RadiansToDegrees(MathF.Atan2(outward.X, outward.Z));
            clay.OnBothSides(_ =>
            {
                using (clay.At(place + outward * 0.02f, 0, turn))
                    clay.Blade([new(-part.Size, part.Size / 2), new(part.Size, part.Size / 2), new(0, -part.Size * 2)], part.Size / 2, (int)part.Colour);
            });
        }
    }

    void AddSpikes(SpikePart part)
    {
        // Turning by the golden ratio each time keeps the spikes from forming rows.
        const float GoldenRatio = 0.381966f;
        (var surface, clay.Binding) = Known(part.On, part);
        for (int i = 0; i < part.Count; i++)
        {
            // Across, the values stay between -0.85 and 0.85: the first three are -0.85, -0.2 and
            // 0.45. Along, ten spikes run from 0.171 to 0.729.
            var (place, outward) = surface.At(i * GoldenRatio % 1 * 1.7f - 0.85f, 0.14f + 0.62f * (i + 0.5f) / part.Count);
            // Leaves out spikes that point up near the seat, where the rider sits.
            if (outward.Y > 0.8f && MathF.Abs(place.Z - skeleton.Pivots[(int)Joint.Seat].Z) < 0.5f) continue;
            // The up direction must not be nearly parallel to the spike, so steep ones use x
            // instead of y.
            clay.Lock(
                place - outward * 0.05f, place + outward * part.Length * 0.4f, place + outward * part.Length,
                part.Size, (int)part.Colour, MathF.Abs(outward.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, 1, 0.15f);
        }
    }
}
