/*
 * Finishes a mixed tape in place, in a fixed order. Echo and room come first and lengthen the
 * tape, then the filters run, then the end is either folded into a loop or trimmed and faded. The
 * level comes last, because each earlier step can change the loudness that it measures. Tail
 * predicts the added length from the same constants that the effects use, so the two must change
 * together.
 */
namespace Engine.Sound;

/// <summary>Effects for a whole sound, after its layers were mixed: echo, room, volume, and a clean end or a seamless loop.</summary>
static class Finish
{
    const int Echoes = 4;
    /// <summary>
    /// A fraction of the peak, about 58 dB below it.
    /// </summary>
    const float Silence = .0012f;
    const float Ceiling = .7f;

    public static void Apply(Recipe recipe, Tape tape)
    {
        var heading = recipe.Heading;
        if (heading.Has("echo")) Echo(tape, heading.Numbers("echo"));
        if (heading.Has("room")) Reverberate(tape, heading.Numbers("room"));
        Sieve(heading, tape.Left);
        Sieve(heading, tape.Right);
        if (recipe.Loops) Close(tape, (int)(heading.Number("loop", 1) * Signal.Rate));
        else Trim(tape);
        Level(tape, recipe.Loudness);
    }

    /// <summary>How many seconds the echo and the room ring on after the last layer.</summary>
    public static float Tail(Recipe recipe) =>
        (recipe.Heading.Has("echo") ? recipe.Heading.Numbers("echo")[0] * Echoes : 0)
        + (recipe.Heading.Has("room") ? RoomTail(recipe.Heading.Numbers("room")) : 0);

    static float RoomTail(float[] room) => room[1] * .8f;

    /// <summary>
    /// Each echo is fed by samples that already contain the one before, so with .2 and .5 they come
    /// after .2, .4, .6 and .8 seconds at .5, .25, .125 and .0625. In stereo they change sides each
    /// time. In mono both spans are the same samples, so the second addition has to be skipped.
    /// </summary>
    static void Echo(Tape tape, float[] echo)
    {
        int delay = (int)(echo[0] * Signal.Rate);
        tape.Reach(tape.Length + delay * Echoes);
        Span<float> left = tape.Left, right = tape.Stereo ? tape.Right : left;
        for (int i = delay; i < left.Length; i++)
        {
            left[i] += echo[1] * right[i - delay];
            if (tape.Stereo) right[i] += echo[1] * left[i - delay];
        }
    }

    /// <summary>
    /// The values are the share of the room, its seconds and, if given, its size. The loop also
    /// runs over the added silence, which lets the room ring out.
    /// </summary>
    static void Reverberate(Tape tape, float[] values)
    {
        var room = new Room(size: values.Length > 2 ? values[2] : .3f, seconds: values[1], bright: .6f, delay: .006f);
        tape.Reach(tape.Length + (int)(RoomTail(values) * Signal.Rate));
        Span<float> left = tape.Left, right = tape.Right;
        for (int i = 0; i < left.Length; i++)
        {
            room.Run(left[i], right[i], out float fromLeft, out float fromRight);
            left[i] += fromLeft * values[0];
            right[i] += fromRight * values[0];
        }
    }

    /// <summary>
    /// The high-pass always runs, at 35 unless "hp" says otherwise; the low-pass only with "lp".
    /// Each call makes new filters, so the channels share no state.
    /// </summary>
    static void Sieve(Entry heading, Span<float> samples)
    {
        var high = new Filter(heading.Number("hp", 35));
        for (int i = 0; i < samples.Length; i++) samples[i] = high.High(samples[i]);
        if (!heading.Has("lp")) return;
        var low = new Filter(heading.Number("lp", 9000));
        for (int i = 0; i < samples.Length; i++) samples[i] = low.Low(samples[i]);
    }

    /// <summary>Makes a loop seamless: what sounds beyond its end is mixed into its beginning.</summary>
    static void Close(Tape tape, int length)
    {
        tape.Reach(length + Take.Overlap);
        // The crossfade lasts as long as there is sound beyond the loop's end, but at most one
        // second.
        int seam = Math.Min(tape.Length - length, Signal.Rate);
        Fold(tape.Left, length, seam);
        if (tape.Stereo) Fold(tape.Right, length, seam);
        tape.Cut(length + Take.Overlap);
    }

    static void Fold(Span<float> samples, int length, int seam)
    {
        for (int i = 0; i < seam; i++)
        {
            // Sine and cosine keep the summed power constant. At i = 0 only the sample just past
            // the end is heard, so the jump back continues the wave.
            var (come, go) = MathF.SinCos(i / (float)seam * MathF.PI / 2);
            samples[i] = samples[i] * come + samples[length + i] * go;
        }
        // Has to follow the crossfade, so that the samples after the end repeat the beginning as
        // it now is.
        samples[..Take.Overlap].CopyTo(samples[length..]);
    }

    static void Trim(Tape tape)
    {
        // In a silent tape the threshold is 0 and nothing lies below it, so nothing is cut.
        float threshold = Loudness.Peak(tape.Left, tape.Right) * Silence;
        int end = tape.Length;
        while (end > 256 && MathF.Abs(tape.Left[end - 1]) < threshold && (!tape.Stereo || MathF.Abs(tape.Right[end - 1]) < threshold)) end--;
        tape.Cut(end);
        FadeOut(tape.Left);
        FadeOut(tape.Right);
    }

    static void FadeOut(Span<float> samples)
    {
        int length = Math.Min(samples.Length, Signal.Rate / 100);
        // Runs backwards over the last hundredth of a second: the very last sample becomes 0,
        // which avoids a click.
        for (int i = 0; i < length; i++) samples[^(i + 1)] *= i / (float)length;
    }

    /// <summary>Gives a sound the loudness of its recipe. Peaks that are too high are rounded off, not cut.</summary>
    static void Level(Tape tape, float loudness)
    {
        float gain = Signal.Gain(loudness - Loudness.Strike(tape.Left, tape.Right));
        // Decided once for both channels, so that they get the same curve. If no peak exceeds the
        // ceiling, even samples above .55 stay as they are.
        bool bend = Loudness.Peak(tape.Left, tape.Right) * gain > Ceiling;
        Level(tape.Left, gain, bend);
        Level(tape.Right, gain, bend);
    }

    static void Level(Span<float> samples, float gain, bool bend)
    {
        const float straight = .55f, rest = .35f;
        for (int i = 0; i < samples.Length; i++)
        {
            float x = samples[i] * gain, size = MathF.Abs(x);
            // The curve leaves .55 without a kink and stays within .9; a sample of 1 becomes about
            // .85.
            samples[i] = bend && size > straight ? MathF.CopySign(straight + rest * MathF.Tanh((size - straight) / rest), x) : x;
        }
    }
}
