using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The numbers of view.glsl, in its order.</summary>
[StructLayout(LayoutKind.Sequential)]
struct ViewData
{
    public Matrix4x4 Clip, SunClip;
    public Vector4 Eye, SunWay, Sun, SkyLight, GroundLight, Rim, Fog, SkyTop, SkyHorizon, SunDisc, Corners, Right, Up, Ahead;

    public ViewData(Camera camera, RenderTarget target, Lighting light, in SunView sunView, float seconds)
    {
        var place = camera.Object;
        var lens = camera.Lens(target.Width / (float)target.Height);
        Clip = camera.View * lens;
        SunClip = sunView.Clip;
        Eye = new(place.Position, seconds);
        SunWay = new(Vector3.Normalize(light.SunDirection), camera.GroundDrop);
        Sun = new(Linear.Of(light.Sun) * light.SunPower, sunView.Width);
        SkyLight = new(Linear.Of(light.SkyLight) * light.SkyLightPower, light.Saturation);
        GroundLight = new(Linear.Of(light.GroundLight) * light.GroundLightPower, light.LightLines);
        Rim = new(Linear.Of(light.Rim) * light.RimPower, 0);
        Fog = new(Linear.Of(light.Fog), light.FogDensity);
        SkyTop = new(Linear.Of(light.SkyTop), light.FogStart);
        SkyHorizon = new(Linear.Of(light.SkyHorizon), 1 / (MathF.Sin(light.SkyTopDegrees * Angles.ToRadians) + 0.02f));
        SunDisc = new(Linear.Of(light.SunDisc), 0);
        // Models on a screen of the interface are not a view: their corners stay as bright as the rest.
        var corners = camera.Clear == ClearMode.Sky ? light.Corners : Colour.White;
        Corners = new(corners.R, corners.G, corners.B, light.Contrast);

        // Without perspective all looks go the same way.
        var reach = camera.Orthographic ? Vector2.Zero : new(1 / lens.M11, 1 / lens.M22);
        Right = new(place.Right * reach.X, 1f / target.Width);
        Up = new(place.Up * reach.Y, 1f / target.Height);
        Ahead = new(place.Forward - place.Right * (lens.M31 * reach.X) - place.Up * (lens.M32 * reach.Y), 0);
    }
}
