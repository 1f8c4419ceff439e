namespace Engine.Sound;

/// <summary>One take of an event, or one note of an instrument.</summary>
sealed class Serving(string recipe, int take, float note, float held = float.PositiveInfinity, bool loops = false, float duck = 0) : Later<Take>
{
    public string Recipe => recipe;
    public int Take => take;
    public float Note => note;

    /// <summary>Seconds for which a note is needed at most.</summary>
    public float Held => held;

    public bool Loops => loops;

    /// <summary>Decibels by which music makes way for it.</summary>
    public float Duck => duck;
}
