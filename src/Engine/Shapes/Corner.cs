namespace Engine;

/// <summary>A corner of a triangle while a mesh is being built. Equal corners are joined at the end.</summary>
public struct Corner
{
    public Vector3 Position, Normal;

    /// <summary>Multiplies the skin's colour.</summary>
    public Vector3 Shade;

    public float Light, Softness;
    public int Slot;
    public JointShare Joints;
}
