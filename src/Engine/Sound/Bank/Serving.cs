namespace Engine.Sound;

/// <summary>One variant ("take") of a sound, or one note of an instrument, which is made when it is first needed.</summary>
sealed class Serving(string recipe, int take, float note, float held = float.PositiveInfinity, bool loops = false, float duck = 0) : Later<Take>
{
    public string Recipe => recipe;
    public int Take => take;
    public float Note => note;

    /// <summary>The longest time for which the note is needed, in seconds.</summary>
    public float Held => held;

    public bool Loops => loops;

    /// <summary>By how many decibels the music becomes quieter while this sound plays.</summary>
    public float Duck => duck;
}
