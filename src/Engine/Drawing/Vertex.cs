using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a mesh. It names a colour of the skin instead of holding one, so that a new skin needs no new mesh.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Vertex
{
    /// <summary>The shade that leaves the skin's colour as it is.</summary>
    public const byte PlainShade = 128;

    public Vector3 Position;
    public Vector3 Normal;

    /// <summary>Lightens or darkens the skin's colour.</summary>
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

    /// <summary>In the first colour of the skin, as it is, and in full light.</summary>
    public static Vertex Plain(Vector3 position, Vector3 normal) =>
        new() { Position = position, Normal = normal, ShadeR = PlainShade, ShadeG = PlainShade, ShadeB = PlainShade, Light = byte.MaxValue };
}
