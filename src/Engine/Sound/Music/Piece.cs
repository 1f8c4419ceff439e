namespace Engine.Sound;

/// <summary>A score together with a made sound for each of its notes.</summary>
sealed class Piece(Score score, Musician[] musicians, Serving[] sounds, float[] bends)
{
    public Score Score => score;
    public Musician[] Musicians => musicians;

    /// <summary>One for each note of the score.</summary>
    public Serving[] Sounds => sounds;

    /// <summary>Half-steps by which the sound of each note is bent: only every second key is made.</summary>
    public float[] Bends => bends;
}
