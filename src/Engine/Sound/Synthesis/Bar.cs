namespace Engine.Sound;

/// <summary>Things that are struck: keys, bells, coins, crates, stones. They make a few fading tones and a short noise.</summary>
sealed class Bar : Generator
{
    const float LongestDecay = 5;
    const int Knock = 1400;

    public override string Words => "f mat dec track hard beat loose thud thudf";

    public override float Seconds(Settings s) => MathF.Min(Decay(s, s.Number("f", 440) * s.Occasion.Pitch), LongestDecay) * 1.05f + .01f;

    /// <summary>How long a tone rings. Higher ones can be shorter, as the recipe says.</summary>
    static float Decay(Settings s, float hertz) => s.Number("dec", .5f) * MathF.Pow(440 / hertz, s.Number("track", 0));

    public override void Play(Settings s, Span<float> into)
    {
        string name = s.Text("mat", "marimba");
        if (!Partial.Materials.TryGetValue(name, out var material))
            throw s.Layer.Wrong("mat", $"no material \"{name}\"{Nearest.Question(name, Partial.Materials.Keys)}");
        float hertz = s.Number("f", 440) * s.Occasion.Pitch * Signal.Ratio(s.Occasion.Bend("pitch", 0));
        float decay = Decay(s, hertz), hard = s.Number("hard", .6f), loose = s.Number("loose", 0), beat = s.Number("beat", 0);
        foreach (var partial in material)
        {
            float tone = hertz * partial.Ratio * (1 + loose * s.Chance.Around());
            if (tone > 17000) continue;
            // A soft mallet makes the higher tones quieter.
            float level = partial.Level * MathF.Pow(hard * 1.4f, MathF.Log2(MathF.Max(1, partial.Ratio)) * .8f);
            if (partial.Ratio > 1) level *= .85f + .3f * s.Chance.Next();
            bool pair = beat > 0 && partial.Ratio < 3;
            Ring(into, tone, pair ? level / 2 : level, decay * partial.Decay);
            if (pair) Ring(into, tone * (1 + beat), level / 2, decay * partial.Decay);
        }
        float thud = s.Number("thud", 0);
        if (thud == 0) return;
        var knock = new Filter(s.Number("thudf", 600), .8f);
        for (int i = 0; i < Math.Min(into.Length, Knock); i++) into[i] += thud * 4 * knock.Middle(s.Chance.Around()) * MathF.Exp(-i / 260f);
    }

    /// <summary>Adds a fading tone. It is computed by turning and shrinking a pointer, which is much faster than a sine for every sample.</summary>
    static void Ring(Span<float> into, float hertz, float level, float decay)
    {
        float shrink = MathF.Exp(-Signal.SixtyDecibels / (decay * Signal.Rate));
        var (sine, cosine) = MathF.SinCos(MathF.Tau * hertz / Signal.Rate);
        (sine, cosine) = (sine * shrink, cosine * shrink);
        float x = 0, y = level;
        int end = Math.Min(into.Length, (int)(decay * 1.1f * Signal.Rate));
        for (int i = 0; i < end; i++)
        {
            into[i] += x;
            (x, y) = (x * cosine + y * sine, y * cosine - x * sine);
        }
    }
}
