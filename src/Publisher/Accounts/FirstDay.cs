namespace Publisher;

/// <summary>The day on which a player came to the game, by his own calendar.</summary>
sealed class FirstDay
{
    public DateTime? Day;
}
