using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// A corner of a mesh in the form in which the graphics card keeps it. mesh.glsl reads it. It looks the same as the original and takes a
/// quarter less memory.
/// </summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
struct PackedVertex
{
    /// <summary>The highest weight, because leaves in the wind sway by more than 1.</summary>
    const float MostWeight = 2;

    public Vector3 Position;
    public short NormalX, NormalY, NormalZ, Weight;
    public byte ShadeR, ShadeG, ShadeB, Light;
    public byte JointA, JointB, Slot, Softness;

    public PackedVertex(in Vertex from)
    {
        Position = from.Position;
        (NormalX, NormalY, NormalZ, Weight) = (Pack(from.Normal.X), Pack(from.Normal.Y), Pack(from.Normal.Z), Pack(from.Weight / MostWeight));
        (ShadeR, ShadeG, ShadeB, Light) = (from.ShadeR, from.ShadeG, from.ShadeB, from.Light);
        (JointA, JointB, Slot, Softness) = (from.JointA, from.JointB, from.Slot, from.Softness);
    }

    static short Pack(float share) => (short)MathF.Round(Math.Clamp(share, -1, 1) * short.MaxValue);
}
