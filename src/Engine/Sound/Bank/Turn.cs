namespace Engine.Sound;

/// <summary>Changes the pitch and volume of a sound while it plays, following a number of the game such as the speed of an engine.</summary>
sealed class Turn
{
    readonly float from, to;
    readonly Contour pitch, gain;

    public Turn(Entry layer)
    {
        var settings = new Settings(layer, new Chance(0), default);
        By = layer.Text("by", "");
        (from, to) = (layer.Number("from", 0), layer.Number("to", 1));
        (pitch, gain) = (settings.Levels("pitch", "0"), settings.Levels("gain", "0"));
    }

    /// <summary>The name of the number that it follows.</summary>
    public string By { get; }

    public (float Step, float Gain) At(float value)
    {
        float way = (value - from) / (to - from);
        return (Signal.Ratio(pitch.At(way)), Signal.Gain(gain.At(way)));
    }
}
