namespace Engine.Sound;

/// <summary>Noise, for air, water, sand and cloth. The layer's filters give it its character.</summary>
sealed class Hiss : Generator
{
    const string Fall = ".002/.2";

    public override string Words => "color dust flat";

    public override float Seconds(Settings s) => Seconds(s, Fall, .2f) / s.Occasion.Speed;

    public override void Play(Settings s, Span<float> into)
    {
        var chance = s.Chance;
        float grains = s.Number("dust", 0) / Signal.Rate;
        bool soft = s.Text("color", "white") == "pink";
        float slow = 0, middle = 0, quick = 0;
        for (int i = 0; i < into.Length; i++)
        {
            float x = chance.Around();
            if (grains > 0) x = chance.Next() < grains ? x * 12 : 0;
            else if (soft)
            {
                // Adding three slow averages makes noise that loses 3 dB per octave, as wind and surf do.
                slow = .99765f * slow + x * .099046f;
                middle = .963f * middle + x * .2965164f;
                quick = .57f * quick + x * 1.0526913f;
                x = (slow + middle + quick + x * .1848f) * .3f;
            }
            into[i] = x;
        }
        if (s.Has("flat")) return;
        var envelope = s.Envelope(Fall);
        float length = into.Length / (float)Signal.Rate;
        for (int i = 0; i < into.Length; i++) into[i] *= envelope.At(i / (float)Signal.Rate, length);
    }
}
