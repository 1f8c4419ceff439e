using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The values that each copy of a mesh has on the graphics card. mesh.glsl reads them.</summary>
[StructLayout(LayoutKind.Sequential)]
struct Copy
{
    public const int Size = 60;

    public Vector4 WorldX, WorldY, WorldZ;
    public uint Tint, Glow;
    public ushort Pose, Skin;

    public Copy(in Matrix4x4 world, Colour tint, float alpha, Colour glow, float flash, int pose, int skin)
    {
        WorldX = new(world.M11, world.M21, world.M31, world.M41);
        WorldY = new(world.M12, world.M22, world.M32, world.M42);
        WorldZ = new(world.M13, world.M23, world.M33, world.M43);
        // Tints go from 0 to 2, so that a copy can also be made lighter.
        Tint = Pack(tint.R / 2, tint.G / 2, tint.B / 2, alpha);
        Glow = Pack(glow.R, glow.G, glow.B, flash);
        (Pose, Skin) = ((ushort)pose, (ushort)skin);
    }

    public readonly Matrix4x4 World => Matrix4x4.Transpose(Matrix4x4.Create(WorldX, WorldY, WorldZ, Vector4.UnitW));

    static uint Pack(float r, float g, float b, float a) => Byte(r) | Byte(g) << 8 | Byte(b) << 16 | Byte(a) << 24;
    static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
