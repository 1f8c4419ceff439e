namespace Engine.Sound;

/// <summary>A plucked string: a burst of noise that goes round in a delay as long as one vibration, and loses its treble on the way.</summary>
sealed class Pluck : Generator
{
    /// <summary>The resonances of each instrument's body: hertz, strength and sharpness.</summary>
    static readonly Dictionary<string, (float Hertz, float Gain, float Sharpness)[]> bodies = new()
    {
        ["bass"] = [(95, .9f, 1.4f), (190, .5f, 1.5f)],
        ["kora"] = [(160, .6f, 2f), (330, .6f, 2.2f), (820, .4f, 2f)],
        ["uke"] = [(235, .7f, 2.2f), (430, .6f, 2.4f), (880, .35f, 2f)],
    };

    public override string Words => "f dec track bright pos soft body";

    public override float Seconds(Settings s) => s.Number("dec", 2) * MathF.Pow(220 / Hertz(s), s.Number("track", .35f));

    static float Hertz(Settings s) => s.Number("f", 220) * s.Occasion.Pitch;

    public override void Play(Settings s, Span<float> into)
    {
        float hertz = Hertz(s), turn = MathF.Tau * hertz / Signal.Rate;
        float damping = Math.Clamp(.45f * (1 - s.Number("bright", .5f)) + .02f, .02f, .5f);
        var (sine, cosine) = MathF.SinCos(turn);

        // The filter that removes treble also delays the signal. If that were not subtracted, high notes would be flat.
        float delay = Signal.Rate / hertz - MathF.Atan2(damping * sine, 1 - damping + damping * cosine) / turn;
        int whole = (int)(delay - .3f);
        float fraction = delay - whole, allPass = (1 - fraction) / (1 + fraction);

        float passed = MathF.Sqrt((1 - damping) * (1 - damping) + damping * damping + 2 * damping * (1 - damping) * cosine);
        float loss = MathF.Min(.9999f, MathF.Pow(10, -3f / (hertz * Seconds(s))) / passed);
        var line = Burst(s, whole);
        float before = 0, allPassIn = 0, allPassOut = 0;
        for (int i = 0, at = 0; i < into.Length; i++)
        {
            float x = line[at], y = (1 - damping) * x + damping * before;
            before = x;
            allPassOut = allPass * y + allPassIn - allPass * allPassOut;
            allPassIn = y;
            line[at] = allPassOut * loss;
            if (++at >= whole) at = 0;
            into[i] = x;
        }
        Resound(s, into);
    }

    /// <summary>The noise with which a pluck begins. It sounds thinner the nearer to the string's end it is plucked.</summary>
    static float[] Burst(Settings s, int length)
    {
        var noise = new float[length];
        float soft = s.Number("soft", .35f), smooth = 0;
        for (int i = 0; i < length; i++)
        {
            smooth += (s.Chance.Around() - smooth) * (1 - soft);
            noise[i] = smooth;
        }
        int finger = Math.Max(1, (int)(length * s.Number("pos", .17f)));
        var line = new float[length];
        for (int i = 0; i < length; i++) line[i] = noise[i] - noise[(i + length - finger) % length];
        return line;
    }

    static void Resound(Settings s, Span<float> into)
    {
        string name = s.Text("body", "uke");
        if (!bodies.TryGetValue(name, out var body)) throw s.Layer.Wrong("body", $"no body \"{name}\"{Nearest.Question(name, bodies.Keys)}");
        var wood = new Filter[body.Length];
        for (int r = 0; r < body.Length; r++) wood[r] = new Filter(body[r].Hertz, body[r].Sharpness);
        for (int i = 0; i < into.Length; i++)
        {
            float dry = into[i];
            for (int r = 0; r < body.Length; r++) into[i] += body[r].Gain * 1.2f * wood[r].Middle(dry);
        }
    }
}
