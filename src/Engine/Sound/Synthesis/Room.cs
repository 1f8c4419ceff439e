namespace Engine.Sound;

/// <summary>
/// Reverb, the echo of a small room: eight delays that feed each other. Two of them change slowly, because otherwise the room would ring at a pitch of its own.
/// </summary>
sealed class Room
{
    const int Lines = 8;
    const float Turn = .7f / Signal.Rate;
    static readonly int[] lengths = [1117, 1277, 1423, 1579, 1733, 1933, 2129, 2311];
    static readonly int[] smears = [113, 337, 149, 411];

    readonly float[][] line = new float[Lines][];
    readonly int[] at = new int[Lines];
    readonly float[] dull = new float[Lines], keep = new float[Lines], echo = new float[Lines];
    readonly float[][] smear = [.. smears.Select(length => new float[length])];
    readonly int[] smearAt = new int[smears.Length];
    readonly float[] delayLeft, delayRight;
    readonly float quickness;
    Filter lowCutLeft = new(180), lowCutRight = new(180);
    int delayAt;
    float turn;

    /// <param name="seconds">How long an echo takes to fall by 60 dB.</param>
    /// <param name="delay">How many seconds pass before the first echo.</param>
    public Room(float size, float seconds, float bright, float delay)
    {
        for (int i = 0; i < Lines; i++)
        {
            line[i] = new float[(int)(lengths[i] * (.35f + size * 1.3f)) | 1];
            keep[i] = MathF.Pow(10, -3f * line[i].Length / Signal.Rate / seconds);
        }
        quickness = 1 - (1 - bright) * .8f;
        delayLeft = new float[(int)(delay * Signal.Rate) + 1];
        delayRight = new float[delayLeft.Length];
    }

    public void Run(float left, float right, out float outLeft, out float outRight)
    {
        (float soonLeft, float soonRight) = (delayLeft[delayAt], delayRight[delayAt]);
        (delayLeft[delayAt], delayRight[delayAt]) = (left, right);
        if (++delayAt >= delayLeft.Length) delayAt = 0;
        soonLeft = Smear(1, Smear(0, lowCutLeft.High(soonLeft)));
        soonRight = Smear(3, Smear(2, lowCutRight.High(soonRight)));

        turn += Turn;
        if (turn > 1) turn -= 1;
        float sway = 5 * Wave.Sine(turn);
        for (int i = 0; i < Lines; i++)
        {
            float heard = i < 2 ? Between(line[i], at[i] + 6 + (i == 0 ? sway : -sway)) : line[i][at[i]];
            dull[i] += (heard - dull[i]) * quickness;
            echo[i] = dull[i] * keep[i];
        }
        outLeft = (echo[0] + echo[2] - echo[4] + echo[6]) * .5f;
        outRight = (echo[1] - echo[3] + echo[5] + echo[7]) * .5f;
        Mix(echo);
        for (int i = 0; i < Lines; i++)
        {
            // The last term is far too quiet to be heard. Without it a fading echo becomes a denormal number, with which processors calculate slowly.
            line[i][at[i]] = echo[i] * .35355339f + (i % 2 == 0 ? soonLeft : soonRight) * .5f + 1e-18f;
            if (++at[i] >= line[i].Length) at[i] = 0;
        }
    }

    /// <summary>Lets every echo feed all others equally, without losing any volume.</summary>
    static void Mix(float[] x)
    {
        for (int half = 1; half < Lines; half *= 2)
            for (int i = 0; i < Lines; i++)
                if ((i & half) == 0) (x[i], x[i + half]) = (x[i] + x[i + half], x[i] - x[i + half]);
    }

    static float Between(float[] line, float place)
    {
        int whole = (int)place, length = line.Length;
        float rest = place - whole;
        return line[whole % length] * (1 - rest) + line[(whole + 1) % length] * rest;
    }

    float Smear(int i, float x)
    {
        var memory = smear[i];
        float before = memory[smearAt[i]], y = before - .6f * x;
        memory[smearAt[i]] = x + .6f * y;
        if (++smearAt[i] >= memory.Length) smearAt[i] = 0;
        return y;
    }
}
