using System.Runtime.CompilerServices;

namespace Engine.Sound;

/// <summary>One take of a sound while it plays.</summary>
sealed class Voice
{
    Take take = null!;
    double place;
    float left, right, wantedLeft, wantedRight, step, open, wantedOpen, dullLeft, dullRight, room;
    float rising, riseStep, fading, fadeStep;
    int delay, untilFade;

    public int Sound { get; private set; }
    public int Bus { get; private set; }
    public bool Loops { get; private set; }

    /// <summary>The musician who plays this note. He may fall silent while his notes still ring.</summary>
    public Musician? Musician { get; private set; }

    /// <summary>How loud it is, for choosing the quietest voice to end. Infinite if it is fading out already, because that makes room by itself.</summary>
    public float Loudness => untilFade == 0 ? float.PositiveInfinity : MathF.Max(wantedLeft, wantedRight) / take.Scale;

    public void Start(int sound, int bus, Take what, in Heard heard, bool loops)
    {
        (Sound, Bus, take, Loops, Musician) = (sound, bus, what, loops, null);
        (place, delay, untilFade, fading, fadeStep, rising, riseStep) = (0, 0, int.MaxValue, 1, 0, 1, 0);
        (dullLeft, dullRight) = (0, 0);
        Hear(heard);
        (left, right, open) = (wantedLeft, wantedRight, wantedOpen);
    }

    /// <summary>Makes it a note. It begins "after" samples from now and is released after "length" samples.</summary>
    public void AsNote(Musician musician, int after, int length)
    {
        (Musician, delay) = (musician, after);
        if (length > 0) (untilFade, fadeStep) = (length, 1 / (musician.Release * Signal.Rate));
    }

    /// <summary>Lets a loop begin silently and at any part of it: two fires side by side must not crackle in step.</summary>
    public void FadeIn(float seconds, float from)
    {
        (rising, riseStep) = (0, 1 / (seconds * Signal.Rate));
        place = (int)(from * take.Frames);
    }

    public void Hear(in Heard heard)
    {
        var (toLeft, toRight) = Tape.Pan(heard.Pan);
        (wantedLeft, wantedRight) = (heard.Gain * toLeft * take.Scale, heard.Gain * toRight * take.Scale);
        step = heard.Step;
        room = heard.Room;
        wantedOpen = heard.CutOff >= Heard.Clear ? 1 : 1 - MathF.Exp(-MathF.Tau * MathF.Min(heard.CutOff, 15000) / Signal.Rate);
    }

    public void Fade(float seconds) => (untilFade, fadeStep) = (0, 1 / (MathF.Max(.004f, seconds) * Signal.Rate));

    /// <summary>Adds its sound to the bus. Returns whether it goes on.</summary>
    public bool Mix(Bus bus, float roomGain, Span<float> roomLeft, Span<float> roomRight)
    {
        int frames = roomLeft.Length;
        if (delay >= frames)
        {
            delay -= frames;
            return true;
        }
        Span<float> outLeft = bus.Left, outRight = bus.Right;
        bool dull = wantedOpen < .85f || open < .85f;
        float moveLeft = (wantedLeft - left) / frames, moveRight = (wantedRight - right) / frames;
        float level = Musician?.Gain ?? 1, send = room * roomGain;
        open += (wantedOpen - open) * .3f;
        int start = delay;
        delay = 0;
        for (int i = start; i < frames; i++)
        {
            if (!Read(out float l, out float r)) return false;
            float now = level * Swell();
            if (fading <= 0) return false;
            if (dull)
            {
                dullLeft += (l - dullLeft) * open;
                dullRight += (r - dullRight) * open;
                (l, r) = (dullLeft, dullRight);
            }
            left += moveLeft;
            right += moveRight;
            l *= left * now;
            r *= right * now;
            outLeft[i] += l;
            outRight[i] += r;
            roomLeft[i] += l * send;
            roomRight[i] += r * send;
        }
        return true;
    }

    /// <summary>Reads the next sample of the take. Returns false after its end.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    bool Read(out float l, out float r)
    {
        int at = (int)place, end = take.Frames - Take.Overlap;
        if (at >= end)
        {
            if (!Loops)
            {
                l = r = 0;
                return false;
            }
            place -= end;
            at = (int)place;
        }
        float rest = (float)(place - at);
        l = Between(take.Left, at, rest);
        r = take.Stereo ? Between(take.Right, at, rest) : l;
        place += step;
        return true;
    }

    /// <summary>Its current volume from 0 to 1, which changes while it fades in or out.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    float Swell()
    {
        float share = rising;
        if (rising < 1) rising = MathF.Min(1, rising + riseStep);
        if (untilFade > 0)
        {
            untilFade--;
            return share;
        }
        fading -= fadeStep;
        return share * fading * fading;
    }

    /// <summary>The value of a smooth curve through four samples, needed when the pitch puts it between two of them.</summary>
    static float Between(short[] x, int at, float rest)
    {
        if (rest == 0) return x[at];
        float a = x[Math.Max(0, at - 1)], b = x[at], c = x[at + 1], d = x[at + 2];
        float first = .5f * (c - a), second = a - 2.5f * b + 2 * c - .5f * d, third = .5f * (d - a) + 1.5f * (b - c);
        return ((third * rest + second) * rest + first) * rest + b;
    }
}
