namespace Trovano;

/// <summary>Something that the register has to tell the player.</summary>
public sealed record AntiAddictionData(string Message, string Describe)
{
    /// <summary>There is nothing left but to leave.</summary>
    public bool EndGame { get; init; }

    /// <summary>A purchase was refused.</summary>
    public bool IsBanPay { get; init; }

    public static AntiAddictionData Create(string title, string content, bool endGame) => new(title, content) { EndGame = endGame };
}
