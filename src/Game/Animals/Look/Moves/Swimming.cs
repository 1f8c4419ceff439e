namespace Trovano;

/// <summary>What all swimming animals do in a run: they keep above the sea floor.</summary>
static class Swimming
{
    const float WeaveMetres = 26, WeaveRadians = 0.42f, Bank = 0.16f, RiseAndFall = 0.3f, SinkingSeconds = 0.4f;

    /// <summary>
    /// Lets a fish swim from side to side. From straight behind it would only be a lump; like this its side and its tail can be seen. The
    /// rhythm depends on the place, so that not all fish turn together.
    /// </summary>
    public static void Weave(in Pose pose, float hover, Vector3 place)
    {
        float phase = (place.Z + place.X * 3) / WeaveMetres;
        pose.Tilt(-0.1f * Wave.Cos(phase * 0.7f), WeaveRadians * Wave.Cos(phase), Bank * Wave.Sin(phase));
        pose.Shift(new(0.35f * Wave.Sin(phase), hover + RiseAndFall * (1 + Wave.Sin(phase * 0.7f)), 0));
    }

    public static void Sink(in Pose pose, float hover, float seconds) => pose.Lift(hover * (1 - Wave.Ramp(0, SinkingSeconds, seconds)));
}
