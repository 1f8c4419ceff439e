namespace Trovano;

/// <summary>
/// Makes the bot ride as somebody who is no master. Of a hundred things in the way it never notices some, and it looks less often: who
/// misses 4 rides from 70 metres to four thousand, who misses 20 hardly ever three hundred.
/// </summary>
/// <param name="dice">Its own, so that the land and its herds stay the same for all riders.</param>
sealed class Clumsiness(float misses, Dice dice)
{
    readonly Dictionary<GameObject, bool> missed = [];

    public int FramesLate => (int)(misses * 30);

    /// <summary>Each ride has things of its own.</summary>
    public void Forget() => missed.Clear();

    public bool Overlooks(Collider thing) => missed.TryGetValue(thing.Object, out bool known) ? known : missed[thing.Object] = dice.Chance(misses);
}
