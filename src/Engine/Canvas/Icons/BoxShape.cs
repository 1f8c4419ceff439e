/*
 * Measures the distance to a rounded, turned box by turning the point back around the centre and
 * comparing it with a box that is smaller by the roundness.
 */
namespace Engine;

sealed class BoxShape(Vector2 corner, Vector2 size, float roundness, float turnDegrees) : IShape
{
    readonly Matrix3x2 turn = Matrix3x2.CreateRotation(-turnDegrees * Angles.ToRadians);
    readonly Vector2 centre = corner + size / 2, straight = size / 2 - new Vector2(roundness);

    public float Distance(Vector2 point)
    {
        var beyond = Vector2.Abs(Vector2.Transform(point - centre, turn)) - straight;
        // The first term counts only inside the smaller box, the second only outside it.
        return MathF.Min(MathF.Max(beyond.X, beyond.Y), 0) + Vector2.Max(beyond, Vector2.Zero).Length() - roundness;
    }
}
