namespace Engine.Sound;

/// <summary>
/// The volume of a sound from beginning to end. It has attack/decay, or attack/decay/sustain/release for a sound that is held. Without a
/// sustain, decay is the time in which the sound falls by 60 dB.
/// </summary>
readonly struct Envelope
{
    const float ShortestAttack = 0.0005f;

    readonly float attack, decay, sustain, release;
    readonly bool held;

    public Envelope(float[] times)
    {
        (attack, decay) = (MathF.Max(ShortestAttack, times[0]), times[1]);
        held = times.Length == 4;
        if (held) (sustain, release) = (times[2], times[3]);
    }

    /// <summary>How long it sounds: until it has faded, or for the given time if it is held.</summary>
    public float Seconds(float heldFor) => held ? heldFor : attack + decay;

    public float At(float seconds, float length)
    {
        float rise = seconds < attack ? seconds / attack : 1;
        if (!held) return rise * MathF.Exp(-Signal.SixtyDecibels * MathF.Max(0, seconds - attack) / decay);
        float level = seconds < attack ? rise : sustain + (1 - sustain) * MathF.Exp(-4 * (seconds - attack) / decay);
        return seconds > length - release ? level * MathF.Max(0, (length - seconds) / release) : level;
    }
}
