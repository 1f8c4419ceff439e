namespace Engine.Sound;

/// <summary>How a sound at a place in the world is heard by the listener.</summary>
static class Placement
{
    const float Behind = .85f;

    /// <param name="near">Up to this many metres it is as loud as its recipe says. From there on it becomes quieter.</param>
    /// <param name="far">From this many metres on it cannot be heard.</param>
    public static Heard From(GameObject listener, Vector3 source, float near, float far)
    {
        var way = source - listener.Position;
        float distance = way.Length(), ahead = Vector3.Dot(way, listener.Forward), aside = Vector3.Dot(way, listener.Right);
        bool behind = ahead < 0;
        float gain = near / MathF.Max(near, distance) * Math.Clamp((far - distance) / (far * .25f), 0, 1) * (behind ? Behind : 1);
        // Close to the listener it stays near the middle. Otherwise it would jump from one ear to the other.
        float pan = aside / MathF.Max(distance, .01f) * .8f * MathF.Min(1, distance / 3);
        float cutOff = 18000 * MathF.Exp(-distance / (far * .45f)) * (behind ? .6f : 1);
        return new Heard(gain, pan, 1, cutOff, .06f + .25f * MathF.Min(1, distance / far));
    }
}
