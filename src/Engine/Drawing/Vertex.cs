using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a mesh. It names a colour of the skin instead of holding one, so that a new skin needs no new mesh.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Vertex
{
    public Vector3 Position;
    public Vector3 Normal;

    /// <summary>Lightens or darkens the skin's colour; 128 leaves it as it is.</summary>
    public byte ShadeR, ShadeG, ShadeB;

    /// <summary>How much of the sky the corner sees, baked in when the mesh is made.</summary>
    public byte Light;

    /// <summary>The joint that moves the corner, a second one, and the second one's share.</summary>
    public byte JointA, JointB;

    /// <summary>Which of the 16 colours of the skin.</summary>
    public byte Slot;

    /// <summary>0 shows each facet, 255 rounds it off.</summary>
    public byte Softness;

    /// <summary>The share of the second joint; on meshes without joints, how far the corner sways in the wind.</summary>
    public float Weight;
}
