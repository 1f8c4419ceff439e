namespace Engine;

/// <summary>A soft round shadow on the ground below its object: it sets animals on their feet, and is all their shadow on slow machines.</summary>
public sealed class Disc : Component
{
    /// <summary>The height above which an object has lost most of its disc.</summary>
    const float FadesWithin = 6;

    /// <summary>Across and along.</summary>
    public Vector2 Size = new(2, 3);

    public float Opacity = 0.42f;

    /// <summary>Of the ground that it lies on.</summary>
    public float GroundHeight;

    internal Matrix4x4 Pose(out float opacity)
    {
        float height = MathF.Max(0, Object.Position.Y - GroundHeight), grown = 1 + 0.12f * height;
        opacity = Opacity / (1 + height * 2 / FadesWithin);
        var forward = Object.Forward;
        return Matrix4x4.CreateScale(Size.X * grown, 1, Size.Y * grown)
            * Matrix4x4.CreateRotationY(MathF.Atan2(forward.X, forward.Z))
            * Matrix4x4.CreateTranslation(Object.Position with { Y = GroundHeight + 0.05f });
    }
}
