namespace Trovano;

/// <summary>What all features of one game share.</summary>
public static class World
{
    static readonly PerGame<Dice> dice = new(() => new Dice(1));

    /// <summary>All chance comes from here, so that the same seed plays the same game.</summary>
    public static Dice Dice => dice.Value;

    public static void Seed(ulong seed) => dice.Value = new Dice(seed);
}
