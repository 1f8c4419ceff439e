namespace Engine;

/// <summary>A soft round shadow on the ground below an object. It makes animals stand firmly, and on slow machines it is their only shadow.</summary>
public sealed class Disc : Component
{
    /// <summary>The height above the ground, in metres, at which the disc is much fainter.</summary>
    const float FadesWithin = 6;

    /// <summary>The width and the length, in metres.</summary>
    public Vector2 Size = new(2, 3);

    public float Opacity = 0.42f;

    /// <summary>The height of the ground that the disc lies on.</summary>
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
