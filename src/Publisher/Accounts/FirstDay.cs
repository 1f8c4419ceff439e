namespace Publisher;

/// <summary>On which somebody came to the game, by his own calendar.</summary>
sealed class FirstDay
{
    public DateTime? Day;
}
