/*
 * Packs the lighting of a place into twelve four-float vectors, with a scalar in the fourth float
 * where one is needed. The constructor converts one Lighting; Of converts both ends of a mix and
 * blends them as a plain run of vectors, so every field must stay a Vector4.
 */
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The light of a place, in the form that the shaders read. It is the second part of view.glsl and has the same order.</summary>
[StructLayout(LayoutKind.Sequential)]
struct LightData
{
    public Vector4 SunWay, Sun, SkyLight, GroundLight, Rim, Fog, SkyTop, SkyHorizon, SunDisc, Corners, FogCurve, SkyPicture;

    public LightData(Lighting light)
    {
        // Angles become sines: 0 and 30 degrees give 0 and 0.5, so SkyHorizon.W becomes 1 / 0.5 =
        // 2.
        float skyFrom = MathF.Sin(light.SkyFromDegrees * Angles.ToRadians), skyTo = MathF.Sin(light.SkyTopDegrees * Angles.ToRadians);
        SunWay = new(Vector3.Normalize(light.SunDirection), 0);
        Sun = new(Linear.Of(light.Sun) * light.SunPower, 0);
        SkyLight = new(Linear.Of(light.SkyLight) * light.SkyLightPower, light.Saturation);
        GroundLight = new(Linear.Of(light.GroundLight) * light.GroundLightPower, light.LightLines);
        Rim = new(Linear.Of(light.Rim) * light.RimPower, 0);
        Fog = new(Linear.Of(light.Fog), light.FogDensity);
        SkyTop = new(Linear.Of(light.SkyTop), light.FogStart);
        SkyHorizon = new(Linear.Of(light.SkyHorizon), 1 / (skyTo - skyFrom));
        SunDisc = new(Linear.Of(light.SunDisc), skyFrom);
        Corners = new(light.Corners.R, light.Corners.G, light.Corners.B, light.Contrast);
        // One component is 1 and the others stay 0, so a blend of two modes yields weights such as
        // 0.75 and 0.25.
        FogCurve[(int)light.FogMode] = 1;
        if (light.SkyPicture is { } sky) SkyPicture = new(Linear.Of(sky.Tint) * sky.Exposure, sky.RotationDegrees / 360);
    }

    /// <summary>The light between two others, while one changes into the other.</summary>
    public static LightData Of(in LightMix mix)
    {
        var light = new LightData(mix.To);
        if (mix.Share >= 1) return light;
        var from = new LightData(mix.From);
        var mixed = MemoryMarshal.Cast<LightData, Vector4>(new Span<LightData>(ref light));
        var other = MemoryMarshal.Cast<LightData, Vector4>(new Span<LightData>(ref from));
        for (int i = 0; i < mixed.Length; i++) mixed[i] = Vector4.Lerp(other[i], mixed[i], mix.Share);
        // Blending two unit vectors shortens them, so the direction is normalized again.
        light.SunWay = new(Vector3.Normalize(new(light.SunWay.X, light.SunWay.Y, light.SunWay.Z)), 0);
        return light;
    }
}
