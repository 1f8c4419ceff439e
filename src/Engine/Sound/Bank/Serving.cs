namespace Engine.Sound;

/// <summary>One take of an event, or one note of an instrument.</summary>
sealed class Serving(string recipe, int take, float note, bool loops = false, float duck = 0) : Later<Take>
{
    public string Recipe => recipe;
    public int Take => take;
    public float Note => note;
    public bool Loops => loops;

    /// <summary>Decibels by which music makes way for it.</summary>
    public float Duck => duck;
}
