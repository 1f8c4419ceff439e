namespace Engine.Sound;

/// <summary>The values that all layers of one take have in common.</summary>
/// <param name="Note">The pitch that the score asks for, in hertz.</param>
/// <param name="Pitch">Multiplies every pitch.</param>
/// <param name="Speed">Multiplies the speed.</param>
/// <param name="Held">For how many seconds a note is needed at most. Longer tones are not computed to their end.</param>
/// <param name="Longest">Takes the upper end of every range. Used when only the length of the sound is wanted.</param>
readonly record struct Occasion(float Note, float Pitch, float Speed, Entry? Mood, float Held, bool Longest)
{
    /// <summary>What the mood changes about one quality of the sound, or "otherwise" if it does not mention it.</summary>
    public float Bend(string quality, float otherwise) => Mood?.Number(quality, otherwise) ?? otherwise;
}
