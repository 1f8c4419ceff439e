namespace Engine.Sound;

/// <summary>The throat of an animal. It opens and closes as often per second as its voice is high.</summary>
struct Pulses(Chance chance)
{
    /// <summary>The part of each cycle in which it is open.</summary>
    const float Open = .6f, Opening = Open * .66f, Closing = Open - Opening;

    float phase, jitter, strength = 1;
    bool odd;

    public readonly bool IsOpen => phase < Open;

    /// <summary>The next sample. In a rough voice every second pulse is weaker.</summary>
    public float Next(float hertz, float rough)
    {
        float step = hertz * (1 + jitter) / Signal.Rate;
        phase += step;
        if (phase >= 1)
        {
            phase -= 1;
            odd = !odd;
            jitter = chance.Around() * (.006f + .05f * rough * rough);
            strength = 1 - (odd ? .65f * rough : 0) + .25f * rough * chance.Around();
        }
        return Flow(step) * strength;
    }

    /// <summary>How the flow of air changes as the throat opens, closes and rests. The sudden change when it closes is rounded.</summary>
    readonly float Flow(float step)
    {
        float flow = phase < Opening ? .5f * MathF.PI / Opening * MathF.Sin(MathF.PI * phase / Opening)
            : phase < Open ? -MathF.PI / (2 * Closing) * MathF.Sin(MathF.PI * (phase - Opening) / (2 * Closing))
            : 0;
        float sinceShut = phase < Open ? phase - Open + 1 : phase - Open;
        return flow + MathF.PI / (4 * Closing) * Wave.Rounding(sinceShut, step);
    }
}
