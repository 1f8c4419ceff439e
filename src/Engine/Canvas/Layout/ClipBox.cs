namespace Engine;

/// <summary>Shows what lies below its object only inside its box, and takes touches only there.</summary>
public sealed class ClipBox : Component
{
    public float Radius;
}
