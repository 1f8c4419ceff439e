/*
 * Gives names to the OpenGL numbers that the textures, render targets, shaders and draw calls pass
 * to the driver, so a wrong value here still compiles and only shows when the driver receives it.
 */
namespace Engine.Desktop;

/// <summary>The numbers by which the driver knows its constants.</summary>
static unsafe partial class Gl
{
    /// <summary>
    /// OpenGL fixes these values, so they can't be renumbered. ColourBit and DepthBit are flags to
    /// be joined: RenderTarget.Clear passes 0x4000 | 0x100 = 0x4100 by default. Texture0 begins a
    /// range: GlTexture.Bind adds the unit, so unit 2 becomes 0x84C2. The type is uint, so a signed
    /// parameter needs a cast, as for Rgba8 in TexImage2D.
    /// </summary>
    public const uint
        Triangles = 0x4,
        Renderer = 0x1F01, Extensions = 0x1F03, ExtensionCount = 0x821D,
        LessOrEqual = 0x203,
        One = 1, SourceAlpha = 0x302, OneMinusSourceAlpha = 0x303,
        Front = 0x404, Back = 0x405, Clockwise = 0x900, CounterClockwise = 0x901,
        CullFaces = 0xB44, DepthTest = 0xB71, Blend = 0xBE2,
        ColourBit = 0x4000, DepthBit = 0x100,
        Byte = 0x1401, Short = 0x1402, UShort = 0x1403, UInt = 0x1405, Float = 0x1406,
        Texture2D = 0xDE1, Texture0 = 0x84C0,
        Red = 0x1903, Rgba = 0x1908, DepthComponent = 0x1902,
        R8 = 0x8229, Rgba8 = 0x8058, Rgba32F = 0x8814, Depth16 = 0x81A5, Depth24 = 0x81A6,
        MagFilter = 0x2800, MinFilter = 0x2801, WrapS = 0x2802, WrapT = 0x2803, MaxLevel = 0x813D, CompareMode = 0x884C,
        Nearest = 0x2600, Linear = 0x2601, LinearMipmapLinear = 0x2703, ClampToEdge = 0x812F, CompareToTexture = 0x884E,
        ArrayBuffer = 0x8892, ElementBuffer = 0x8893, UniformBuffer = 0x8A11, DrawIndirectBuffer = 0x8F3F, StreamDraw = 0x88E0, DynamicDraw = 0x88E8,
        FragmentShader = 0x8B30, VertexShader = 0x8B31, CompileStatus = 0x8B81, LinkStatus = 0x8B82, InfoLogLength = 0x8B84,
        ProgramSeparable = 0x8258, VertexStage = 1, FragmentStage = 2,
        Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, BoundFramebuffer = 0x8CA6, Renderbuffer = 0x8D41,
        ColourAttachment = 0x8CE0, DepthAttachment = 0x8D00, FramebufferComplete = 0x8CD5,
        UnpackAlignment = 0xCF5, CommandsComplete = 0x9117;
}
