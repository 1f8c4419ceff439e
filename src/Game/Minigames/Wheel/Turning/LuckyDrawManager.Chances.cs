namespace Trovano;

// The chances. The page that lists the prizes uses the same method as the turn itself.
public sealed partial class LuckyDrawManager
{
    /// <summary>The special prize of a lucky event that the next turn is certain to bring; null if there is none.</summary>
    internal LuckyDrawData? Certain =>
        LuckyDrawList.Find(row => row.openType == OpenType.luckyEvent && row.IsEnable() && row.luckyPoint == giftCtr.GetLuckyPoint());

    /// <summary>The weight of each prize. A free turn never brings the great prize.</summary>
    int[] Weights(bool isFree)
    {
        // A certain prize comes even if it is not in play otherwise.
        if (Certain is { } certain) return [.. LuckyDrawList.Select(row => row == certain ? 1 : 0)];
        return [.. LuckyDrawList.Select(row => !row.IsEnable() || isFree && row.buffType == LuckyDrawBuffType.Reward ? 0 : row.buffProbability)];
    }

    /// <summary>The chance of a prize, from 0 to 1.</summary>
    internal float ChanceOf(LuckyDrawData row, bool isFree) =>
        Weights(isFree) is var weights && weights.Sum() is > 0 and var all ? (float)weights[LuckyDrawList.IndexOf(row)] / all : 0;

    /// <summary>Draws a prize; null if none is in play.</summary>
    internal LuckyDrawData? Draw(bool isFree)
    {
        int[] weights = Weights(isFree);
        int dice = World.Dice.Range(0, weights.Sum());
        for (int i = 0; i < weights.Length; i++)
            if ((dice -= weights[i]) < 0) return LuckyDrawList[i];
        return null;
    }
}
