namespace Engine;

public enum Shape : byte { Box, Sphere, Capsule, Plane }

/// <summary>A shape in the world that queries find. Its layer is that of its object, whose place, turn and scale apply.</summary>
public sealed class Collider : Component
{
    public Shape Shape;
    public Vector3 Centre;
    public Vector3 Size = Vector3.One;
    public float Radius = 0.5f;

    /// <summary>Tells the hooks of both objects when it meets another collider.</summary>
    public bool IsTrigger;
}
