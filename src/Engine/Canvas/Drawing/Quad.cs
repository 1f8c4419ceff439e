using System.Runtime.InteropServices;

namespace Engine;

enum QuadKind { Box, Shadow, Letter, Icon, Arc, Rays, Seam, Stripes, Tail, Glint, Picture, Dots }

/// <summary>
/// One drawn box of the interface: everything on a canvas consists of these. The shader works out how it looks from the distance to
/// the edge of its shape. Lengths are in pixels, y up. The graphics card reads this struct as it lies in memory.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
struct Quad
{
    public const int Size = 128;

    public Vector2 Centre, Half;

    /// <summary>The directions of the quad's own x and y.</summary>
    public Vector2 AxisX, AxisY;

    /// <summary>For most kinds the radius and other sizes of the shape. For pictures and icons the part of the texture: left, top, right, bottom.</summary>
    public Vector4 Shape;

    /// <summary>What lies outside this box is not drawn: left, bottom, right, top.</summary>
    public Vector4 Clip;

    public float Kind, Border, Softness, Extra;
    public float Alpha, ClipRadius;

    /// <summary>Nothing is drawn farther inside the edge than this, because something covers it. If negative, only that inside is drawn.</summary>
    public float Hole;
    public float Greyed;

    /// <summary>
    /// For letters: which part of the line's colour gradient the top and the bottom of this quad have. For pictures that fill like a
    /// clock: the angle that is reached.
    /// </summary>
    public Vector2 Run;

    /// <summary>For letters: how far their outline is repeated below them.</summary>
    public float Drop;

    /// <summary>The depth in the camera's picture, from -1 to 1. With it things of the world can stand in front of a canvas.</summary>
    public float Depth;

    public Bytes4 First, Second, Third, Fourth;
}

/// <summary>A colour as the graphics card reads it.</summary>
readonly record struct Bytes4(uint Bits)
{
    public static implicit operator Bytes4(Colour c) => new(Byte(c.R) | Byte(c.G) << 8 | Byte(c.B) << 16 | Byte(c.A) << 24);

    static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
