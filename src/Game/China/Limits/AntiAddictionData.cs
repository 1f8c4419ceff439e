namespace Trovano;

/// <summary>A notice of the register of players.</summary>
public sealed record AntiAddictionData(string Message, string Describe)
{
    /// <summary>True if the player can only leave the game after it.</summary>
    public bool EndGame { get; init; }

    /// <summary>True if it refuses a purchase.</summary>
    public bool IsBanPay { get; init; }

    public static AntiAddictionData Create(string title, string content, bool endGame) => new(title, content) { EndGame = endGame };
}
