namespace Engine.Sound;

/// <summary>A way to generate sound. Each layer of a recipe names one.</summary>
abstract class Generator
{
    /// <summary>The words of a recipe that this generator reads, in addition to those that every layer has.</summary>
    public abstract string Words { get; }

    public abstract float Seconds(Settings settings);

    /// <summary>Writes the sound into the buffer, which is silent before.</summary>
    public abstract void Play(Settings settings, Span<float> into);

    protected static float Seconds(Settings settings, string envelope, float otherwise)
    {
        float held = settings.Number("len", otherwise);
        return settings.Has("len") ? held : settings.Envelope(envelope).Seconds(held);
    }
}
