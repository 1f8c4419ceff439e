namespace Trovano;

/// <summary>
/// Makes the bot ride like an average player: it does not notice some obstacles at all, and looks less often. With 4 percent missed its rides have 70
/// to 4000 metres; with 20 percent they hardly ever reach 300.
/// </summary>
/// <param name="dice">Dice of its own, so that the land and its herds do not change with the rider.</param>
sealed class Clumsiness(float misses, Dice dice)
{
    readonly Dictionary<GameObject, bool> missed = [];

    public int FramesLate => (int)(misses * 30);

    /// <summary>Called for each ride, because it has new obstacles.</summary>
    public void Forget() => missed.Clear();

    public bool Overlooks(Collider thing) => missed.TryGetValue(thing.Object, out bool known) ? known : missed[thing.Object] = dice.Chance(misses);
}
