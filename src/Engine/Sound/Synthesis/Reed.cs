/*
 * Builds a tone from whole multiples of one pitch in Blow, which adds to the buffer and so can run
 * twice: if beat is set, Play calls it again, quieter, slightly higher and without air. Pitch and
 * strength are worked out once every Stretch samples and held in between, while the phase, the
 * overtones and the breath noise move on with each sample.
 */
namespace Engine.Sound;

/// <summary>Wind instruments: overtones that grow with the breath, a slide up to the note, and vibrato when it is held.</summary>
sealed class Reed : Generator
{
    const int Stretch = 16, NewMood = 4096;

    public override string Words => "f harm vibr vibd vibdel air scoop swell beat blow roll";

    public override float Seconds(Settings s) => MathF.Min(s.Number("len", 3), s.Occasion.Held);

    public override void Play(Settings s, Span<float> into)
    {
        float hertz = s.Number("f", 440) * s.Occasion.Pitch, beat = s.Number("beat", 0);
        Blow(s, into, hertz, 0, 1, s.Number("air", .05f));
        if (beat > 0) Blow(s, into, hertz, beat * 1.6f, .38f, 0);
    }

    static void Blow(Settings s, Span<float> into, float note, float apart, float level, float air)
    {
        var harmonics = s.Numbers("harm", "1,.2,.1", ',');
        var vibrato = new Vibrato([s.Number("vibr", 5.2f), s.Number("vibd", .12f), s.Number("vibdel", .25f)]);
        float blow = s.Number("blow", .05f), scoop = s.Number("scoop", .25f), swell = s.Number("swell", .15f), roll = s.Number("roll", 3500);
        var breath = new Filter(note * 2, 1.2f);
        float phase = apart * 7, hertz = note, strength = 0, waver = 0, wanted = 0;
        for (int i = 0; i < into.Length; i++)
        {
            float seconds = i / (float)Signal.Rate;
            if (i % NewMood == 0) wanted = s.Chance.Around();
            if (i % Stretch == 0)
            {
                // No player holds a note perfectly still. It wavers by about 4 cents and half a decibel.
                waver += (wanted - waver) * .004f;
                float tremble = vibrato.At(seconds);
                hertz = note * Signal.Ratio(tremble - scoop * MathF.Exp(-seconds / .028f) + .06f * waver + apart);
                // The first factor reaches 95% after blow seconds, and the swell is complete after
                // a third of a second.
                strength = (1 - MathF.Exp(-seconds / blow * 3)) * (1 - swell + swell * MathF.Min(1, seconds * 3) + swell * .5f * tremble) * (1 + .08f * waver);
            }
            phase += hertz / Signal.Rate;
            // Overtones are whole multiples of the phase, so dropping a full cycle makes none of
            // them jump.
            if (phase >= 1) phase -= 1;
            float y = 0, high = strength;
            // Tones from 18000 Hz up are left out: a 7000 Hz note keeps its second tone at 14000
            // but not its third at 21000.
            for (int h = 0; h < harmonics.Length && hertz * (h + 1) < 18000; h++)
            {
                float tone = hertz * (h + 1) / roll;
                y += harmonics[h] * high / (1 + tone * tone) * Wave.Sine(phase * (h + 1));
                // At strength .5 the second tone is multiplied by .675 and the third by .46, so a
                // weak breath sounds duller.
                high *= .35f + .65f * strength;
            }
            if (air > 0) y += air * 2.5f * breath.Middle(s.Chance.Around()) * (strength + 2 * MathF.Exp(-seconds / .03f));
            into[i] += level * y;
        }
    }
}
