namespace Engine.Sound;

/// <summary>The pitch of a voice during a call, changed by its mood.</summary>
/// <param name="vibrato">How often it trembles per second, and by how many half-steps.</param>
readonly struct Melody(Contour pitch, float[] vibrato, Occasion occasion)
{
    readonly float height = occasion.Pitch * Signal.Ratio(occasion.Bend("pitch", 0)), lift = occasion.Bend("lift", 0);
    readonly float range = occasion.Bend("range", 1), tremble = occasion.Bend("tremble", 0), middle = Middle(pitch);

    /// <param name="place">The part of the call that has passed, from 0 to 1.</param>
    /// <param name="drift">A small random change, because no animal holds a note exactly.</param>
    public float At(float place, float seconds, float drift)
    {
        float bend = vibrato[1] * MathF.Sin(MathF.Tau * vibrato[0] * seconds) * MathF.Min(1, seconds * 6)
            + tremble * MathF.Sin(MathF.Tau * 6.5f * seconds) + lift * MathF.Max(0, place - .35f) * 1.54f + .25f * drift;
        return middle * MathF.Pow(pitch.At(place) / middle, range) * height * Signal.Ratio(bend);
    }

    /// <summary>The average pitch. The mood makes the distances from it larger or smaller.</summary>
    static float Middle(Contour pitch)
    {
        float middle = 1;
        for (int i = 0; i <= 8; i++) middle *= MathF.Pow(pitch.At(i / 8f), 1 / 9f);
        return middle;
    }
}
