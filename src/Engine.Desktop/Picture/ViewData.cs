using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The numbers of view.glsl, in its order.</summary>
[StructLayout(LayoutKind.Sequential)]
struct ViewData
{
    public Matrix4x4 Clip, SunClip;
    public Vector4 Eye, SunWay, Sun, SkyLight, GroundLight, Rim, Fog, SkyTop, SkyHorizon, SunDisc, Right, Up, Ahead;

    public ViewData(Camera camera, float aspect, Lighting light, in SunView sunView, float seconds)
    {
        var place = camera.Object;
        var lens = camera.Lens(aspect);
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
        if (camera.Orthographic)
        {
            Ahead = new(place.Forward, 0);
            return;
        }
        Right = new(place.Right / lens.M11, 0);
        Up = new(place.Up / lens.M22, 0);
        Ahead = new(place.Forward - place.Right * (lens.M31 / lens.M11) - place.Up * (lens.M32 / lens.M22), 0);
    }
}
