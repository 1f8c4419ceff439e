namespace Engine.Sound;

/// <summary>How high a voice calls from its first moment to its last, as its mood bends it.</summary>
/// <param name="vibrato">Times a second, and half-steps deep.</param>
readonly struct Melody(Contour pitch, float[] vibrato, Occasion occasion)
{
    readonly float height = occasion.Pitch * Signal.Ratio(occasion.Bend("pitch", 0)), lift = occasion.Bend("lift", 0);
    readonly float range = occasion.Bend("range", 1), tremble = occasion.Bend("tremble", 0), middle = Middle(pitch);

    /// <param name="place">From 0 to 1 through the call.</param>
    /// <param name="drift">No animal holds a note.</param>
    public float At(float place, float seconds, float drift)
    {
        float bend = vibrato[1] * MathF.Sin(MathF.Tau * vibrato[0] * seconds) * MathF.Min(1, seconds * 6)
            + tremble * MathF.Sin(MathF.Tau * 6.5f * seconds) + lift * MathF.Max(0, place - .35f) * 1.54f + .25f * drift;
        return middle * MathF.Pow(pitch.At(place) / middle, range) * height * Signal.Ratio(bend);
    }

    /// <summary>The pitch round which a mood widens or narrows the melody.</summary>
    static float Middle(Contour pitch)
    {
        float middle = 1;
        for (int i = 0; i <= 8; i++) middle *= MathF.Pow(pitch.At(i / 8f), 1 / 9f);
        return middle;
    }
}
