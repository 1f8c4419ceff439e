namespace Trovano;

sealed partial class Sculptor
{
    // The usual shape of an ear, upright, with its root at 0.
    static readonly Vector2[] ear =
        [new(-0.32f, -0.08f), new(0.32f, -0.08f), new(0.5f, 0.42f), new(0.3f, 0.8f), new(0, 1), new(-0.3f, 0.8f), new(-0.5f, 0.42f)];

    void AddEars(EarPart part)
    {
        var shape = part.Outline?.Corners ?? Array.ConvertAll(ear, p => p * new Vector2(part.Width, part.Height));
        using (clay.At(headPlace))
            clay.OnBothSides(left =>
            {
                var joint = left ? Joint.EarLeft : Joint.EarRight;
                Place(joint, clay.ToPlace(part.At));
                clay.Binding = To(joint);
                using (clay.At(part.At, part.Turn.X, part.Turn.Y, part.Turn.Z))
                    AddEar(shape, part);
            });
    }

    /// <summary>Adds an ear. From near by there is a rim of fur round its inside.</summary>
    void AddEar(Vector2[] shape, EarPart part)
    {
        const float InsideShare = 0.7f;
        bool rimmed = !clay.Far && part.Inside != part.Colour;
        clay.Blade(shape, part.Thickness, (int)(rimmed ? part.Colour : part.Inside), (int)part.Colour);
        if (!rimmed) return;
        var middle = shape.Aggregate(Vector2.Add) / shape.Length;
        using (clay.At(new Vector3(0, 0, part.Thickness * 0.7f)))
            clay.Blade(Array.ConvertAll(shape, corner => Vector2.Lerp(middle, corner, InsideShare)), part.Thickness * 0.5f, (int)part.Inside);
    }

    void AddEyes(EyePart part)
    {
        if (part.Place is { } fixedPlace)
        {
            // A crab has none: they look from its back, and turn with their stalks.
            clay.Binding = surfaces.ContainsKey("head") ? To(Joint.Head) : skin;
            using (clay.At(headPlace))
                clay.OnBothSides(_ =>
                {
                    using (clay.At(fixedPlace, 0, part.Turn)) AddEye(part.Size, part);
                });
            return;
        }
        var (surface, binding) = Known(part.On, part);
        var (place, normal) = surface.At(MathF.Abs(part.At.X), part.At.Y);
        // Eyes look ahead even on a sloping forehead. If they looked up, the animal would seem sad from the front.
        var gaze = Vector3.Normalize(new(normal.X, normal.Y * 0.35f, normal.Z + part.Ahead));
        var side = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, gaze));
        var up = Vector3.Cross(gaze, side);
        // The size of the eyes depends on the size of the head.
        float size = part.Size * (part.On == "head" ? headPlace.M11 : 1);
        place += normal * (0.12f - part.Deep) * size;
        var socket = new Matrix4x4(side.X, side.Y, side.Z, 0, up.X, up.Y, up.Z, 0, gaze.X, gaze.Y, gaze.Z, 0, place.X, place.Y, place.Z, 1);
        clay.Binding = binding;
        clay.OnBothSides(_ =>
        {
            using (clay.At(socket)) AddEye(size, part);
        });
    }

    /// <summary>
    /// Adds an eye: a white ball, a large pupil that looks a little inwards, a reflection, and a lid. The lid is high, because a low one
    /// made every animal look sad.
    /// </summary>
    void AddEye(float size, EyePart part)
    {
        float softness = clay.Softness;
        clay.Softness = 0.8f;
        clay.Gem(Vector3.Zero, new Vector3(1, 1.1f, 0.42f) * size, (int)Pigment.White, 10, 4);
        clay.Gem(new Vector3(-0.12f, 0.02f, 0.2f) * size, new Vector3(0.72f, 0.82f, 0.36f) * size, (int)Pigment.Eye, 8, 4);
        clay.Gem(new Vector3(-0.34f, 0.36f, 0.46f) * size, new Vector3(0.27f, 0.27f, 0.14f) * size, (int)Pigment.Glint, 6, 3);
        clay.Softness = softness;
        if (part.Lid is not { } lid) return;
        // The back of the eye has the colour of the lid. The rider sees it from behind, where a white ball would look strange.
        if (!clay.Far) clay.Gem(new Vector3(0.1f, 0.04f, -0.3f) * size, new Vector3(1.08f, 1.16f, 0.5f) * size, (int)lid, 8, 3);
        clay.Loft(
            [
                new(new Vector3(-0.95f, 0.8f - part.Frown, -0.05f) * size, 0.2f * size, 0.24f * size),
                new(new Vector3(0, 1.12f, 0.08f) * size, 0.3f * size, 0.3f * size),
                new(new Vector3(0.95f, 0.9f + part.Frown, -0.1f) * size, 0.18f * size, 0.24f * size),
            ],
            (int)lid, Vector3.UnitZ, 0, 0);
    }
}
