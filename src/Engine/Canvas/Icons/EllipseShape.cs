namespace Engine;

sealed class EllipseShape(Vector2 centre, Vector2 radii, float turnDegrees) : IShape
{
    readonly Matrix3x2 turn = Matrix3x2.CreateRotation(-turnDegrees * Angles.ToRadians);

    public float Distance(Vector2 point)
    {
        var at = Vector2.Transform(point - centre, turn);
        if (radii.X == radii.Y) return at.Length() - radii.X;
        // An approximation that is right near the edge, and only there is it seen.
        float near = (at / radii).Length(), steep = (at / (radii * radii)).Length();
        return steep < 1e-6f ? -MathF.Min(radii.X, radii.Y) : near * (near - 1) / steep;
    }
}
