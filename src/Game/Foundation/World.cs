namespace Trovano;

/// <summary>What all features of one game share.</summary>
public static class World
{
    static readonly PerGame<ulong> seed = new(static () => 1);
    static readonly PerGame<Dice> dice = new(static () => new Dice(FirstSeed));

    /// <summary>All chance comes from here, so that the same seed plays the same game.</summary>
    public static Dice Dice => dice.Value;

    /// <summary>For those who throw dice of their own, outside the game.</summary>
    public static ulong FirstSeed => seed.Value;

    public static void Seed(ulong given)
    {
        seed.Value = given;
        dice.Value = new Dice(given);
    }
}
