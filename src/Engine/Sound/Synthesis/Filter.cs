/*
 * Splits a signal at a cut-off by means of two memories, band and low, which Run moves on by one
 * sample. Low, High and Middle each call Run, so ask a filter for just one of them per sample. A
 * copy of the struct has memories of its own.
 */
using System.Runtime.CompilerServices;

namespace Engine.Sound;

/// <summary>A low-pass, high-pass or band-pass filter. Its cut-off may change while it runs.</summary>
struct Filter
{
    public const float Flat = 0.71f;

    float fromBand, fromInput, toLow, damping, band, low;

    public Filter(float hertz, float sharpness = Flat) => Tune(hertz, sharpness);

    /// <summary>
    /// Leaves band and low alone, so the sound carries on when the cut-off moves.
    /// </summary>
    public void Tune(float hertz, float sharpness)
    {
        // The tangent shoots up towards half the sample rate, so the cut-off stops at 47% of it.
        float g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10, Signal.Rate * 0.47f) / Signal.Rate);
        damping = 1 / sharpness;
        fromBand = 1 / (1 + g * (g + damping));
        fromInput = g * fromBand;
        toLow = g * fromInput;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Low(float x)
    {
        Run(x, out _, out float lows);
        return lows;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float High(float x)
    {
        Run(x, out float middle, out float lows);
        return x - damping * middle - lows;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Middle(float x)
    {
        Run(x, out float middle, out _);
        // The factor makes the gain 1 at the cut-off, whatever the sharpness.
        return middle * damping;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    void Run(float x, out float middle, out float lows)
    {
        float rest = x - low;
        middle = fromBand * band + fromInput * rest;
        lows = low + fromInput * band + toLow * rest;
        band = 2 * middle - band;
        low = 2 * lows - low;
    }
}
