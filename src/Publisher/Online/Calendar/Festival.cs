namespace Publisher;

/// <summary>The festival that runs, and that this player may see.</summary>
sealed record Festival(string Id, Times Times)
{
    /// <summary>On the other days its window would greet the player with what he knows.</summary>
    public bool IsNewsOn(DateTime now) => now.Date == Times.From.Date || now.Date == Times.To.AddHours(-1).Date;
}
