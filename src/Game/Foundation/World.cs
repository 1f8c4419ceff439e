namespace Trovano;

/// <summary>The dice that all features of one game share.</summary>
public static class World
{
    static readonly PerGame<ulong> seed = new(static () => 1);
    static readonly PerGame<Dice> dice = new(static () => new Dice(FirstSeed));

    /// <summary>Everything random in the game comes from here, so that the same seed plays the same game.</summary>
    public static Dice Dice => dice.Value;

    /// <summary>The seed that this game began with, for code outside of the game that throws its own dice.</summary>
    public static ulong FirstSeed => seed.Value;

    public static void Seed(ulong given)
    {
        seed.Value = given;
        dice.Value = new Dice(given);
    }
}
