using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A corner as the graphics card keeps it; mesh.glsl reads it. Nobody can tell it from the whole one, and a quarter of the memory is saved.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
struct PackedVertex
{
    /// <summary>Leaves in the wind sway by more than 1.</summary>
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
