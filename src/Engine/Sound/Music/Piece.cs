namespace Engine.Sound;

/// <summary>A score together with the sounds of all its notes.</summary>
sealed class Piece(Score score, Musician[] musicians, Serving[] sounds, float[] bends)
{
    public Score Score => score;
    public Musician[] Musicians => musicians;

    /// <summary>The sound of each note in the score.</summary>
    public Serving[] Sounds => sounds;

    /// <summary>By how many half-steps each note's sound is bent, because only every second key has a sound of its own.</summary>
    public float[] Bends => bends;
}
