namespace Engine.Sound;

/// <summary>How a place in the world sounds from where the listener stands.</summary>
static class Placement
{
    const float Behind = .85f;

    /// <param name="near">Metres within which it is as loud as its recipe says; from there it falls with the distance.</param>
    /// <param name="far">Metres at which it is gone.</param>
    public static Heard From(GameObject listener, Vector3 source, float near, float far)
    {
        var way = source - listener.Position;
        float distance = way.Length(), ahead = Vector3.Dot(way, listener.Forward), aside = Vector3.Dot(way, listener.Right);
        bool behind = ahead < 0;
        float gain = near / MathF.Max(near, distance) * Math.Clamp((far - distance) / (far * .25f), 0, 1) * (behind ? Behind : 1);
        // Right beside the ear a sound would jump from one side to the other.
        float pan = aside / MathF.Max(distance, .01f) * .8f * MathF.Min(1, distance / 3);
        float cutOff = 18000 * MathF.Exp(-distance / (far * .45f)) * (behind ? .6f : 1);
        return new Heard(gain, pan, 1, cutOff, .06f + .25f * MathF.Min(1, distance / far));
    }
}
