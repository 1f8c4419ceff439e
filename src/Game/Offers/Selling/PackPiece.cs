using static Engine.Anchor;

namespace Trovano;

/// <summary>One of the things in a pack, below its podium, with its amount or its name.</summary>
static class PackPiece
{
    public const float Height = 150;
    const float Picture = 96;

    public static GameObject Build(RewardInfo reward, float width)
    {
        string words = RewardManager.Instance.Describe(reward);
        return Kit.Box("Piece").Sized(width, Height).With(RewardPicture.Of(reward, Picture).At(Top), reward.IsCountable() && IsNumber(words)
            ? Kit.Text("Amount", words, Theme.Number.At(30)).BestFit().Wide(Bottom, 14, 38)
            : Kit.Text("Name", words, Theme.Head.At(21), wraps: true).BestFit().Wide(Bottom, 0, 52, 2, 2));
    }

    /// <summary>Amounts such as "x15,000" are written large. Names are not, even if they are short.</summary>
    static bool IsNumber(string words) => !words.TrimStart('x').Any(char.IsLetter);
}
