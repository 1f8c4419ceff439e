using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The values of view.glsl, in the same order.</summary>
[StructLayout(LayoutKind.Sequential)]
struct ViewData
{
    public Matrix4x4 Clip, SunClip;
    public Vector4 Eye, Right, Up, Ahead, Map, Peephole;
    public LightData Light;
    public InlineArray16<Vector4> Winding;

    public ViewData(Camera camera, RenderTarget target, in LightData light, in SunView sun, float seconds)
    {
        var place = camera.Object;
        var lens = camera.Lens(target.Width / (float)target.Height);
        Clip = camera.View * lens;
        SunClip = sun.Clip;
        Eye = new(place.Position, seconds);

        // Without perspective the direction of view is the same everywhere.
        var reach = camera.Orthographic ? Vector2.Zero : new(1 / lens.M11, 1 / lens.M22);
        Right = new(place.Right * reach.X, 1f / target.Width);
        Up = new(place.Up * reach.Y, 1f / target.Height);
        Ahead = new(place.Forward - place.Right * (lens.M31 * reach.X) - place.Up * (lens.M32 * reach.Y), camera.GroundDrop);
        Map = new(sun.Width, sun.Texel, camera.Winding?.From ?? 0, 0);
        if (camera.Winding is { } winding) MemoryMarshal.Cast<Vector2, Vector4>(winding.Shifts).CopyTo(Winding);
        Peephole = new Peephole(camera).Shape;

        Light = light;
        // A model on a screen of the interface is not a view of the world, so the corners of its picture are not darkened.
        if (camera.Clear != ClearMode.Sky) Light.Corners = new(1, 1, 1, light.Corners.W);
    }
}
