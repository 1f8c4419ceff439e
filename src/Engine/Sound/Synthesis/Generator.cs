namespace Engine.Sound;

/// <summary>A way to make sound. Each kind of layer in a recipe names one.</summary>
abstract class Generator
{
    /// <summary>The words of a recipe that it understands, beside those that every layer does.</summary>
    public abstract string Words { get; }

    public abstract float Seconds(Settings settings);

    /// <summary>Fills what is all silent at first.</summary>
    public abstract void Play(Settings settings, Span<float> into);

    protected static float Seconds(Settings settings, string envelope, float otherwise)
    {
        float held = settings.Number("len", otherwise);
        return settings.Has("len") ? held : settings.Envelope(envelope).Seconds(held);
    }
}
