namespace Engine.Sound;

/// <summary>A value that changes smoothly during a sound. Pitches change by ratio, as the ear hears them.</summary>
sealed class Contour(float[] places, float[] values, bool byRatio)
{
    public float First => values[0];
    public float Last => values[^1];

    /// <summary>The value at a part of the sound. 0 is its beginning, 1 its end.</summary>
    public float At(float place)
    {
        if (values.Length == 1 || place <= places[0]) return values[0];
        if (place >= places[^1]) return values[^1];
        int next = 1;
        while (places[next] < place) next++;
        float from = values[next - 1], to = values[next];
        float way = Signal.Ease((place - places[next - 1]) / MathF.Max(1e-6f, places[next] - places[next - 1]));
        return byRatio && from > 0 && to > 0 ? from * MathF.Pow(to / from, way) : from + (to - from) * way;
    }
}
