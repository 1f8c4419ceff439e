namespace Engine.Sound;

/// <summary>What all layers of one take share.</summary>
/// <param name="Note">The pitch that a score asks for, in hertz.</param>
/// <param name="Pitch">A factor on every pitch.</param>
/// <param name="Speed">A factor on the pace.</param>
/// <param name="Held">Seconds for which a note is needed at most; a held tone is made no longer.</param>
/// <param name="Longest">Every range gives its upper end: nothing is heard, only the length is wanted.</param>
readonly record struct Occasion(float Note, float Pitch, float Speed, Entry? Mood, float Held, bool Longest)
{
    /// <summary>How the mood bends one quality of the sound.</summary>
    public float Bend(string quality, float otherwise) => Mood?.Number(quality, otherwise) ?? otherwise;
}
