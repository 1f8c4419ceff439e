/*
 * Holds one block of stereo sound and adds it to the outputs it is given. SetFader, SetScene and
 * Duck only set targets; MixInto moves towards them, applies volume, muffling and width, adds the
 * result to the outputs and the room, and then empties the block. Left and Right must therefore be
 * filled again before each call.
 */
namespace Engine.Sound;

/// <summary>Mixes sounds of one kind, so that all of them can be made quieter or duller at once.</summary>
sealed class Bus(float wide, float room, Heard start)
{
    readonly float[] left = new float[Mixer.Block], right = new float[Mixer.Block];
    Filter lowLeft, lowRight;

    // In decibels and octaves, because the ear hears equal steps of both as equal.
    Glide fader = new(Signal.Decibels(start.Gain)), scene = new(0), duck = new(0);
    Glide faderCut = new(Octave(start.CutOff)), sceneCut = new(Octave(Heard.Clear));
    int ducked;

    public Span<float> Left => left;
    public Span<float> Right => right;
    public float Gain { get; private set; } = start.Gain;

    public void SetFader(in Heard heard, float seconds)
    {
        fader.To(Signal.Decibels(heard.Gain), seconds);
        faderCut.To(Octave(heard.CutOff), seconds);
    }

    public void SetScene(in Heard heard, float seconds)
    {
        scene.To(Signal.Decibels(heard.Gain), seconds);
        sceneCut.To(Octave(heard.CutOff), seconds);
    }

    /// <summary>Ducking: makes the bus quieter while an important sound plays. It gets louder again afterwards.</summary>
    public void Duck(float decibels, float seconds)
    {
        duck.To(-decibels, .1f);
        ducked = (int)(seconds * Signal.Rate);
    }

    public void MixInto(Span<float> outLeft, Span<float> outRight, Span<float> roomLeft, Span<float> roomRight)
    {
        int frames = outLeft.Length;
        Advance(frames);
        // The volume runs from the previous block's Gain to the new one in small steps, since a
        // sudden jump would click. The lower of the two cut-offs wins.
        float from = Gain, cut = MathF.Min(faderCut.Value, sceneCut.Value);
        Gain = Signal.Gain(fader.Value + scene.Value + duck.Value);
        bool dull = cut < Octave(17000);
        if (dull)
        {
            lowLeft.Tune(MathF.Pow(2, cut), Filter.Flat);
            lowRight.Tune(MathF.Pow(2, cut), Filter.Flat);
        }
        for (int i = 0; i < frames; i++)
        {
            float level = from + (Gain - from) * i / frames, l = left[i] * level, r = right[i] * level;
            if (dull) (l, r) = (lowLeft.Low(l), lowRight.Low(r));
            if (wide != 1)
            {
                // With wide at 2, l = 1 and r = 0 give a middle of .5 and a side of 1, so 1.5 and
                // -.5 come out.
                float middle = (l + r) * .5f, side = (l - r) * .5f * wide;
                (l, r) = (middle + side, middle - side);
            }
            outLeft[i] += l;
            outRight[i] += r;
            roomLeft[i] += l * room;
            roomRight[i] += r * room;
        }
        left.AsSpan(0, frames).Clear();
        right.AsSpan(0, frames).Clear();
    }

    void Advance(int frames)
    {
        fader.Advance(frames);
        scene.Advance(frames);
        faderCut.Advance(frames);
        sceneCut.Advance(frames);
        // The return to full volume starts in the block in which the count runs out, and only
        // once, because ducked is then no longer above 0.
        if (ducked > 0 && (ducked -= frames) <= 0) duck.To(0, .5f);
        duck.Advance(frames);
    }

    /// <summary>
    /// At least 20 Hz, because the logarithm of 0 is minus infinity.
    /// </summary>
    static float Octave(float hertz) => MathF.Log2(MathF.Max(20, hertz));
}
