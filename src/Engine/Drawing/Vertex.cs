using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a mesh. It refers to a colour of the skin instead of having its own, so that a new skin needs no new mesh.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Vertex
{
    /// <summary>The shade that does not change the skin's colour.</summary>
    public const byte PlainShade = 128;

    public Vector3 Position;
    public Vector3 Normal;

    /// <summary>Lightens or darkens the skin's colour.</summary>
    public byte ShadeR, ShadeG, ShadeB;

    /// <summary>Ambient occlusion: how much of the sky the corner sees. It is computed when the mesh is built.</summary>
    public byte Light;

    /// <summary>The joint that moves the corner, and a second one. <see cref="Weight"/> is the second one's part.</summary>
    public byte JointA, JointB;

    /// <summary>Which of the skin's 16 colours the corner has.</summary>
    public byte Slot;

    /// <summary>0 shows each triangle as a flat facet, 255 makes the surface look round.</summary>
    public byte Softness;

    /// <summary>
    /// How strongly the second joint moves the corner. On meshes without joints: how far the corner sways in the wind, or, below 0, how high the
    /// waves of water are.
    /// </summary>
    public float Weight;

    /// <summary>A corner in the skin's first colour, unchanged and fully lit.</summary>
    public static Vertex Plain(Vector3 position, Vector3 normal) =>
        new() { Position = position, Normal = normal, ShadeR = PlainShade, ShadeG = PlainShade, ShadeB = PlainShade, Light = byte.MaxValue };
}
