namespace Engine.Sound;

/// <summary>A trembling pitch. The values are how often per second, by how many half-steps, and after how many seconds it begins.</summary>
readonly struct Vibrato(float[] values)
{
    readonly float rate = values[0], depth = values[1], delay = values.Length > 2 ? values[2] : 0;

    public float At(float seconds, float phase = 0) =>
        depth * Math.Clamp((seconds - delay) * 4, 0, 1) * MathF.Sin(MathF.Tau * rate * seconds + phase);
}
