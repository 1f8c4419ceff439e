namespace Publisher;

/// <summary>The festival that is on at the moment and that this player may see.</summary>
sealed record Festival(string Id, Times Times)
{
    /// <summary>Whether the festival begins or ends today. Only then is its window shown, because on other days the player knows it already.</summary>
    public bool IsNewsOn(DateTime now) => now.Date == Times.From.Date || now.Date == Times.To.AddHours(-1).Date;
}
