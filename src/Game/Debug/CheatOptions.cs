namespace Trovano;

/// <summary>What a developer can change while the game runs. The defaults are the values that players have.</summary>
public sealed class CheatOptions
{
    static readonly PerGame<CheatOptions> current = new(static () => new());

    public static CheatOptions Current => current.Value;

    /// <summary>Taken over at the next change of any time factor.</summary>
    public float TimeScale { get; set; } = 1;
}
