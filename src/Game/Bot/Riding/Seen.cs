namespace Trovano;

/// <summary>Something on the track as the bot sees it: a box that moves on in its direction. In the 2D vectors, y is the direction of the track.</summary>
readonly record struct Seen(Vector2 Middle, Vector2 HalfSize, float Bottom, float Top, Vector2 Velocity = default, Animal? Animal = null)
{
    public static Seen Of(in Bounds box, Vector2 velocity = default, Animal? animal = null) =>
        new(FromAbove(box.Centre), FromAbove(box.Size) / 2, box.Min.Y, box.Max.Y, velocity, animal);

    public static Vector2 FromAbove(Vector3 point) => new(point.X, point.Z);

    public static Vector2 Heading(float degrees)
    {
        var (sine, cosine) = MathF.SinCos(degrees * Angles.ToRadians);
        return new(sine, cosine);
    }

    public Vector2 After(float seconds) => Middle + Velocity * seconds;

    /// <summary>How far a point will be from the sides and the ends of the box; below 0 means between them.</summary>
    public Vector2 GapTo(Vector2 point, float seconds) => Vector2.Abs(point - After(seconds)) - HalfSize;

    public float DistanceTo(Vector2 point, float seconds) => Vector2.Max(GapTo(point, seconds), Vector2.Zero).Length();
}
