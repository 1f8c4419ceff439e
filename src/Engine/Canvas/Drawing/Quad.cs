using System.Runtime.InteropServices;

namespace Engine;

enum QuadKind { Box, Shadow, Letter, Icon, Arc, Rays, Seam, Stripes, Tail, Glint, Picture, Dots }

/// <summary>
/// Everything on a canvas is made of these: a box whose shader works out, from the distance to the shape's edge, how it
/// looks. Lengths are in pixels, y up. The shader reads this memory as it lies here.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
struct Quad
{
    public const int Size = 128;

    public Vector2 Centre, Half;

    /// <summary>Where the quad's own x and y point.</summary>
    public Vector2 AxisX, AxisY;

    /// <summary>Radii from the upper left one clockwise; or the part of a texture: left, top, right, bottom.</summary>
    public Vector4 Shape;

    /// <summary>Nothing is seen outside of it: left, bottom, right, top.</summary>
    public Vector4 Clip;

    public float Kind, Border, Softness, Extra;
    public float Alpha, ClipRadius;

    /// <summary>So far inside the edge nothing is drawn, because something covers it; below 0, only that inside is drawn.</summary>
    public float Hole;
    public float Greyed;

    /// <summary>
    /// For letters: where the quad's top and bottom stand in the colour run of the line. For pictures that fill like a clock:
    /// the angle that is reached.
    /// </summary>
    public Vector2 Run;

    /// <summary>For letters: how far down their outline is doubled.</summary>
    public float Drop;

    /// <summary>In the picture, from -1 to 1: things of the world may stand before a canvas.</summary>
    public float Depth;

    public Bytes4 First, Second, Third, Fourth;
}

/// <summary>A colour as the graphics card reads it.</summary>
readonly record struct Bytes4(uint Bits)
{
    public static implicit operator Bytes4(Colour c) => new(Byte(c.R) | Byte(c.G) << 8 | Byte(c.B) << 16 | Byte(c.A) << 24);

    static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
